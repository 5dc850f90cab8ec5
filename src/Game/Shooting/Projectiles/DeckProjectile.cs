namespace Game;

/// <summary>The projectile of a ward's attack: flies past everyone else to its target.</summary>
public sealed class DeckProjectile : BaseProjectile
{
    /// <summary>Shown where a further hit of the same attack lands.</summary>
    public Template? extraAttackFXPrefab { get; init; }

    public AttackEffect AttackEffect { get; private set; } = null!;
    public DeckProjectileConfig Config { get; private set; } = null!;

    public void Initialise(DeckProjectileConfig config) => throw new NotImplementedException();

    public override void SetMoveType() => throw new NotImplementedException();
}
