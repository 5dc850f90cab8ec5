using System.Collections.Concurrent;
using SkiaSharp;
using Topten.RichTextKit;

namespace Engine;

/// <summary>The machine's fonts for the scripts of the game's languages. They never change, so all games of a process share them.</summary>
internal sealed class Fonts : FontMapper, ICharacterMatcher
{
    /// <summary>Gives the font of a style whose family is the code of a language.</summary>
    public static readonly Fonts Mapper = new();

    /// <summary>Where Debian's packages put the fonts. Reading them there spares the long look through all fonts of the machine.</summary>
    private static readonly string[] folders = ["/usr/share/fonts/truetype/noto", "/usr/share/fonts/opentype/noto"];

    private static readonly ConcurrentDictionary<(string Language, bool IsBold), SKTypeface> known = new();

    private Fonts() => FontFallback.CharacterMatcher = this;

    public static SKTypeface Of(string language, bool isBold) => known.GetOrAdd((language, isBold), static key => Find(key.Language, key.IsBold));

    /// <summary>The number of a letter's shape in a font; 0 when the font lacks it.</summary>
    public static ushort Glyph(SKTypeface font, int letter)
    {
        using var sized = new SKFont(font);
        return sized.GetGlyph(letter);
    }

    public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => Of(style.FontFamily, style.FontWeight > 500);

    /// <summary>The font for a letter that the language's own font lacks, such as the names of other languages.</summary>
    public SKTypeface MatchCharacter(string family, int weight, int width, SKFontStyleSlant slant, string[] languages, int letter)
    {
        foreach (var language in (ReadOnlySpan<string>)["en", "th", "zh-Hans"])
        {
            var font = Of(language, weight > 500);
            if (Glyph(font, letter) != 0) return font;
        }
        return Of("en", weight > 500);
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
