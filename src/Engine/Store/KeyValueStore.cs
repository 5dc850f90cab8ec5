using System.Globalization;

namespace Engine;

/// <summary>
/// Text and whole numbers by key, kept in a folder. Nothing is written before <see cref="Flush"/>, and then all of it or
/// nothing. One program at a time can use a folder; a second one gets an <see cref="IOException"/>.
/// </summary>
/// <remarks>
/// Every flush writes a new file and leaves the one before it alone. The disk takes its time with the new file while the
/// game goes on, and older files go when it has arrived: whatever is cut short, a whole one is there.
/// </remarks>
public sealed class KeyValueStore : IDisposable
{
    private const string Ending = ".save";

    private readonly FileStream claim;
    private Dictionary<string, StoreEntry> values = [];
    private Dictionary<string, StoreEntry> flushed;
    private Task settling = Task.CompletedTask;
    private int youngest;
    private bool hasChanges;

    public KeyValueStore(string folder)
    {
        Folder = Directory.CreateDirectory(folder).FullName;
        claim = new FileStream(Path.Combine(Folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        Read();
        flushed = new(values);
    }

    public string Folder { get; }

    /// <summary>Why the last flush failed, or none.</summary>
    public string? Fault { get; private set; }

    public bool Has(string key) => values.ContainsKey(key);
    public string Text(string key, string otherwise = "") => values.TryGetValue(key, out var entry) ? entry.Text : otherwise;

    public int Number(string key, int otherwise = 0) =>
        int.TryParse(Text(key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : otherwise;

    public void Set(string key, int number) => Set(key, number.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, string text)
    {
        if (key == "" || key.AsSpan().ContainsAny('\t', '\n')) throw new ArgumentException($"\"{key}\" cannot be a key.", nameof(key));
        values[key] = new StoreEntry(key, text);
        hasChanges = true;
    }

    public void Delete(string key) => hasChanges |= values.Remove(key);

    /// <summary>Writes all changes at once. On failure the earlier values stay, here and on the disk, and the answer is false.</summary>
    public bool Flush()
    {
        if (!hasChanges) return true;
        hasChanges = false;
        try
        {
            StoreFile.Write(PathOf(youngest + 1), values.Values);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            values = new(flushed);
            Fault = fault.Message;
            return false;
        }
        var written = ++youngest;
        settling = settling.ContinueWith(_ => Settle(written), TaskScheduler.Default);
        flushed = new(values);
        Fault = null;
        return true;
    }

    /// <summary>Waits for the disk and leaves the folder to others. Changes that were not flushed are lost.</summary>
    public void Dispose()
    {
        settling.Wait();
        claim.Dispose();
    }

    /// <summary>Takes the youngest whole file. Only when there is none, what is left of the youngest damaged one.</summary>
    private void Read()
    {
        var files = Files();
        if (files.Count > 0) youngest = files[0].Number;
        for (var i = 0; i < files.Count; i++)
        {
            var isWhole = StoreFile.Read(files[i].Path, out var found);
            if (isWhole || i == 0) values = found.DistinctBy(static e => e.Key).ToDictionary(static e => e.Key);
            if (isWhole) return;
            File.Copy(files[i].Path, files[i].Path + ".damaged", overwrite: true);
        }
    }

    /// <summary>Waits until a file has reached the disk, then deletes all but the one before it. If it never does, all stay.</summary>
    private void Settle(int written)
    {
        try
        {
            using (var file = File.OpenHandle(PathOf(written), FileMode.Open, FileAccess.Write)) RandomAccess.FlushToDisk(file);
            foreach (var (number, path) in Files())
                if (number < written - 1) File.Delete(path);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
        }
    }

    private string PathOf(int number) => Path.Combine(Folder, number.ToString(CultureInfo.InvariantCulture) + Ending);

    /// <summary>All files of the store, youngest first.</summary>
    private List<(int Number, string Path)> Files()
    {
        List<(int Number, string Path)> files = [];
        foreach (var path in Directory.EnumerateFiles(Folder, "*" + Ending))
            if (int.TryParse(Path.GetFileNameWithoutExtension(path), out var number)) files.Add((number, path));
        files.Sort(static (a, b) => b.Number.CompareTo(a.Number));
        return files;
    }
}
