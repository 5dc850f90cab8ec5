namespace Game;

/// <summary>Something that flies: it bounces until its budget is spent, and its kind says what a hit means.</summary>
public abstract class BaseProjectile : Component
{
    public Action<BaseProjectile>? OnProjectileDestroyed { get; set; }

    /// <summary>Holds what stays for a while when the projectile has gone, such as its trail.</summary>
    public SceneObject? detachChildParent { get; init; }
    public float destroyChildTime { get; init; } = 2;

    public Template? reflectionPrefab { get; init; }
    public bool isPlayReflectSound { get; init; } = true;
    public Template? explosionPrefab { get; init; }
    public float destroyExplosionTime { get; init; } = 4;

    protected IProjectileMovement? movement;
    protected bool shouldDestory;

    /// <summary>Who shot it.</summary>
    public Entity? Owner { get; set; }

    /// <summary>How many bounces and hits end it.</summary>
    public int MaxCollisions { get; set; }
    public int CurrentCollisionCount { get; set; }
    public eFogEntryState FogEntryState { get; set; }

    public virtual bool ShouldDestroy => CurrentCollisionCount >= MaxCollisions || shouldDestory;

    /// <summary>Gives the projectile its way of moving.</summary>
    public abstract void SetMoveType();

    public virtual void Shoot(float speed) => movement?.Move(speed);

    /// <summary>Flies on in the direction in which the object now looks.</summary>
    public void Turn() => movement?.Turn();

    public virtual void OnEnemyHitted(Collider collider) { }
    public virtual void OnReflectionHitted(Contact collision) { }
    public virtual void OnBlockHitted(Contact collision) => throw new NotImplementedException();

    /// <summary>Ends the projectile.</summary>
    public virtual void OnShouldDestroy() => throw new NotImplementedException();

    public virtual void AddMaxCollisionCount(int add) => MaxCollisions += add;
    public virtual void DecreaseMaxCollisionCount(int amount) => throw new NotImplementedException();

    public void DestroyAfterFrame() => throw new NotImplementedException();

    /// <summary>Shows an effect from the pool; without a time of its own it stays as long as a hit does.</summary>
    public void CreateFX(Template? fx, Vector2 position, float overrideDestroyTime = 0) => throw new NotImplementedException();

    public void CreateReflectionFx(Contact collision) => throw new NotImplementedException();
}

/// <summary>Where a projectile is relative to the fog with the wards.</summary>
public enum eFogEntryState { Outside, Stay, Inside }
