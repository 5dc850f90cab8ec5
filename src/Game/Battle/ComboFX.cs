namespace Game;

/// <summary>A marble of a combo.</summary>
public sealed class ComboFX : Component
{
    public Sprite? marbleSpr { get; init; }
}
