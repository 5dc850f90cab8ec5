using System.Numerics;
using Engine;
using SkiaSharp;

namespace Baker;

/// <summary>
/// A drawing on its way into an atlas. One with parts comes out in parts, and once more as a whole for those who want a picture of it:
/// in the first pose of its clip <c>idle</c>, if it has one.
/// </summary>
internal sealed class BakedDrawing
{
    private readonly Drawing drawing;
    private readonly Sheet sheet;
    private readonly PressStyle style;

    /// <summary>Pixels at 1080 lines for one unit of the drawing, and pixels on the page for one of those.</summary>
    private readonly float scale, sharpness;

    /// <summary>The point the drawing stands on, in pixels at 1080 lines from its upper left corner.</summary>
    private readonly Vector2 pivot;

    public BakedDrawing(string file, AtlasFolder atlas, Press press, PrintStore store)
    {
        var source = File.ReadAllBytes(file);
        drawing = Drawing.Read(file, source);
        style = PressStyle.All[drawing.Press ?? atlas.Press];
        (scale, sharpness) = (1 / atlas.UnitsPerPixel, atlas.Sharpness);
        sheet = new Sheet(drawing, scale * sharpness);
        pivot = drawing.Pivot is { } point ? (point - drawing.Corner) * scale : sheet.Size * scale / 2;

        var settings = $"{style} {scale * sharpness}";
        var clipFile = Path.Combine(Path.GetDirectoryName(file)!, drawing.MovesAs + ClipText.Suffix);
        var clipText = File.Exists(clipFile) ? File.ReadAllBytes(clipFile) : [];
        if (clipText.Length == 0 && drawing.MovesAs != Name) throw new ContentFault(file, 1, 1, $"There are no clips of \"{drawing.MovesAs}\" to move by.");
        if (drawing.Parts.Count > 0)
        {
            Parts = store.Get(source, $"{settings} parts", () => new PrintedDrawing([.. drawing.Parts.Select(p => PrintPart(press, p))])).Pieces;
            Figure = new FigureEntry(Name, scale, default, [.. drawing.Parts.Select(Describe)]);
            if (clipText.Length > 0) Clips = ClipText.Read(clipFile, clipText, Figure);
            var places = FirstPlaces(Figure);
            Figure = Figure with { Idle = BoxAround(places) };
            if (Clips.Length > 0) Whole = store.Get([.. source, .. clipText], $"{settings} still", () => new PrintedDrawing([Compose(places)])).Pieces[0];
        }
        Whole ??= store.Get(source, settings, () => new PrintedDrawing([PrintPart(press, null)])).Pieces[0];
    }

    public string Name => drawing.Name;

    public Piece Whole { get; }

    public Piece[] Parts { get; } = [];

    /// <summary>How the parts hang together.</summary>
    public FigureEntry? Figure { get; }

    public Clip[] Clips { get; } = [];

    /// <summary>A piece as the game knows it, but without its place on a page.</summary>
    public PictureEntry Describe(Piece piece)
    {
        var size = sheet.Size * scale;
        return new PictureEntry(piece.Part == "" ? Name : $"{Name}/{piece.Part}", size, new Vector2(pivot.X / size.X, 1 - pivot.Y / size.Y), Area(piece))
        {
            Width = piece.Area.Width,
            Height = piece.Area.Height,
            Length = piece.Bytes.Length,
            Ends = new Bounds(new Vector2(drawing.Ends.X, drawing.Ends.W) * scale, new Vector2(drawing.Ends.Z, drawing.Ends.Y) * scale),
            RepeatsX = drawing.RepeatsX,
            RepeatsY = drawing.RepeatsY,
            Spot = drawing.Spot is { } spot ? new Vector3(FromPivot(new Vector2(spot.X, spot.Y)), spot.Z * scale) : default,
        };
    }

