using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Something in the content that makes no sense. The message has the compiler's form: editors and build logs lead to the line.</summary>
public sealed partial class ContentFault(string file, int line, int column, string text)
    : Exception($"{file}({Math.Max(line, 1)},{Math.Max(column, 1)}): error CONTENT: {text}")
{
    public string File { get; } = file;
    public int Line { get; } = line;
    public string Text { get; } = text;

    /// <summary>A fault in a JSON file. One that knows no line quotes what is wrong: it lies where those words follow each other.</summary>
    public static ContentFault In(string file, byte[] content, JsonException fault)
    {
        if (fault.LineNumber is { } line)
            return new ContentFault(file, (int)line + 1, (int)(fault.BytePositionInLine ?? 0) + 1, fault.Message.Split([" Path: ", " LineNumber: "], StringSplitOptions.None)[0]);
        var text = Encoding.UTF8.GetString(content);
        var at = 0;
        foreach (Match word in Quoted.Matches(fault.Message)) at = Math.Max(at, text.IndexOf(word.Value, at, StringComparison.Ordinal));
        return new ContentFault(file, text.AsSpan(0, at).Count('\n') + 1, 1, fault.Message);
    }

    /// <summary>All that stands in quotation marks in a JSON file that is no longer one.</summary>
    public static IEnumerable<string> Words(byte[] content) => Quoted.Matches(Encoding.UTF8.GetString(content)).Select(static word => word.Value[1..^1]);

    [GeneratedRegex("\"[^\"]+\"")]
    private static partial Regex Quoted { get; }
}

/// <summary>All that is wrong, so that nobody has to build once for every fault.</summary>
public sealed class ContentFaults(IReadOnlyCollection<ContentFault> all) : Exception(string.Join(Environment.NewLine, all.Select(f => f.Message)))
{
    public IReadOnlyCollection<ContentFault> All { get; } = all;
}
