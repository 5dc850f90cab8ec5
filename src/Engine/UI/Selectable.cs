using System.Numerics;

namespace Engine;

/// <summary>Which neighbours a <see cref="Selectable"/> finds by itself.</summary>
public enum Navigation { None, Horizontal, Vertical, Automatic, Explicit }

/// <summary>Something on a canvas that can be the selected object: a press selects it, and keys and pad lead from one to the next.</summary>
public class Selectable : Component
{
    /// <summary>Ignores the player when false, or when a <see cref="CanvasGroup"/> above says so. Code can still use it.</summary>
    public bool IsInteractable { get; set; } = true;

    public Navigation Navigation { get; set; } = Navigation.Automatic;

    /// <summary>The neighbours of <see cref="Navigation.Explicit"/>.</summary>
    public Selectable? Up { get; set; }
    public Selectable? Down { get; set; }
    public Selectable? Left { get; set; }
    public Selectable? Right { get; set; }

    /// <summary>True when neither this nor a group above is switched off.</summary>
    public bool CanInteract => throw new NotImplementedException();

    /// <summary>The neighbour in one of the four directions, as <see cref="Navigation"/> says, or none.</summary>
    public Selectable? Neighbour(Vector2 direction) => throw new NotImplementedException();

    /// <summary>Makes this the selected object.</summary>
    public void Select() => Running.Pointer.Selected = Object;
}
