namespace Game;

/// <summary>Makes a control grow under the pointer.</summary>
public sealed class UIButtonAnimation : Component
{
    public float focusScale { get; init; } = 1.12f;
    public float duration { get; init; } = 0.25f;
    public Ease ease { get; init; } = Ease.OutBack;
}
