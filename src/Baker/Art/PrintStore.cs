/*
 * Maps a source and its settings to a file named by their hash, and reads that file instead of
 * calling the maker when it can. Age is judged by the time of last writing: the constructor
 * deletes what is too old, and reading renews files still in use.
 */
using System.Security.Cryptography;

namespace Baker;

/// <summary>Keeps prints in the user's cache by what went into them, so that no drawing is pressed twice, not even after a fresh checkout.</summary>
internal sealed class PrintStore
{
    private static readonly TimeSpan Forgotten = TimeSpan.FromDays(60);

    private readonly string folder;
    private int made;

    public PrintStore(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles())
            if (DateTime.UtcNow - file.LastWriteTimeUtc > Forgotten) file.Delete();
    }

    public static string UsersFolder => Path.Combine(CacheFolder(), "paper-ward", "prints");

    /// <summary>How many drawings had to be pressed.</summary>
    public int Made => made;

    /// <summary>
    /// Whatever else shapes the result must be in the settings, or an outdated print is returned
    /// for the same source.
    /// </summary>
    public PrintedDrawing Get(byte[] source, string settings, Func<PrintedDrawing> make)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        // A new Press.Version changes every name, so older files are simply no longer found and
        // later age out.
        hash.AppendData(System.Text.Encoding.UTF8.GetBytes($"{Press.Version} {settings}\n"));
        hash.AppendData(source);
        var file = Path.Combine(folder, Convert.ToHexStringLower(hash.GetHashAndReset()));
        if (TryRead(file) is { } known) return known;

        // Counted atomically, so calls running side by side lose nothing, and before making, so a
        // maker that throws counts too.
        Interlocked.Increment(ref made);
        var print = make();
        Files.Replace(file, stream => print.Write(new BinaryWriter(stream)));
        return print;
    }

    /// <summary>
    /// Null means "make it anew", be the file absent, cut short or unreadable in one of the ways
    /// caught below.
    /// </summary>
    private static PrintedDrawing? TryRead(string file)
    {
        try
        {
            if (!File.Exists(file)) return null;
            // Renewed only past half the limit, which spares a write on most reads: a file 20 days
            // old keeps its date, one 31 days old gets today's.
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(file) > Forgotten / 2) File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
            using var reader = new BinaryReader(new MemoryStream(File.ReadAllBytes(file)));
            return PrintedDrawing.Read(reader);
        }
        catch (Exception fault) when (fault is IOException or ArgumentException)
        {
            return null;
        }
    }

    private static string CacheFolder()
    {
        // A variable that is set but empty counts as not set.
        if (Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } named) return named;
        if (OperatingSystem.IsWindows()) return Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        return OperatingSystem.IsMacOS() ? Path.Combine(home, "Library", "Caches") : Path.Combine(home, ".cache");
    }
}
