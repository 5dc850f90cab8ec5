namespace Game;

/// <summary>A hand that shows how to aim.</summary>
public sealed class DragAnimation : Component
{
    public required Sprite spriteRenderer { get; init; }

    /// <summary>Shows the gesture of this name.</summary>
    public void SetTrigger(string triggerName) => throw new NotImplementedException();
    public void Hide() => Object.Active = false;
}
