namespace Game;

/// <summary>Small shots in a fan.</summary>
public sealed class SpreadExplosion : ExplosionFactory
{
    public required Template projectile { get; init; }
    public float speed { get; init; } = 10;
    public int projectileCount { get; init; } = 3;
    public float spreadAngle { get; init; } = 30;
}
