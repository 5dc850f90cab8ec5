namespace Game;

/// <summary>Something that flies: it bounces until its budget is spent, and its kind says what a hit means.</summary>
public abstract class BaseProjectile : Component
{
    private const float destroyChildTime = 2, destroyExplosionTime = 4;

    private const float LongestFlight = 20, LongestRest = 1;

    /// <summary>How long at most a shot is seen that has met nobody, and how long its trail needs to fade behind it.</summary>
    private const float LongestPast = 1.2f, FadeTime = 0.3f;

    /// <summary>Whatever leaves this has passed the outer walls of the widest screen.</summary>
    private static readonly Bounds reach = Bounds.Around(new(0, 0.4f), new(44, 16));

    private Vector2 lastPlace;
    private float age, rest;
    private bool hasEnded, hasMissed;

    protected IProjectileMovement? movement;
    protected bool shouldDestory;

    public Action<BaseProjectile>? OnProjectileDestroyed { get; set; }

    /// <summary>Holds what stays for a while when the projectile has gone, such as its trail.</summary>
    public SceneObject? detachChildParent { get; init; }

    public Template? reflectionPrefab { get; init; }
    public bool isPlayReflectSound { get; init; } = true;
    public Template? explosionPrefab { get; init; }

    /// <summary>Who shot it.</summary>
    public Entity? Owner { get; set; }

    /// <summary>How many bounces and hits end it.</summary>
    public int MaxCollisions { get; set; }
    public int CurrentCollisionCount { get; set; }
    public eFogEntryState FogEntryState { get; set; }

    /// <summary>The projectile is spent, or something has stopped it; it reacts to nothing more.</summary>
    public virtual bool ShouldDestroy => CurrentCollisionCount >= MaxCollisions || shouldDestory;

    /// <summary>Gives the projectile its way of moving.</summary>
    public abstract void SetMoveType();

    public virtual void Shoot(float speed) => movement?.Move(speed);

    /// <summary>Flies on in the direction in which the object now looks.</summary>
    public void Turn() => movement?.Turn();

    public virtual void OnEnemyHitted(Collider collider) { }
    public virtual void OnReflectionHitted(Contact collision) { }

    public virtual void OnBlockHitted(Contact collision)
    {
        CreateReflectionFx(collision);
        shouldDestory = true;
    }

    /// <summary>Ends the projectile.</summary>
    public virtual void OnShouldDestroy()
    {
        if (hasEnded) return;
        hasEnded = shouldDestory = true;
        OnProjectileDestroyed?.Invoke(this);
        if (hasMissed)
        {
            FlyPast();
            return;
        }
        Object.Get<Body>()?.Enabled = false; // it takes nothing more, however long this frame is
        Util.LeaveBehind(detachChildParent, destroyChildTime);
        Object.Destroy();
    }

    public virtual void AddMaxCollisionCount(int add) => MaxCollisions += add;

    public virtual void DecreaseMaxCollisionCount(int amount)
    {
        var isSpent = ShouldDestroy; // then whatever has spent it sees to its end
        MaxCollisions -= amount;
        if (!isSpent && ShouldDestroy) OnShouldDestroy();
    }

    public void DestroyAfterFrame()
    {
        if (!shouldDestory) Start(End());

        Steps End()
        {
            yield return Wait.Frame;
            OnShouldDestroy();
        }
    }

    /// <summary>Shows an effect from the pool; without a time of its own it stays as long as a hit does.</summary>
    public void CreateFX(Template? fx, Vector2 position, float overrideDestroyTime = 0)
    {
        if (fx is not null) Pools.Show(fx, position, overrideDestroyTime > 0 ? overrideDestroyTime : destroyExplosionTime);
    }

    /// <summary>Shows a hit a little inside of what was hit: bodies are slimmer than their colliders. A shot that was dodged has none, and flies on.</summary>
    protected void CreateHitFx(Collider hit, Entity target)
    {
        hasMissed = target.HasDodged;
        if (!hasMissed) CreateFX(explosionPrefab, Vector2.Lerp(hit.ClosestPoint(Object.Position), hit.Bounds.Center, 0.5f));
    }

    public void CreateReflectionFx(Contact collision)
    {
        CreateFX(reflectionPrefab, collision.Point, 2);
        if (isPlayReflectSound) AudioController.PlaySound(AudioController.Sounds.reflection, 1.5f);
    }

    /// <summary>The projectile has left the stage, lies still, or flies for ever.</summary>
    protected virtual void OnLost() => OnShouldDestroy();

    protected override void OnTriggerEnter(Collider other)
    {
        if (ShouldDestroy || other.Object.Tag != Tags.Enemy) return;
        OnEnemyHitted(other);
        if (ShouldDestroy) OnShouldDestroy();
    }

    protected override void OnSolidEnter(Contact contact)
    {
        if (ShouldDestroy) return;
        if (contact.Other.Object.Layer == Layers.Block) OnBlockHitted(contact);
        else if (contact.Other.Object.Layer is Layers.Reflective or Layers.ReflectiveFog or Layers.ReflectiveWall or Layers.Vine)
        {
            contact.Other.Object.GetInParents<SpawnableItem>()?.HitAction(this, contact.Point); // some wards end the shot that takes them
            if (!ShouldDestroy) OnReflectionHitted(contact);
        }
        if (ShouldDestroy) OnShouldDestroy();
    }

    protected override void OnPhysicsStep()
    {
        age += Time.PhysicsStep;
        rest = Vector2.DistanceSquared(Object.Position, lastPlace) < 1e-6f ? rest + Time.PhysicsStep : 0;
        lastPlace = Object.Position;
        if (age > LongestFlight || rest > LongestRest || !reach.Contains(lastPlace)) OnLost();
    }

    /// <summary>The shot is only a picture now, which nothing touches or steers, until it has left the screen.</summary>
    private void FlyPast()
    {
        foreach (var part in Object.GetAllInChildren<Component>())
            if (part is Collider || part.Object == Object && part is not Body) part.Enabled = false;
        var body = Object.Get<Body>()!;
        var speed = body.Velocity.Length();
        body.Velocity = speed * Object.Right; // whoever has dodged it is solid, and has thrown it back
        Object.Destroy(Math.Min(LongestPast, (Screen.Visible.Max.X - Object.Position.X) / speed + FadeTime));
    }
}

/// <summary>Where a projectile is relative to the fog with the wards.</summary>
public enum eFogEntryState { Outside, Stay, Inside }
