using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// What stands in a store's file: a line for the key, then its text, each line of it after a tab. The last line seals the file
/// with a sum of all that stands before it.
/// </summary>
internal static partial class StoreText
{
    public static bool IsKey(string key) => key != "" && key.IndexOfAny(['\t', '\n']) < 0;

    public static byte[] Write(Dictionary<string, string> values)
    {
        var text = new StringBuilder();
        foreach (var (key, value) in values) text.Append(key).Append("\n\t").Append(value.Replace("\n", "\n\t")).Append('\n');
        var body = Encoding.UTF8.GetBytes(text.ToString());
        return [.. body, .. Seal(body)];
    }

    /// <summary>Finds all that can still be read. False when the file is not as it was written.</summary>
    public static bool Read(byte[] file, out Dictionary<string, string> values)
    {
        values = [];
        foreach (Match entry in Entry.Matches(Encoding.UTF8.GetString(file)))
            values[entry.Groups["key"].Value] = entry.Groups["text"].Value.Replace("\n\t", "\n");
        var bodyLength = Math.Max(0, file.Length - Seal([]).Length);
        return file.AsSpan(bodyLength).SequenceEqual(Seal(file.AsSpan(0, bodyLength)));
    }

    private static byte[] Seal(ReadOnlySpan<byte> body) => Encoding.UTF8.GetBytes($"sealed {Convert.ToHexString(SHA256.HashData(body))}\n");

    [GeneratedRegex(@"^(?<key>[^\t\n]+)\n\t(?<text>[^\n]*(?>\n\t[^\n]*)*)", RegexOptions.Multiline)]
    private static partial Regex Entry { get; }
}
