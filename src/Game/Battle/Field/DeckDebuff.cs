namespace Game;

/// <summary>What is seen of something that an enemy has laid on a ward.</summary>
public sealed class DeckDebuff : Component
{
    private bool isLeaving;

    public required Animator animator { get; init; }

    /// <summary>Lets the overlay appear, also while it is still on its way out.</summary>
    public void Lay()
    {
        if (isLeaving) Object.Active = false;
        Object.Active = true;
    }

    public void OffDebuff()
    {
        isLeaving = true;
        animator.SetTrigger("Dissolve");
    }

    protected override void OnCreate() => animator.On("OnEndDissolveAnim", () => Object.Active = false);

    protected override void OnEnable()
    {
        isLeaving = false;
        Object.LocalScale = Vector2.Zero;
        Object.ScaleTo(1, 0.3f);
    }
}
