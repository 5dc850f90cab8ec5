using System.Numerics;

namespace Engine;

/// <summary>
/// The mark around the selected object, or around one that is hinted at. Put it beside an <see cref="Image"/> on an overlay canvas that lies above the others. It pops up,
/// flies from one object to the next, and breathes.
/// </summary>
public sealed class FocusMark : Component
{
    private const float PopSeconds = 0.12f, FlightSeconds = 0.1f, BreathSeconds = 1.2f, BreathLength = 4;

    /// <summary>Shorter than this, in canvas units, its hooks would be pressed together.</summary>
    private const float LeastLength = 84;

    private Image picture = null!;
    private SceneObject? marked;
    private Bounds shown, start;
    private float since;

    /// <summary>How far the mark reaches beyond what it marks, in canvas units.</summary>
    public float Margin { get; set; } = 14;

    /// <summary>False leaves the selected object without the mark.</summary>
    public bool IsWanted { get; set; } = true;

    /// <summary>Wears the mark when the selected object does not.</summary>
    public SceneObject? Hinted { get; set; }

    protected override void OnCreate() => picture = Object.Get<Image>()!;

    protected override void OnLateUpdate()
    {
        var target = IsWanted && Running.Pointer.Selected is { ActiveInTree: true, Rect: not null } selected ? selected
            : Hinted is { ActiveInTree: true, Rect: not null } ? Hinted
            : null;
        if (target is null)
        {
            (picture.Enabled, marked) = (false, null);
            return;
        }
        var seen = Seen(target);
        if (target != marked)
        {
            (start, since) = marked is null ? (seen, -PopSeconds) : (shown, 0);
            marked = target;
        }
        since += Running.Time.RealDelta;
        var flown = Math.Clamp(since / FlightSeconds, 0, 1);
        shown = new Bounds(Vector2.Lerp(start.Min, seen.Min, flown), Vector2.Lerp(start.Max, seen.Max, flown));

        var breath = BreathLength * (0.5f - 0.5f * MathF.Cos(Math.Max(0, since) * MathF.Tau / BreathSeconds));
        var (scale, reach) = (Object.Parent!.Scale.X, new Vector2((Margin + breath) * Object.Parent.Scale.X));
        var around = new Bounds(shown.Min - reach, shown.Max + reach).Within(new Bounds(Vector2.Zero, Running.Screen.Size)); // all of it can be seen
        picture.Enabled = around.Size is { X: > 0, Y: > 0 };
        Object.Rect!.Size = around.Size / scale;
        Object.Position = around.Center;
        Object.LocalScale = new Vector2(1 + 0.15f * Math.Clamp(-since / PopSeconds, 0, 1));
    }

    /// <summary>
    /// The part of something that has not been scrolled out of its list. Of what has gone altogether, the edge behind which it waits, with room enough for the mark.
    /// </summary>
    private Bounds Seen(SceneObject target)
    {
        var whole = target.Rect!.PixelBounds;
        var seen = whole;
        for (var at = target.Parent; at is { Rect: not null }; at = at.Parent)
            if (at.Get<Mask>() is not null) seen = seen.Within(at.Rect.PixelBounds);
        return Bounds.Around(seen.Center, Vector2.Max(seen.Size, Vector2.Min(whole.Size, new(LeastLength * Object.Parent!.Scale.X))));
    }
}
