using System.Numerics;

namespace Engine;

/// <summary>Shows a part of something larger, moved by wheel and drag. Put a <see cref="Mask"/> beside it.</summary>
public sealed class ScrollView : Component
{
    private const float NotchLength = 160, GlideSeconds = 0.08f;

    private bool isHovered;
    private float toGlide;
    private Vector2 grip;

    /// <summary>What moves: a child that is larger than this rectangle. Code may also move it directly.</summary>
    public required UIRect Content { get; init; }

    public bool IsHorizontal { get; init; }

    /// <summary>What is revealed keeps this distance from the edges, in canvas units.</summary>
    public float RevealMargin { get; init; }

    /// <summary>It also follows the wheel while the pointer rests elsewhere.</summary>
    public bool HearsWheelEverywhere { get; set; }

    /// <summary>How far it has been scrolled, from 0 (top or left) to 1.</summary>
    public float Position
    {
        get => Room > 0 ? Math.Clamp(Scrolled / Room, 0, 1) : 0;
        set
        {
            toGlide = 0;
            Session.Current.Tweens.KillAllOf(Content.Object); // it may be on its way to something else
            Scrolled = Math.Clamp(value, 0, 1) * Room;
        }
    }

    /// <summary>How much longer the content is than the view.</summary>
    private float Room
    {
        get
        {
            var room = Content.Size - Object.Rect!.Size;
            return Math.Max(0, IsHorizontal ? room.X : room.Y);
        }
    }

    /// <summary>How far the beginning of the content lies outside the view, in canvas units.</summary>
    private float Scrolled
    {
        get => IsHorizontal
            ? Object.Rect!.Area.Min.X - Content.Area.Min.X - Content.LocalPosition.X
            : Content.LocalPosition.Y + Content.Area.Max.Y - Object.Rect!.Area.Max.Y;
        set
        {
            var way = value - Scrolled;
            if (MathF.Abs(way) > 0.001f) Content.AnchoredPosition += IsHorizontal ? new Vector2(-way, 0) : new Vector2(0, way);
        }
    }

    public void JumpToTop() => Position = 0;

    /// <summary>Scrolls as little as needed to show something inside the content.</summary>
    public void Reveal(UIRect inside)
    {
        var view = Object.Rect!.Area;
        var bounds = inside.WorldBounds;
        var (low, high) = (Object.ToLocal(bounds.Min), Object.ToLocal(bounds.Max));
        toGlide = 0;
        if (IsHorizontal) Scrolled += Math.Max(0, high.X + RevealMargin - view.Max.X) + Math.Min(0, low.X - RevealMargin - view.Min.X);
        else Scrolled += Math.Max(0, view.Min.Y - low.Y + RevealMargin) + Math.Min(0, view.Max.Y - high.Y - RevealMargin);
    }

    protected override void OnPointerEnter(PointerEvent e) => isHovered = true;
    protected override void OnPointerExit(PointerEvent e) => isHovered = false;
    protected override void OnPointerDown(PointerEvent e) => grip = Object.Rect!.ToLocal(e.Pixels);

    protected override void OnPointerDrag(PointerEvent e)
    {
        var now = Object.Rect!.ToLocal(e.Pixels);
        toGlide = 0;
        Scrolled += IsHorizontal ? grip.X - now.X : now.Y - grip.Y;
        grip = now;
    }

    protected override void OnUpdate()
    {
        if ((isHovered || HearsWheelEverywhere) && Running.Input.Wheel != 0) toGlide -= Running.Input.Wheel * NotchLength;
        if (MathF.Abs(toGlide) < 0.5f) return;
        var step = toGlide * Math.Min(1, Running.Time.RealDelta / GlideSeconds);
        toGlide -= step;
        Scrolled += step;
    }

    /// <summary>Nothing moves the content out of its view.</summary>
    protected override void OnLateUpdate() => Scrolled = Math.Clamp(Scrolled, 0, Room);
}
