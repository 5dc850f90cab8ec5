/*
 * Copies the content folder beside the test program into a temporary one, subfolders included, so
 * that a test can damage files there without touching those other tests read.
 */
namespace Game.Tests;

/// <summary>The game's content, to be spoiled. It lacks the pixels, which nobody without a window misses.</summary>
internal sealed class ContentFolderCopy : TemporaryFolder
{
    public ContentFolderCopy()
    {
        // System.IO is spelled out because Path alone means this folder's own path here.
        var original = System.IO.Path.Combine(AppContext.BaseDirectory, "content");
        foreach (var file in Directory.EnumerateFiles(original, "*", SearchOption.AllDirectories).Where(file => !file.EndsWith(".atlas")))
        {
            var copy = PathOf(System.IO.Path.GetRelativePath(original, file));
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    public string PathOf(string file) => System.IO.Path.Combine(Path, file);

    public void Replace(string file, string right, string wrong)
    {
        var text = File.ReadAllText(PathOf(file));
        // Without this check a changed content file would leave the copy whole, unnoticed. All
        // occurrences of the text are replaced.
        Assert.Contains(right, text);
        File.WriteAllText(PathOf(file), text.Replace(right, wrong));
    }
}
