namespace Game;

/// <summary>The vine around a ward, which makes the ward solid in its own shape.</summary>
public sealed class LineDebuffObject : Component
{
    public required BoxCollider _box { get; init; }
    public required CircleCollider _circle { get; init; }
    public SceneObject? _debuffParticle { get; init; }

    /// <summary>Takes the shape of the covered ward.</summary>
    public void SetCollider(Collider? collider) => throw new NotImplementedException();
    public void OnDisableCollider() => throw new NotImplementedException();
}
