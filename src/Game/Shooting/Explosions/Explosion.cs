namespace Game;

/// <summary>The circle of a <see cref="CircleExplosion"/> while it grows.</summary>
public sealed class Explosion : Component
{
    private Entity? owner;
    private float radius, age;
    private int damage;

    public Action<Explosion>? OnDestroyed { get; set; }

    /// <summary>Seconds until the circle has its full size.</summary>
    public float scaleTime { get; init; } = 0.25f;

    /// <summary>Seconds until the circle goes; never before it has its full size.</summary>
    public float destroyDelay { get; init; }
    public required CircleCollider circleCollider { get; init; }

    /// <summary>The picture that grows with the circle; at scale 1 its radius is one unit.</summary>
    public required SceneObject explosionFX { get; init; }
    public CollectTrigger? collectTrigger { get; init; }
    public AudioClip? sound { get; init; }

    /// <summary>Holds what flies apart; it stays when the circle has gone.</summary>
    public SceneObject? detach { get; init; }
    public float destroyChildTime { get; init; } = 2;

    public void Explode(float radius, DragProjSnapshot snapshot, int damage)
    {
        owner = snapshot.Owner;
        (this.radius, this.damage) = (radius, damage);
        collectTrigger?.Setup(snapshot);
        if (sound is not null) AudioController.PlaySound(sound);
        explosionFX.LocalScale = Vector2.Zero;
        circleCollider.Radius = 0;
        explosionFX.ScaleTo(radius, scaleTime);
        Util.LeaveBehind(detach, destroyChildTime);
        After(Math.Max(destroyDelay, scaleTime), End);
    }

    /// <summary>It takes the same things at every game speed.</summary>
    protected override void OnPhysicsStep()
    {
        age += Time.PhysicsStep;
        circleCollider.Radius = radius * Ease.OutQuad.At(Math.Min(age / scaleTime, 1));
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (damage <= 0 || !owner.Exists || other.Object.Tag != Tags.Enemy) return;
        if (other.Object.Get<Entity>() is not { IsDead: false } target || target is LampLightEnemy) return;
        owner.Attack(target, damage, BlowKind.Direct);
    }

    private void End()
    {
        OnDestroyed?.Invoke(this);
        Object.Destroy();
    }
}
