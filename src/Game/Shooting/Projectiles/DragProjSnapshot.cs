namespace Game;

/// <summary>A shot at one moment. What it collects, bursts or splits later counts for this shot.</summary>
public sealed record DragProjSnapshot
{
    /// <summary>The projectile itself; it may have gone.</summary>
    public DragProjectile? DragProjectile { get; init; }
    public Entity? Owner { get; init; }
    public required BaseWeaponData WeaponData { get; init; }
    public EffectSet? EffectSet { get; init; }
    public int MaxCollisions { get; init; }
    public int CurrentCollisionCount { get; init; }
    public eFogEntryState FogEntryState { get; set; }
    public float DragPower { get; init; }
}
