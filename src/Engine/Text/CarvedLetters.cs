using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>The drawn capitals, figures and signs for headings, buttons and numbers. A capital is 100 high; its foot stands at 100, its head at 0.</summary>
internal sealed class CarvedLetters
{
    public const float Height = 100, Gap = 6, Blank = 40;

    private readonly Dictionary<char, Letter> letters = [];

    public CarvedLetters()
    {
        var path = Path.Combine(Running.Assets.ContentFolder, "fonts", "letters.svg");
        try
        {
            foreach (var shape in XDocument.Load(path).Descendants())
                if (shape.Attribute("data-char")?.Value is [var letter])
                    letters[letter] = new Letter(float.Parse(shape.Attribute("data-advance")!.Value, CultureInfo.InvariantCulture), shape.Attribute("d")!.Value);
        }
        catch (Exception fault)
        {
            Running.Log.Error($"[CarvedLetters] Headings are written in the text font: {fault.Message}");
        }
    }

    /// <summary>True when every letter of a text has been drawn.</summary>
    public bool CanWrite(string text)
    {
        foreach (var letter in text)
            if (letter != ' ' && !letters.ContainsKey(Capital(letter))) return false;
        return true;
    }

    /// <summary>The drawn letter that stands for a written one.</summary>
    public static char Capital(char letter) => letter switch
    {
        'ß' => 'ẞ',
        '×' => 'x',
        '−' or '–' => '-',
        '’' => '\'',
        '\u00a0' => ' ',
        _ => char.ToUpperInvariant(letter),
    };

    public float Advance(char capital) => capital == ' ' ? Blank : letters[capital].Advance + Gap;

    public SKPath Outline(char capital) => letters[capital].Outline.Value;

    private sealed class Letter(float advance, string data)
    {
        public float Advance { get; } = advance;
        public Lazy<SKPath> Outline { get; } = new(() => SKPath.ParseSvgPathData(data));
    }
}
