namespace Game;

/// <summary>The vine around a ward, which makes the ward solid in its own shape.</summary>
public sealed class LineDebuffObject : Component
{
    public required BoxCollider _box { get; init; }
    public required CircleCollider _circle { get; init; }

    /// <summary>Takes the shape of the covered ward.</summary>
    public void SetCollider(Collider? collider)
    {
        if (!collider.Exists) return;
        if (collider is BoxCollider box) _box.Size = box.Size;
        if (collider is CircleCollider circle) _circle.Radius = circle.Radius;
        _box.Enabled = collider is BoxCollider;
        _circle.Enabled = collider is CircleCollider;
    }

    /// <summary>A shot reaches out for a ward before it strikes: it must still find the vine hard, and bounce.</summary>
    public void OnDisableCollider()
    {
        if (IsRunning) Start(Soften());

        Steps Soften()
        {
            yield return Wait.PhysicsStep;
            _box.Enabled = _circle.Enabled = false;
        }
    }
}
