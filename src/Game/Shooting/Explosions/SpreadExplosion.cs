/*
 * Spreads child projectiles evenly over spreadAngle, centred on the explosion's rotation.
 */
namespace Game;

/// <summary>Small shots in a fan.</summary>
public sealed class SpreadExplosion : ExplosionFactory
{
    public required Template projectile { get; init; }
    public float speed { get; init; } = 10;
    public int projectileCount { get; init; } = 3;
    public float spreadAngle { get; init; } = 30;

    public override void Explode(DragProjSnapshot snapshot, Vector2 position, float rotation, Action<SceneObject>? onCreated)
    {
        base.Explode(snapshot, position, rotation, onCreated);
        // A single shot would divide 0 by 0 below; a count of 0 or less also fires one, straight
        // ahead.
        if (projectileCount < 2)
        {
            Shoot(projectile, speed, snapshot, position, rotation, onCreated);
            return;
        }
        for (var i = 0; i < projectileCount; i++)
        {
            // With 3 shots over 30 degrees the turns are -15, 0 and 15.
            var turn = spreadAngle * (i / (projectileCount - 1f) - 0.5f);
            Shoot(projectile, speed, snapshot, position, rotation + turn, onCreated);
        }
    }
}
