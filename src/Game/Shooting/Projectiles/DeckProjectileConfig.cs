namespace Game;

/// <summary>What the projectile of a ward's attack is to do.</summary>
public sealed record DeckProjectileConfig
{
    public required Entity Owner { get; init; }
    public Entity? Target { get; init; }
    public required AttackEffect AttackEffect { get; init; }
    public required IPassThroughPattern PassThroughStrategy { get; init; }

    /// <summary>The weapon's own pictures and sounds for such attacks.</summary>
    public EffectSet? DefaultEffectSet { get; set; }

    /// <summary>The attack's pictures and sounds; they come first.</summary>
    public EffectSet? CustomEffectSet { get; set; }
}
