using System.Numerics;

namespace Engine;

/// <summary>Paints the pieces of a ribbon: with a picture that repeats, or plain with soft edges.</summary>
internal readonly struct RibbonBrush
{
    private const int CornersOfHalfCircle = 10;

    private readonly DrawList list;
    private readonly Texture texture;
    private readonly Bounds cut;

    /// <summary>The part of each repetition that is not air, from 0,0 to 1,1.</summary>
    private readonly Bounds painted;

    /// <summary>How long a repetition is.</summary>
    private readonly float length;

    /// <summary>Half a pixel of the window: the edge of a plain ribbon fades over a whole one.</summary>
    private readonly float soft;

    public RibbonBrush(DrawList list, Picture? picture, float width)
    {
        this.list = list;
        soft = 0.5f / Math.Max(list.Scale, 0.0001f);
        texture = picture is null ? list.White : picture.Texture!;
        if (picture is null) return;
        cut = picture.Cut;
        painted = new Bounds(picture.Area.Min / picture.Size + picture.Pivot, picture.Area.Max / picture.Size + picture.Pivot);
        length = width * picture.Size.X / picture.Size.Y;
    }

    public bool IsPlain => length == 0;

    /// <param name="fromWay">How far from the ribbon's start the stretch begins.</param>
    public void Stretch(Side start, Side end, Color from, Color to, float fromWay, float toWay)
    {
        if (IsPlain)
        {
            Edge(start.Left, end.Left, start.Right, end.Right, from, to);
            Edge(end.Right, start.Right, end.Left, start.Left, to, from);
            Inside(start, end, from, to);
            return;
        }
        for (var i = MathF.Floor(fromWay / length); i * length < toWay; i++)
        {
            var (first, last) = (Math.Max(fromWay, (i + painted.Min.X) * length), Math.Min(toWay, (i + painted.Max.X) * length));
            if (first >= last) continue;
            var (a, b) = ((first - fromWay) / (toWay - fromWay), (last - fromWay) / (toWay - fromWay));
            Piece(Side.Between(start, end, a), Side.Between(start, end, b), first / length - i, last / length - i, Color.Between(from, to, a), Color.Between(from, to, b));
        }
    }

    /// <summary>Half a disc beyond the end of a plain ribbon.</summary>
    public void Cap(in RibbonPoint end, Vector2 direction)
    {
        if (!IsPlain) return;
        var across = Side.LeftOf(direction) * (end.Width / 2);
        Fan(end.Place, end.Place, -across, MathF.PI, end.Color);
    }

    /// <summary>Fills the gap outside a sharp turn of a plain ribbon.</summary>
    public void Corner(in RibbonPoint at, Vector2 inner, Vector2 outer, Vector2 nextOuter, bool isRound)
    {
        var (from, to) = (outer - at.Place, nextOuter - at.Place);
        var angle = MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to));
        if (isRound) Fan(at.Place, inner, from, angle, at.Color);
        else Wedge(inner, outer, nextOuter, at.Color);
    }

    /// <summary>Wedges from a tip to an arc.</summary>
    private void Fan(Vector2 middle, Vector2 tip, Vector2 radius, float angle, Color color)
    {
        var steps = Math.Max(1, (int)MathF.Ceiling(MathF.Abs(angle) / MathF.PI * CornersOfHalfCircle));
        var turn = Matrix3x2.CreateRotation(angle / steps);
        for (var i = 0; i < steps; i++)
        {
            var next = Vector2.Transform(radius, turn);
            Wedge(tip, middle + radius, middle + next, color);
            radius = next;
        }
    }

    private void Wedge(Vector2 tip, Vector2 from, Vector2 to, Color color)
    {
        Edge(from, to, tip, tip, color, color);
        var (a, b) = (Inwards(from, tip), Inwards(to, tip));
        list.Quad(texture, new Corner(tip, default, color), new Corner(a, default, color), new Corner(b, default, color), new Corner(b, default, color));
    }

    private void Inside(Side start, Side end, Color from, Color to) => list.Quad(texture,
        new Corner(Inwards(start.Left, start.Right), default, from), new Corner(Inwards(start.Right, start.Left), default, from),
        new Corner(Inwards(end.Right, end.Left), default, to), new Corner(Inwards(end.Left, end.Right), default, to));

    /// <summary>A strip of a pixel that fades outwards.</summary>
    private void Edge(Vector2 a, Vector2 b, Vector2 opposite, Vector2 nextOpposite, Color from, Color to)
    {
        var (insideA, insideB) = (Inwards(a, opposite), Inwards(b, nextOpposite));
        list.Quad(texture,
            new Corner(insideA, default, from), new Corner(insideB, default, to),
            new Corner(b + (b - insideB), default, to.WithAlpha(0)), new Corner(a + (a - insideA), default, from.WithAlpha(0)));
    }

    /// <summary>Half a pixel from the edge towards the other one, and never beyond the middle.</summary>
    private Vector2 Inwards(Vector2 edge, Vector2 opposite)
    {
        var way = opposite - edge;
        var width = way.Length();
        return width > 0 ? edge + way * Math.Min(0.5f, soft / width) : edge;
    }

    /// <summary>Part of one repetition; the two x say which part, from 0 to 1.</summary>
    private void Piece(Side start, Side end, float fromX, float toX, Color from, Color to)
    {
        var (first, last) = (CutAt(fromX), CutAt(toX));
        list.Quad(texture,
            new Corner(Vector2.Lerp(start.Right, start.Left, painted.Min.Y), new Vector2(first, cut.Min.Y), from),
            new Corner(Vector2.Lerp(end.Right, end.Left, painted.Min.Y), new Vector2(last, cut.Min.Y), to),
            new Corner(Vector2.Lerp(end.Right, end.Left, painted.Max.Y), new Vector2(last, cut.Max.Y), to),
            new Corner(Vector2.Lerp(start.Right, start.Left, painted.Max.Y), new Vector2(first, cut.Max.Y), from));
    }

    private float CutAt(float x) => float.Lerp(cut.Min.X, cut.Max.X, (x - painted.Min.X) / painted.Size.X);
}
