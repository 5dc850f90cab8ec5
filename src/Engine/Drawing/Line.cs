using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws a line through any number of points. Points may be added while it is seen.</summary>
public sealed class Line : Renderer
{
    private readonly List<RibbonPoint> ribbon = [];

    public List<Vector2> Points { get; } = [];

    /// <summary>The points are places in the world; otherwise they move with the object.</summary>
    public bool IsInWorld { get; set; }

    public float StartWidth { get; set; } = 0.1f;
    public float EndWidth { get; set; } = 0.1f;

    /// <summary>The width of the whole line, when it is the same.</summary>
    public float Width
    {
        init => StartWidth = EndWidth = value;
    }

    /// <summary>The colours from the first point to the last, multiplied by that of the line.</summary>
    public Gradient? Gradient { get; set; }

    /// <summary>Repeats along the line in its own proportions: dots, dashes, leaves. A plain line without one.</summary>
    public Picture? Picture { get; set; }

    /// <summary>Rounds the ends and corners of a plain line.</summary>
    public bool IsRound { get; set; } = true;

    public override Bounds Bounds
    {
        get
        {
            if (Points.Count == 0) return new Bounds(Object.Position, Object.Position);
            var box = new Bounds(Points[0], Points[0]);
            foreach (var point in Points) box = box.With(new Bounds(point, point));
            var half = new Vector2(Math.Max(StartWidth, EndWidth) / 2);
            box = new Bounds(box.Min - half, box.Max + half);
            return IsInWorld ? box : box.Through(Object.World);
        }
    }

    internal override Matrix3x2 PlaceAt(int frame, float share, float unit) => IsInWorld ? Matrix3x2.Identity : base.PlaceAt(frame, share, unit);

    internal override void Draw(DrawList list)
    {
        if (Picture is { Texture: null }) return;
        var length = 0f;
        for (var i = 1; i < Points.Count; i++) length += Vector2.Distance(Points[i - 1], Points[i]);
        if (length <= 0) return;

        ribbon.Clear();
        var way = 0f;
        for (var i = 0; i < Points.Count; i++)
        {
            var step = i == 0 ? 0 : Vector2.Distance(Points[i - 1], Points[i]);
            if (i > 0 && step <= 0) continue;
            way += step;
            ribbon.Add(new RibbonPoint(Points[i], float.Lerp(StartWidth, EndWidth, way / length), Gradient?.At(way / length) ?? Color.White));
        }
        Ribbon.Draw(list, CollectionsMarshal.AsSpan(ribbon), Picture, IsRound);
    }
}
