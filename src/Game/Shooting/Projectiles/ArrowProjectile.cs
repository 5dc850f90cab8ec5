namespace Game;

/// <summary>The bow's arrow: flashes at every bounce; a weak one falls in an arc.</summary>
public sealed class ArrowProjectile : DragProjectile
{
    public required Sprite arrowSpriteRenderer { get; init; }

    public override void SetMoveType()
    {
        if (WeaponData.IsWeakPower(DragPower)) movement = Object.Add(new MoveVelocity());
        else base.SetMoveType();
    }

    public override void OnReflectionHitted(Contact collision)
    {
        Flash(arrowSpriteRenderer, 0.9f, new(0, 0.8f), 10);
        base.OnReflectionHitted(collision);
    }
}
