namespace Engine;

/// <summary>Fades a tree of rectangles, and says whether it takes part in the game: three things that do not depend on each other.</summary>
public sealed class CanvasGroup : DrawScope
{
    public float Alpha { get; set; } = 1;

    /// <summary>False switches every <see cref="Selectable"/> below off.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>False lets the pointer through to what lies behind. Also what cannot be seen catches it.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>The movement with which the panel comes in. As long as it runs, the panel takes the pointer from what lies behind, and nothing in it hears of it.</summary>
    public Tween? Entrance { get; set; }

    internal override void Enter(ref DrawState state) => state.Alpha *= Math.Clamp(Alpha, 0, 1);
}
