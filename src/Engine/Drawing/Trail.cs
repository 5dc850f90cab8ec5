using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The trace that a moving object leaves in the world. Put on an object of its own, it can outlive what it followed.</summary>
public sealed class Trail : Renderer
{
    private const float Step = 0.05f;

    private readonly List<Mark> marks = [];
    private readonly List<RibbonPoint> ribbon = [];
    private Vector2 head;

    /// <summary>Seconds of game time until a place is forgotten.</summary>
    public float Seconds { get; set; } = 0.3f;

    /// <summary>The width at the object, and at the far end.</summary>
    public float StartWidth { get; set; } = 0.2f;
    public float EndWidth { get; set; }

    /// <summary>The colours from the object to the far end, multiplied by that of the trail.</summary>
    public Gradient Gradient { get; set; } = new(Color.White, Color.Clear);

    public Picture? Picture { get; set; }

    /// <summary>While false, nothing new is added and the rest fades away.</summary>
    public bool IsDrawing { get; set; } = true;

    public override Bounds Bounds
    {
        get
        {
            var box = new Bounds(Object.Position, Object.Position);
            foreach (var mark in marks) box = box.With(new Bounds(mark.Place, mark.Place));
            return box;
        }
    }

    public void Clear() => marks.Clear();

    protected override void OnEnable() => Clear();

    protected override void OnLateUpdate()
    {
        var now = Running.Time.Now;
        var forgotten = 0;
        while (forgotten < marks.Count && now - marks[forgotten].Time > Seconds) forgotten++;
        marks.RemoveRange(0, forgotten);
        if (IsDrawing && (marks.Count == 0 || Vector2.Distance(marks[^1].Place, Object.Position) >= Step)) marks.Add(new Mark(Object.Position, now));
    }

    internal override Matrix3x2 PlaceAt(int frame, float share, float unit)
    {
        head = base.PlaceAt(frame, share, unit).Translation;
        return Matrix3x2.Identity;
    }

    internal override void Draw(DrawList list)
    {
        if (Picture is { Texture: null }) return;
        ribbon.Clear();
        if (IsDrawing) ribbon.Add(new RibbonPoint(head, StartWidth, Gradient.At(0)));
        for (var i = marks.Count - 1; i >= 0; i--)
        {
            var age = Math.Clamp((Running.Time.Now - marks[i].Time) / Seconds, 0, 1);
            if (ribbon.Count > 0 && Vector2.Distance(ribbon[^1].Place, marks[i].Place) < Step / 2) continue;
            ribbon.Add(new RibbonPoint(marks[i].Place, float.Lerp(StartWidth, EndWidth, age), Gradient.At(age)));
        }
        Ribbon.Draw(list, CollectionsMarshal.AsSpan(ribbon), Picture, isRound: true);
    }

    private readonly record struct Mark(Vector2 Place, float Time);
}
