namespace Game;

/// <summary>A shot out of a ward that was hit; it flies to another ward, takes it and is gone.</summary>
public sealed class SplitProjectile : DragProjectile
{
    public void InitAndShoot(DragProjSnapshot hitProjSnapshot, float shootSpeed)
    {
        Clone(hitProjSnapshot, maxCollision: 1, curCollision: 0);
        Shoot(shootSpeed);
    }
}
