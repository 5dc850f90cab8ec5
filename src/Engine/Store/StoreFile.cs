using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// One state of a store on the disk: a line for each key, then its text, each line of it after a tab. The last line seals the
/// file with a sum of all that stands before it.
/// </summary>
internal static partial class StoreFile
{
    public static void Write(string path, IEnumerable<StoreEntry> entries)
    {
        using var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
        uint sum = 0;
        foreach (var entry in entries)
        {
            file.Write(entry.Bytes);
            sum = Add(sum, entry.Bytes);
        }
        file.Write(Seal(sum));
    }

    /// <summary>Finds all that can still be read. False when the file is not as it was written.</summary>
    public static bool Read(string path, out List<StoreEntry> entries)
    {
        var bytes = File.ReadAllBytes(path);
        entries = [.. Entry.Matches(Encoding.UTF8.GetString(bytes)).Select(static m => new StoreEntry(m.Groups["key"].Value, m.Groups["text"].Value.Replace("\n\t", "\n")))];
        var bodyLength = Math.Max(0, bytes.Length - Seal(0).Length);
        return bytes.AsSpan(bodyLength).SequenceEqual(Seal(Add(0, bytes.AsSpan(0, bodyLength))));
    }

    private static byte[] Seal(uint sum) => Encoding.UTF8.GetBytes($"sealed {sum:x8}\n");

    private static uint Add(uint sum, ReadOnlySpan<byte> bytes)
    {
        foreach (var next in bytes) sum = BitOperations.Crc32C(sum, next);
        return sum;
    }

    [GeneratedRegex(@"^(?<key>[^\t\n]+)\n\t(?<text>[^\n]*(?>\n\t[^\n]*)*)", RegexOptions.Multiline)]
    private static partial Regex Entry { get; }
}

/// <summary>A key with its text, ready to be written.</summary>
internal sealed record StoreEntry(string Key, string Text)
{
    public byte[] Bytes { get; } = Encoding.UTF8.GetBytes($"{Key}\n\t{Text.Replace("\n", "\n\t")}\n");
}
