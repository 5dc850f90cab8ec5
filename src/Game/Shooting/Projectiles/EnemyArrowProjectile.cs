namespace Game;

/// <summary>The arrow of an enemy that shoots back: it bounces like a pupil's, but flies past other enemies, and nothing gives it more bounces.</summary>
public sealed class EnemyArrowProjectile : DragProjectile
{
    public override void OnEnemyHitted(Collider collider) { }
    public override void AddMaxCollisionCount(int add) { }
}
