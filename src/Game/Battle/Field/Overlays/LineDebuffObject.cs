namespace Game;

/// <summary>The vine around a ward, which makes the ward solid in its own shape.</summary>
public sealed class LineDebuffObject : Component
{
    public required BoxCollider _box { get; init; }
    public required CircleCollider _circle { get; init; }

    /// <summary>The vines at the other ends of its roots.</summary>
    public List<LineDebuffObject> Partners { get; } = [];

    /// <summary>Takes the shape of the covered ward.</summary>
    public void SetCollider(Collider? collider)
    {
        if (!collider.Exists) return;
        if (collider is BoxCollider box) _box.Size = box.Size;
        if (collider is CircleCollider circle) _circle.Radius = circle.Radius;
        _box.Enabled = collider is BoxCollider;
        _circle.Enabled = collider is CircleCollider;
    }

    public void OnDisableCollider() => _box.Enabled = _circle.Enabled = false;

    /// <summary>Whether a shot that has struck these finds the ward free, because none of its roots is left.</summary>
    public bool IsFreedBy(List<Collider> struck)
    {
        foreach (var partner in Partners)
            if (!struck.Contains(partner._box) && !struck.Contains(partner._circle)) return false;
        return Partners.Count > 0;
    }
}
