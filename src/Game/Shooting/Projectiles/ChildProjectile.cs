namespace Game;

/// <summary>A small shot out of an explosion; it ends at its first wall.</summary>
public sealed class ChildProjectile : DragProjectile
{
    /// <summary>How far ahead of the explosion it starts.</summary>
    private const float offset = 0.1f;

    public void InitAndShoot(DragProjSnapshot snapshot, float shootSpeed)
    {
        Object.Position += Object.Right * offset;
        Clone(snapshot, maxCollision: 1, curCollision: 0);
        Shoot(shootSpeed);
    }

    public override void AddMaxCollisionCount(int add) { }
}
