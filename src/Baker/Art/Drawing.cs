using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Engine;
using SkiaSharp;
using Svg.Skia;

namespace Baker;

/// <summary>A drawing as it stands in its file, with what its attributes say about its use. All measures are units of the drawing.</summary>
internal sealed partial class Drawing
{
    private static readonly XNamespace Svg = "http://www.w3.org/2000/svg";

    private readonly string file;
    private readonly XDocument document;

    private Drawing(string file, XDocument document)
    {
        (this.file, this.document) = (file, document);
        Name = Path.GetFileNameWithoutExtension(file);
        var root = document.Root!;
        if (root.Name != Svg + "svg") throw Fault(root, "This is not an SVG drawing.");
        var view = Numbers(root, "viewBox", 4) ?? throw Fault(root, "The drawing needs a viewBox.");
        (Corner, Size) = (new Vector2(view[0], view[1]), new Vector2(view[2], view[3]));
        Pivot = Point(root, "data-pivot");
        Press = (string?)root.Attribute("data-press");
        ReadSlices(root);
        UsualSize = Point(root, "data-size");
        MovesAs = (string?)root.Attribute("data-moves") ?? Name;
        Spot = Numbers(root, "data-spot", 3) is [var x, var y, var width] ? new Vector3(x, y, width) : null;
        Parts = [.. root.Elements(Svg + "g").Where(IsPart).Select(ReadPart)];
        Check();
    }

    public string Name { get; }

    /// <summary>The upper left corner, from which nothing but the SVG itself counts.</summary>
    public Vector2 Corner { get; }

    public Vector2 Size { get; }

    /// <summary>The point the drawing stands on; none for the middle.</summary>
    public Vector2? Pivot { get; }

    /// <summary>Another press than that of the other drawings in the folder.</summary>
    public string? Press { get; }

    /// <summary>The ends that stay when the drawing is made larger: left, top, right, bottom.</summary>
    public Vector4 Ends { get; private set; }

    public bool RepeatsX { get; private set; }
    public bool RepeatsY { get; private set; }

    /// <summary>The size at which one that grows is mostly seen.</summary>
    public Vector2? UsualSize { get; }

    /// <summary>Where another drawing is laid on this one: its middle and its width.</summary>
    public Vector3? Spot { get; }

    /// <summary>The drawing whose clips move this one, from its folder; mostly itself.</summary>
    public string MovesAs { get; }

    public IReadOnlyList<DrawingPart> Parts { get; }

    public static Drawing Read(string file, byte[] bytes)
    {
        try
        {
            using var stream = new MemoryStream(bytes);
            return new Drawing(file, XDocument.Load(stream, LoadOptions.SetLineInfo | LoadOptions.PreserveWhitespace));
        }
        catch (XmlException fault)
        {
            throw new ContentFault(file, fault.LineNumber, fault.LinePosition, fault.Message);
        }
    }

    /// <summary>The whole drawing, or one of its parts alone, ready to be painted. Its upper left corner lies at 0,0.</summary>
    public SKSvg Load(DrawingPart? part = null)
    {
        var copy = new XDocument(document);
        if (part is not null) copy.Root!.Elements(Svg + "g").Where(g => IsPart(g) && NameOf(g) != part.Name).Remove();
        var svg = new SKSvg();
        if (svg.FromSvg(copy.ToString(SaveOptions.DisableFormatting)) is null) throw Fault(document.Root!, "Nothing can be painted of this drawing.");
        return svg;
    }

    private static bool IsPart(XElement element) => ((string?)element.Attribute("id"))?.StartsWith("part-") == true;

    private static string NameOf(XElement part) => ((string)part.Attribute("id")!)["part-".Length..];

    private DrawingPart ReadPart(XElement element)
    {
        var pivot = Point(element, "data-pivot") ?? throw Fault(element, "A part needs a data-pivot, the joint it turns about.");
        return new DrawingPart(NameOf(element), (string?)element.Attribute("data-on"), pivot, Numbers(element, "data-aim", 1)?[0] ?? 0);
    }

    private void ReadSlices(XElement root)
    {
        // As in CSS: top, right, bottom, left; what is missing is as on the other side.
        var slice = Numbers(root, "data-slice", 1, 2, 3, 4);
        if (slice is not null)
        {
            var right = slice.Length > 1 ? slice[1] : slice[0];
            Ends = new Vector4(slice.Length > 3 ? slice[3] : right, slice[0], right, slice.Length > 2 ? slice[2] : slice[0]);
        }
        var repeat = (string?)root.Attribute("data-repeat") ?? "";
        (RepeatsX, RepeatsY) = (Ends.X + Ends.Z > 0 || repeat.Contains('x'), Ends.Y + Ends.W > 0 || repeat.Contains('y'));
    }

    /// <summary>Finds what a browser would pass over in silence and a player would not.</summary>
    private void Check()
    {
        var ids = document.Descendants().Attributes("id").Select(a => a.Value).ToHashSet();
        foreach (var element in document.Descendants())
        {
            if (element.Name == Svg + "text") throw Fault(element, "Letters look different on every machine: draw them as paths.");
            if ((string?)element.Attribute("d") is { } path && SKPath.ParseSvgPathData(path) is null) throw Fault(element, "This path cannot be read.");
            foreach (var attribute in element.Attributes())
            foreach (Match reference in Reference().Matches(attribute.Name.LocalName == "href" ? $"url({attribute.Value})" : attribute.Value))
                if (!ids.Contains(reference.Groups[1].Value)) throw Fault(element, $"There is no \"{reference.Groups[1].Value}\" in this drawing.");
        }
        foreach (var part in document.Root!.Elements(Svg + "g").Where(IsPart))
            if ((string?)part.Attribute("data-on") is { } on && Parts.All(p => p.Name != on)) throw Fault(part, $"There is no part \"{on}\" to move with.");
    }

    private Vector2? Point(XElement element, string attribute) => Numbers(element, attribute, 2) is [var x, var y] ? new Vector2(x, y) : null;

    private float[]? Numbers(XElement element, string attribute, params int[] counts)
    {
        if ((string?)element.Attribute(attribute) is not { } text) return null;
        var numbers = new List<float>();
        foreach (var word in text.Split([',', ' '], StringSplitOptions.RemoveEmptyEntries))
            numbers.Add(float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw Fault(element, $"\"{word}\" in {attribute} is not a number."));
        return counts.Contains(numbers.Count) ? [.. numbers] : throw Fault(element, $"{attribute} needs {string.Join(" or ", counts)} numbers.");
    }

    private ContentFault Fault(XElement element, string text) =>
        new(file, ((IXmlLineInfo)element).LineNumber, ((IXmlLineInfo)element).LinePosition, text);

    [GeneratedRegex(@"url\(['""]?#([^'"")]+)['""]?\)")]
    private static partial Regex Reference();
}

/// <summary>A part of a drawing that moves by itself.</summary>
/// <param name="On">The part it moves with.</param>
/// <param name="Pivot">The joint it turns about.</param>
/// <param name="AimShare">How much of the aiming it follows.</param>
internal sealed record DrawingPart(string Name, string? On, Vector2 Pivot, float AimShare);
