namespace Game;

/// <summary>Something that a foe has laid on a ward: a picture, and in derived classes what it does there.</summary>
public class DeckDebuff : Component
{
    /// <summary>In this time it covers its ward.</summary>
    protected const float GrowTime = 0.3f;

    private Animator animator = null!;

    /// <summary>What the ward says of itself while this lies on it; none for the truth.</summary>
    public virtual Description? Mask => null;

    protected Scroll Ward { get; private set; } = null!;
    protected bool IsLeaving { get; private set; }

    /// <summary>Lets the overlay appear, also while it is still on its way out.</summary>
    public void Lay()
    {
        if (IsLeaving) Object.Active = false;
        Object.Active = true;
    }

    public void OffDebuff()
    {
        Leave();
        animator.SetTrigger("Dissolve");
    }

    /// <summary>The overlay has come to its ward. To lay it again while it is there only renews it.</summary>
    protected virtual void OnLay() { }

    /// <summary>The overlay begins to go: it was taken off, its time is over, or its ward goes.</summary>
    protected virtual void OnLeave() { }

    protected sealed override void OnCreate()
    {
        (Ward, animator) = (Object.GetInParents<Scroll>()!, Object.Get<Animator>()!);
        animator.On("OnEndDissolveAnim", () => Object.Active = false);
    }

    protected sealed override void OnEnable()
    {
        IsLeaving = false;
        Object.LocalScale = Vector2.Zero;
        Object.ScaleTo(1, GrowTime);
        OnLay();
    }

    protected sealed override void OnDisable() => Leave();

    private void Leave()
    {
        if (IsLeaving) return;
        IsLeaving = true;
        OnLeave();
    }
}
