/*
 * Fires one child projectile for each listed angle, through the shared Shoot.
 */
namespace Game;

/// <summary>Small shots in four straight lines.</summary>
public sealed class CrossExplosion : ExplosionFactory
{
    public required Template projectile { get; init; }
    public float speed { get; init; } = 10;
    public float[] angles { get; init; } = [0, 90, 180, 270];

    public override void Explode(DragProjSnapshot snapshot, Vector2 position, float rotation, Action<SceneObject>? onCreated)
    {
        base.Explode(snapshot, position, rotation, onCreated);
        // The angles are relative to the explosion: a rotation of 45 sends shots at 45, 135, 225
        // and 315.
        foreach (var angle in angles) Shoot(projectile, speed, snapshot, position, rotation + angle, onCreated);
    }
}
