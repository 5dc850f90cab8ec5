using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// One state of a store on the disk: a line for each key with the sum of both, then its text, each line of it after a tab. The last
/// line seals the file with a sum of all that stands before it.
/// </summary>
internal static partial class StoreFile
{
    public static void Write(string path, IEnumerable<StoreEntry> entries, bool waitsForDisk)
    {
        using var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
        uint sum = 0;
        foreach (var entry in entries)
        {
            file.Write(entry.Bytes);
            sum = Add(sum, entry.Bytes);
        }
        file.Write(Seal(sum));
        file.Flush(waitsForDisk);
    }

    /// <summary>Finds all entries that are as they were written. False when the whole file is not.</summary>
    public static bool Read(string path, out List<StoreEntry> entries)
    {
        var bytes = File.ReadAllBytes(path);
        entries = [];
        foreach (Match found in Entry.Matches(Encoding.UTF8.GetString(bytes)))
        {
            var entry = new StoreEntry(found.Groups["key"].Value, found.Groups["text"].Value.Replace("\n\t", "\n"));
            if (found.Groups["sum"] is not { Success: true, Value: var sum } || sum == entry.Sum) entries.Add(entry);
        }
        var bodyLength = Math.Max(0, bytes.Length - Seal(0).Length);
        return bytes.AsSpan(bodyLength).SequenceEqual(Seal(Add(0, bytes.AsSpan(0, bodyLength))));
    }

    public static uint Add(uint sum, ReadOnlySpan<byte> bytes)
    {
        foreach (var next in bytes) sum = BitOperations.Crc32C(sum, next);
        return sum;
    }

    private static byte[] Seal(uint sum) => Encoding.UTF8.GetBytes($"sealed {sum:x8}\n");

    [GeneratedRegex(@"^(?<key>[^\t\n]+)(\t(?<sum>[^\n]*))?\n\t(?<text>[^\n]*(?>\n\t[^\n]*)*)", RegexOptions.Multiline)]
    private static partial Regex Entry { get; }
}

/// <summary>A key with its text, ready to be written.</summary>
internal sealed record StoreEntry(string Key, string Text)
{
    public string Sum { get; } = StoreFile.Add(0, Encoding.UTF8.GetBytes(Key + Text)).ToString("x8");
    public byte[] Bytes => field ??= Encoding.UTF8.GetBytes($"{Key}\t{Sum}\n\t{Text.Replace("\n", "\n\t")}\n");
}
