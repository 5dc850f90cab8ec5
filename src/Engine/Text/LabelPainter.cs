using System.Numerics;
using System.Text.Json;

namespace Engine;

/// <summary>Draws the letters of one label, and keeps them as long as neither the text nor its size on the screen changes.</summary>
internal sealed class LabelPainter
{
    private readonly List<DrawnLetter> letters = [];
    private readonly List<(Picture Picture, Bounds Place)> icons = [];
    private GlyphSheet? sheet;
    private (TextLayout? Layout, Bounds Area, Color Edge, int Edition) written;
    private float writtenFor, lastScale;
    private Matrix3x2 lastPlace;

    public void Draw(DrawList list, Label label, TextLayout layout)
    {
        var place = list.Place;
        var scale = MathF.Sqrt(MathF.Abs(place.GetDeterminant()));
        if (scale < 0.01f) return;

        sheet ??= Session.Current.State<GlyphSheet>();
        sheet.BeginFrame(Running.Time.Frame);
        var now = (layout, label.Object.Rect!.Area, label.Style.Edge, sheet.Edition);
        var isNew = written != now;
        written = now;
        // A label often appears by growing from nothing, so it is first written for its full size. While it grows or shrinks, its
        // letters are stretched; they are written anew once it has come to rest.
        if (isNew) Write(label, layout, Math.Max(scale, Canvas.PixelsPerUnit));
        else if (scale != writtenFor && scale == lastScale) Write(label, layout, scale);

        var isUpright = place.M12 == 0 && place.M21 == 0;
        if (isUpright && scale == writtenFor && (isNew || place == lastPlace))
            list.Place = place with { M31 = MathF.Round(place.M31), M32 = MathF.Round(place.M32) };
        (lastPlace, lastScale) = (place, scale);

        var color = list.Color;
        list.Color = Color.White.WithAlpha(color.A);
        foreach (var letter in letters) list.Quad(letter.Page, letter.Area, letter.Cut, letter.Tint ?? color.WithAlpha(1));
        foreach (var (picture, area) in icons) picture.DrawOver(list, area, area);
    }

    private void Write(Label label, TextLayout layout, float scale)
    {
        writtenFor = scale;
        letters.Clear();
        icons.Clear();
        var size = GlyphSheet.Step(layout.Size * scale);
        var placed = layout.PlaceLetters();
        if (label.Style.Edge is { A: > 0 } edge)
        {
            var width = layout.Capital * scale / 20;
            foreach (var letter in placed) Add(letter, MathF.Round(width * 4) / 4, width / 2, edge);
        }
        foreach (var letter in placed)
        {
            var run = layout.Runs[letter.Run];
            Add(letter, 0, 0, run.Link is null ? run.Color : label.Style.Link ?? run.Color);
        }
        foreach (var stretch in layout.PlaceRuns())
            if (layout.Runs[stretch.Run].Icon is { } icon) icons.Add(PlaceIcon(label, layout, stretch, icon));

        void Add(PlacedLetter letter, float edgeWidth, float sunk, Color? tint)
        {
            var pen = (label.LineStart(layout, letter.Line) + letter.Pen) * scale;
            var shifted = MathF.Round(pen.X * GlyphSheet.Shifts);
            var column = MathF.Floor(shifted / GlyphSheet.Shifts);
            var shift = (int)(shifted - column * GlyphSheet.Shifts);
            if (sheet!.Get(letter.Font, letter.Id, size, shift, edgeWidth) is not { } glyph) return;
            var corner = new Vector2(column, MathF.Round(pen.Y - sunk)) + glyph.Corner;
            letters.Add(new DrawnLetter(glyph.Page, new Bounds(corner / scale, (corner + glyph.Size) / scale), glyph.Cut, tint));
        }
    }

    /// <summary>Icons are as high as the line and keep their shape.</summary>
    private static (Picture, Bounds) PlaceIcon(Label label, TextLayout layout, PlacedRun stretch, string name)
    {
        var picture = Running.Assets.Picture(label.Icons + FileName(name));
        var side = layout.Size * ShapedText.IconWidth;
        var area = label.AreaOf(layout, stretch);
        return (picture, Bounds.Around(new Vector2(area.Max.X - side / 2, area.Center.Y), picture.Size * (side / Math.Max(picture.Size.X, picture.Size.Y))));
    }

    /// <summary>Pictures are named in small letters, with a hyphen where the code begins a new word.</summary>
    private static string FileName(string name) => JsonNamingPolicy.KebabCaseLower.ConvertName(name);

    /// <summary>Without a tint the letter has the label's colour, which may change from frame to frame.</summary>
    private readonly record struct DrawnLetter(Texture Page, Bounds Area, Bounds Cut, Color? Tint);
}
