using System.Globalization;

namespace Engine;

/// <summary>
/// Text and whole numbers by key, kept in a folder. Nothing is written before <see cref="Flush"/>, and then all of it or nothing. Where
/// nothing can be written, everything lasts as long as the program, and <see cref="Fault"/> says why.
/// </summary>
/// <remarks>
/// Every flush writes a new file and leaves the one before it alone. The disk takes its time with the new file while the
/// game goes on, and older files go when it has arrived: whatever is cut short, a whole one is there.
/// </remarks>
public sealed class KeyValueStore : IDisposable
{
    private const string Ending = ".save";
    private const string DamagedEnding = ".damaged";

    /// <summary>What Linux, macOS and Windows say of a file that another program has for itself.</summary>
    private static readonly int[] sharingFaults = [11, 35, unchecked((int)0x80070020)];

    private FileStream? claim;
    private Dictionary<string, StoreEntry> values = [];
    private Task settling = Task.CompletedTask;
    private int youngest;
    private bool hasChanges;

    public KeyValueStore(string folder)
    {
        Folder = folder;
        try
        {
            Directory.CreateDirectory(folder);
            claim = new FileStream(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception fault) when (IsOfDisk(fault))
        {
            Fault = fault.Message;
            IsTaken = Array.IndexOf(sharingFaults, fault.HResult) >= 0;
            Findings.Add($"{folder} cannot be used: {Fault}");
        }
        if (!IsTaken) Try(Read);
    }

    public string Folder { get; }

    /// <summary>Another program uses the folder.</summary>
    public bool IsTaken { get; }

    /// <summary>Why the last changes are not on the disk, or none.</summary>
    public string? Fault { get; private set; }

    /// <summary>What was found in the folder, for the log.</summary>
    public List<string> Findings { get; } = [];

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

    /// <summary>Writes all changes at once, on a nearly full disk in the place of older files. When that fails, the disk keeps the earlier values, the answer is false, and the next flush tries again.</summary>
    public bool Flush()
    {
        if (claim is not null && !hasChanges) return true;
        if (!Write() && !(MakeRoom() && Write())) return false;
        var written = youngest;
        settling = settling.ContinueWith(_ => Settle(written, oldest: written - 1), TaskScheduler.Default);
        return true;
    }

    /// <summary>Waits for the disk and leaves the folder to others. Changes that were not flushed are lost.</summary>
    public void Dispose()
    {
        settling.Wait();
        claim?.Dispose();
        claim = null;
    }

    /// <summary>Takes the youngest whole file. Only when there is none, whatever can still be read of the others, the youngest first.</summary>
    private void Read()
    {
        List<string> damaged = [];
        var isWhole = false;
        var files = Files();
        if (files.Count > 0) youngest = files[0].Number;
        foreach (var (_, path) in files)
        {
            List<StoreEntry> found = [];
            Try(() => isWhole = StoreFile.Read(path, out found));
            if (isWhole) values = [];
            else damaged.Add(path);
            foreach (var entry in found) values.TryAdd(entry.Key, entry);
            Findings.Add($"{path}: {found.Count} records{(isWhole ? "" : ", damaged")}");
            if (isWhole) break;
        }
        if (damaged.Count > 0 && (isWhole || Write(waitsForDisk: true))) Try(() => SetAside(damaged));
    }

    /// <summary>Somebody may still be able to mend them. Those of an earlier accident make room.</summary>
    private void SetAside(List<string> damaged)
    {
        foreach (var old in Directory.EnumerateFiles(Folder, "*" + DamagedEnding)) File.Delete(old);
        foreach (var path in damaged) File.Move(path, path + DamagedEnding);
    }

    private bool Write(bool waitsForDisk = false)
    {
        if (claim is null) return false;
        var path = PathOf(youngest + 1);
        Fault = Try(() => StoreFile.Write(path, values.Values, waitsForDisk));
        if (Fault is null)
        {
            youngest++;
            hasChanges = false;
            return true;
        }
        Try(() => File.Delete(path));
        return false;
    }

    /// <summary>Lets all files go but the youngest. False when there is nobody to ask.</summary>
    private bool MakeRoom()
    {
        if (claim is null) return false;
        settling.Wait();
        Settle(youngest, oldest: youngest);
        return true;
    }

    /// <summary>Waits until a file has reached the disk, then deletes those that are older than the oldest to stay. If it never does, all stay.</summary>
    private void Settle(int written, int oldest) => Try(() =>
    {
        using (var file = File.OpenHandle(PathOf(written), FileMode.Open, FileAccess.Write)) RandomAccess.FlushToDisk(file);
        foreach (var (number, path) in Files())
            if (number < oldest) File.Delete(path);
    });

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

    /// <summary>Does what the disk may refuse, and answers why it did.</summary>
    private static string? Try(Action work)
    {
        try
        {
            work();
            return null;
        }
        catch (Exception fault) when (IsOfDisk(fault))
        {
            return fault.Message;
        }
    }

    private static bool IsOfDisk(Exception fault) => fault is IOException or UnauthorizedAccessException or ArgumentException;
}
