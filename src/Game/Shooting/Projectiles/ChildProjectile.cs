namespace Game;

/// <summary>A small shot out of an explosion; it ends at its first wall.</summary>
public sealed class ChildProjectile : DragProjectile
{
    /// <summary>How far ahead of the explosion it starts.</summary>
    public float offset { get; init; } = 0.1f;

    public void InitAndShoot(DragProjSnapshot snapshot, float shootSpeed) => throw new NotImplementedException();

    public override void AddMaxCollisionCount(int add) { }
}
