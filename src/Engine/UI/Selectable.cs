using System.Numerics;

namespace Engine;

/// <summary>Which neighbours a <see cref="Selectable"/> finds by itself.</summary>
public enum Navigation { None, Horizontal, Vertical, Automatic, Explicit }

/// <summary>Something on a canvas that can be the selected object: a press selects it, and keys and pad lead from one to the next.</summary>
public class Selectable : Component
{
    /// <summary>Ignores the player when false. Code can still use it.</summary>
    public bool IsInteractable { get; set; } = true;

    public Navigation Navigation { get; set; } = Navigation.Automatic;

    /// <summary>The neighbours of <see cref="Navigation.Explicit"/>.</summary>
    public Selectable? Up { get; set; }
    public Selectable? Down { get; set; }
    public Selectable? Left { get; set; }
    public Selectable? Right { get; set; }

    /// <summary>True when neither this nor a <see cref="CanvasGroup"/> above is switched off.</summary>
    public bool CanInteract
    {
        get
        {
            if (!IsInteractable) return false;
            for (var at = Object; at?.Rect is { } rect; at = at.Parent)
                if (rect.Group is { IsInteractable: false }) return false;
            return true;
        }
    }

    protected bool IsHovered { get; private set; }
    protected bool IsPressed { get; private set; }

    /// <summary>Makes this the selected object.</summary>
    public void Select() => Running.Pointer.Selected = Object;

    /// <summary>The neighbour in one of the four directions, as <see cref="Navigation"/> says, or none.</summary>
    public Selectable? Neighbour(Vector2 direction)
    {
        var isSideways = MathF.Abs(direction.X) > MathF.Abs(direction.Y);
        return Navigation switch
        {
            Navigation.Explicit when isSideways => direction.X > 0 ? Right : Left,
            Navigation.Explicit => direction.Y > 0 ? Up : Down,
            Navigation.Automatic => Nearest(direction),
            Navigation.Horizontal when isSideways => Nearest(direction),
            Navigation.Vertical when !isSideways => Nearest(direction),
            _ => null,
        };
    }

    protected override void OnPointerEnter(PointerEvent e) => IsHovered = true;
    protected override void OnPointerExit(PointerEvent e) => IsHovered = false;
    protected override void OnPointerDown(PointerEvent e) => IsPressed = true;
    protected override void OnPointerUp(PointerEvent e) => IsPressed = false;
    protected override void OnDisable() => IsHovered = IsPressed = false;

    /// <summary>What lies straight ahead counts more than what is merely near.</summary>
    private Selectable? Nearest(Vector2 direction)
    {
        var from = Middle(this);
        direction = Vector2.Normalize(direction);
        Selectable? best = null;
        var bestScore = 0f;
        foreach (var other in Running.Scenes.FindAll<Selectable>())
        {
            if (other == this || !other.IsRunning || other.Object.Rect is null || other.Navigation == Navigation.None || !other.CanInteract) continue;
            var way = Middle(other) - from;
            var score = Vector2.Dot(way, direction) / way.LengthSquared();
            if (score > bestScore) (best, bestScore) = (other, score);
        }
        return best;
    }

    private static Vector2 Middle(Selectable of) => of.Object.Rect!.ToPixels(of.Object.Rect.Area.Center);
}
