using System.Collections.Concurrent;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>A font with what is needed to ask it for letters and to set them side by side.</summary>
internal sealed class Font(SKTypeface face)
{
    public SKTypeface Face { get; } = face;
    public SKShaper Shaper { get; } = new(face);

    /// <summary>At a size of 1: everything measured with it can be scaled.</summary>
    public SKFont Unit { get; } = new(face, 1) { Subpixel = true, Hinting = SKFontHinting.None, LinearMetrics = true };

    public bool Has(int letter) => Unit.GetGlyph(letter) != 0;
}

/// <summary>The machine's fonts for the scripts of the game's languages. They never change, so all games of a process share them.</summary>
internal static class Fonts
{
    /// <summary>A packed game brings its fonts. Debian's packages put them into the others: reading them there spares the long look through all fonts of the machine.</summary>
    private static readonly string[] folders = [Path.Combine(AppContext.BaseDirectory, "fonts"), "/usr/share/fonts/truetype/noto", "/usr/share/fonts/opentype/noto"];

    private static readonly ConcurrentDictionary<(string Language, bool IsBold), Lazy<Font>> known = new();

    public static Font Of(string language, bool isBold) =>
        known.GetOrAdd((language, isBold), static key => new(() => new Font(Find(key.Language, key.IsBold)))).Value;

    /// <summary>The font for a letter: the language's own, or that of another language when it lacks the letter.</summary>
    public static Font For(int letter, string language, bool isBold)
    {
        var own = Of(language, isBold);
        if (own.Has(letter)) return own;
        foreach (var other in (ReadOnlySpan<string>)["en", "th", "zh-Hans"])
            if (Of(other, isBold) is var font && font.Has(letter)) return font;
        return own;
    }

    private static SKTypeface Find(string language, bool isBold)
    {
        var (file, index, families) = language switch
        {
            "ja" => ("NotoSansCJK-{0}.ttc", 0, new[] { "Noto Sans CJK JP", "Yu Gothic UI", "Hiragino Sans" }),
            "ko" => ("NotoSansCJK-{0}.ttc", 1, ["Noto Sans CJK KR", "Malgun Gothic", "Apple SD Gothic Neo"]),
            "zh-Hans" => ("NotoSansCJK-{0}.ttc", 2, ["Noto Sans CJK SC", "Microsoft YaHei UI", "PingFang SC"]),
            "zh-Hant" => ("NotoSansCJK-{0}.ttc", 3, ["Noto Sans CJK TC", "Microsoft JhengHei UI", "PingFang TC"]),
            "th" => ("NotoSansThai-{0}.ttf", 0, ["Noto Sans Thai", "Leelawadee UI", "Thonburi"]),
            _ => ("NotoSans-{0}.ttf", 0, ["Noto Sans", "Segoe UI", "Helvetica Neue"]),
        };
        file = string.Format(file, isBold ? "Bold" : "Regular");
        foreach (var folder in folders)
            if (Path.Combine(folder, file) is var path && File.Exists(path) && SKTypeface.FromFile(path, index) is { } read) return read;

        var style = isBold ? SKFontStyle.Bold : SKFontStyle.Normal;
        foreach (var family in families)
            if (SKFontManager.Default.MatchFamily(family, style) is { } installed) return installed;
        return SKTypeface.Default;
    }
}
