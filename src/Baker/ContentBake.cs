/*
 * Fills the output folder by baking art, writing icons and copying the rest, then deletes every
 * file there that none of the three steps named. Names are matched as paths relative to the output
 * with forward slashes, so a step that returned another form would lose its files.
 */
namespace Baker;

/// <summary>Makes the folder that the game reads from the one that people write.</summary>
internal static class ContentBake
{
    private const string Icon = "icon.svg";

    public static void Run(string content, string output, PrintStore store)
    {
        var made = new ArtBake(content, output, store).Run();
        var icons = AppIcon.Write(Path.Combine(content, Icon), output);
        var copies = Copies(content).ToDictionary();
        foreach (var (file, source) in copies) Copy(source, Path.Combine(output, file));
        foreach (var stale in Relative(output).Except([.. made, .. icons, .. copies.Keys])) File.Delete(Path.Combine(output, stale));
    }

    /// <summary>What goes to the game as it is: music but not its scores, and whatever is not art.</summary>
    private static IEnumerable<(string File, string Source)> Copies(string content)
    {
        foreach (var file in Relative(content))
        {
            var source = Path.Combine(content, file);
            switch (file.Split('/'))
            {
                // The condition belongs to the audio case alone: "audio/a.ogg" is copied,
                // "audio/a.txt" is not. The icon is left out only at the root; "maps/icon.svg"
                // would be copied.
                case ["art" or "films", ..] or [Icon]:
                case ["audio", ..] when !file.EndsWith(".ogg"):
                    break;
                default:
                    yield return (file, source);
                    break;
            }
        }
    }

    private static void Copy(string from, string to)
    {
        var (old, fresh) = (new FileInfo(to), new FileInfo(from));
        if (old.Exists && old.Length == fresh.Length && old.LastWriteTimeUtc == fresh.LastWriteTimeUtc) return;
        Files.Replace(to, stream =>
        {
            using var source = fresh.OpenRead();
            source.CopyTo(stream);
        });
        // Without the source's time on the copy, the comparison above would fail and every run
        // would copy the file again.
        File.SetLastWriteTimeUtc(to, fresh.LastWriteTimeUtc);
    }

    private static IEnumerable<string> Relative(string folder) =>
        Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(folder, f).Replace('\\', '/'));
}
