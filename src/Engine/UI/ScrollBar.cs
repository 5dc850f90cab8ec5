using System.Numerics;

namespace Engine;

/// <summary>Shows which part of an upright list can be seen, and scrolls it. Its thumb is as long as that part; when that is all, there is no bar.</summary>
public sealed class ScrollBar : Component
{
    private const float ShortestThumb = 100;

    private float grip;

    public required ScrollView View { get; init; }

    /// <summary>Moves along the bar: a child that hangs from its upper end.</summary>
    public required UIRect Thumb { get; init; }

    /// <summary>How far the thumb can go.</summary>
    private float Room => Object.Rect!.Size.Y - Thumb.Size.Y;

    /// <summary>How far the thumb is from the upper end.</summary>
    private float Way => -Thumb.AnchoredPosition.Y;

    protected override void OnPointerDown(PointerEvent e)
    {
        var place = PlaceOf(e);
        var isOnThumb = place >= Way && place <= Way + Thumb.Size.Y;
        grip = isOnThumb ? place - Way : Thumb.Size.Y / 2;
        OnPointerDrag(e);
    }

    protected override void OnPointerDrag(PointerEvent e)
    {
        if (Room > 0) View.Position = (PlaceOf(e) - grip) / Room;
    }

    protected override void OnLateUpdate()
    {
        var (seen, all, length) = (View.Object.Rect!.Size.Y, View.Content.Size.Y, Object.Rect!.Size.Y);
        Thumb.Size = Thumb.Size with { Y = Math.Clamp(length * seen / Math.Max(1, all), Math.Min(ShortestThumb, length), length) };
        Thumb.AnchoredPosition = new Vector2(0, -View.Position * Room);
        foreach (var part in Object.Children) part.Active = Room > 0;
    }

    private float PlaceOf(PointerEvent e) => Object.Rect!.Area.Max.Y - Object.Rect.ToLocal(e.Pixels).Y;
}
