namespace Engine;

/// <summary>A stretch of a text that looks the same all along. An icon stands alone, without a text.</summary>
internal readonly record struct TextRun(string Text, bool IsBold = false, Color? Color = null, string? Link = null, string? Icon = null);

/// <summary>Reads the tags of a text. What is no tag stays as it is.</summary>
internal static class Markup
{
    public static List<TextRun> Read(string text)
    {
        List<TextRun> runs = [];
        Stack<TextRun> outer = [];
        var style = new TextRun("");
        var from = 0;
        for (var at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at + 1))
        {
            var end = text.IndexOf('>', at);
            if (end < 0) break;
            var tag = text.AsSpan(at + 1, end - at - 1);
            var now = style;
            if (tag is "/link" or "/color" or "/b")
            {
                if (!outer.TryPop(out now)) continue;
            }
            else if (tag is "b") now = style with { IsBold = true };
            else if (tag.StartsWith("link=")) now = style with { Link = tag[5..].Trim('"').ToString() };
            else if (tag.StartsWith("color=#") && tag.Length is 13 or 15) now = style with { Color = Color.Hex(tag[6..].ToString()) };
            else if (!tag.StartsWith("sprite name=")) continue;

            if (at > from) runs.Add(style with { Text = text[from..at] });
            from = end + 1;
            at = end;
            if (tag[0] == 's') runs.Add(style with { Icon = tag[12..].Trim('"').ToString() });
            else if (tag[0] != '/') outer.Push(style);
            style = now;
        }
        if (from < text.Length) runs.Add(style with { Text = text[from..] });
        return runs;
    }

    /// <summary>The text without its tags.</summary>
    public static string Plain(string text) => text.Contains('<') ? string.Concat(Read(text).Select(r => r.Text)) : text;
}