    private PartEntry Describe(DrawingPart part) =>
        new(part.Name, drawing.Parts.Select(p => p.Name).ToList().IndexOf(part.On ?? ""), FromPivot(part.Pivot), part.AimShare);

    /// <summary>A point of the drawing as the game measures it: in pixels at 1080 lines from the pivot, upwards.</summary>
    private Vector2 FromPivot(Vector2 point) => ((point - drawing.Corner) * scale - pivot) * new Vector2(1, -1);

    /// <summary>The same for a pixel of the print.</summary>
    private Vector2 FromPivotOfPixel(Vector2 pixel) => (pixel / sharpness - pivot) * new Vector2(1, -1);

    private Bounds Area(Piece piece) => new(
        FromPivotOfPixel(new Vector2(piece.Area.Left, piece.Area.Bottom)), FromPivotOfPixel(new Vector2(piece.Area.Right, piece.Area.Top)));

    private Piece PrintPart(Press press, DrawingPart? part)
    {
        using var svg = drawing.Load(part);
        var pixels = scale * sharpness;
        var area = sheet.Pixels;
        if (part is not null) area = Press.FindPaint(Draw, pixels, area.Size, style);
        else if (sheet.Period is null) area.Inflate(style.Reach(pixels), style.Reach(pixels));
        using var print = press.Run(Draw, pixels, area, style, sheet.Period);
        if (sheet.Period is null) print.Trim();
        return Piece.Of(print, part?.Name ?? "");

        void Draw(SKCanvas canvas) => sheet.Draw(canvas, svg.Picture!);
    }

    /// <summary>Where the parts stand when the clip <c>idle</c> begins; hidden ones nowhere.</summary>
    private Matrix3x2[] FirstPlaces(FigureEntry figure)
    {
        var poses = new Pose[figure.Parts.Length + 1];
        poses.AsSpan().Fill(Pose.AsDrawn);
        Array.Find(Clips, c => c.Name == "idle")?.AddTo(poses, 0);
        var places = new Matrix3x2[figure.Parts.Length];
        figure.Place(poses, places);
        for (var i = 0; i < places.Length; i++)
            if (poses[i + 1].IsHidden) places[i] = default;
        return places;
    }

    private Bounds BoxAround(Matrix3x2[] places)
    {
        var points = Parts.Zip(places).Where(p => p.Second != default)
            .SelectMany(p => p.First.Outline, (p, point) => Vector2.Transform(FromPivotOfPixel(point), p.Second)).ToList();
        return points.Count == 0 ? default : new Bounds(points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
    }

    /// <summary>Lays the printed parts together as they stand in a pose.</summary>
    private Piece Compose(Matrix3x2[] places)
    {
        const int Margin = 4;
        var box = BoxAround(places);
        var corner = new Vector2(box.Min.X + pivot.X, pivot.Y - box.Max.Y) * sharpness;
        var size = box.Size * sharpness;
        var area = SKRectI.Create((int)corner.X - Margin, (int)corner.Y - Margin, (int)size.X + 2 * Margin, (int)size.Y + 2 * Margin);
        var toFigure = Matrix3x2.CreateScale(1 / sharpness, -1 / sharpness) * Matrix3x2.CreateTranslation(FromPivotOfPixel(Vector2.Zero));
        Matrix3x2.Invert(toFigure, out var toPixels);
        using var print = new Print(area);
        print.Paint(canvas =>
        {
            foreach (var (part, pose) in Parts.Zip(places))
            {
                if (part.Bytes.Length == 0 || pose == default) continue;
                using var image = SKImage.FromEncodedData(part.Bytes);
                var place = Matrix3x2.CreateTranslation(part.Area.Left, part.Area.Top) * toFigure * pose * toPixels * Matrix3x2.CreateTranslation(-area.Left, -area.Top);
                canvas.SetMatrix(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
                canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKCubicResampler.Mitchell));
            }
        });
        print.Trim();
        return Piece.Of(print);
    }
}
