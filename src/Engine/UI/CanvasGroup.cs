namespace Engine;

/// <summary>Fades a tree of rectangles, and says whether it takes part in the game.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool IsInteractable { get; set; } = true;
    public bool CatchesPointer { get; set; } = true;
}
