namespace Game;

/// <summary>The circle of a <see cref="CircleExplosion"/> while it grows.</summary>
public sealed class Explosion : Component
{
    public Action<Explosion>? OnDestroyed { get; set; }

    /// <summary>Seconds until the circle has its full size.</summary>
    public float scaleTime { get; init; } = 0.25f;
    public required CircleCollider circleCollider { get; init; }

    /// <summary>The picture that grows with the circle.</summary>
    public required SceneObject explosionFX { get; init; }

    /// <summary>Holds what stays when the circle has gone.</summary>
    public SceneObject? detach { get; init; }
    public float destroyDelay { get; init; }
    public bool hasCollectTrigger { get; init; } = true;
    public CollectTrigger? collectTrigger { get; init; }

    public void Init() => throw new NotImplementedException();
    public void Explode(float radius, DragProjSnapshot snapshot, int damage) => throw new NotImplementedException();
}
