namespace Game;

/// <summary>The numbers of a weapon.</summary>
public abstract class BaseWeaponData
{
    /// <summary>What an aimed shot does to the enemy it hits.</summary>
    public int damage { get; init; }

    /// <summary>The contact with which a shot ends.</summary>
    public int maxCollisions { get; init; }
    public int bonusCollisions { get; private set; }

    /// <summary>The least power of a shot.</summary>
    public float shootThreshold { get; init; }

    /// <summary>A shot of less power is weak.</summary>
    public float weakShootThreshold { get; init; }

    /// <summary>Speeds at no and at full power.</summary>
    public float minSpeed { get; init; }
    public float maxSpeed { get; init; }

    public required WeaponEffectSet defaultDragEffectSet { get; init; }
    public required WeaponEffectSet defaultDeckEffectSet { get; init; }

    public int Damage => damage;
    public float ShootThreshold => shootThreshold;

    /// <summary>The bounces of a shot on this run's watch, with all that was added.</summary>
    public int MaxCollisions => GameDataManager.instance.Run.Watch.ProjectileCollision(maxCollisions) + bonusCollisions;

    public bool IsShootablePower(float power) => power >= shootThreshold;
    public bool IsWeakPower(float power) => power < weakShootThreshold;

    /// <summary>How far a shot flies before it is gone by itself.</summary>
    public virtual float GetReach(float power) => float.PositiveInfinity;

    public float GetSpeed(float power) => float.Lerp(minSpeed, maxSpeed, Math.Clamp(power, 0, 1));

    public EffectSet? GetDefaultDragEffectSet(int select) => defaultDragEffectSet.GetEffectSet(select);
    public EffectSet? GetDefaultDeckEffectSet(int select) => defaultDeckEffectSet.GetEffectSet(select);

    /// <summary>The radius of the solid body of what the weapon shoots.</summary>
    public float GetDragProjectileRadius() =>
        GetDefaultDragEffectSet(0)?.TryGet(eEffectPhase.Projectile)?.prefab?.Invoke().Get<DragProjectile>()?.CollisionCol?.Radius ?? 0;

    public void SetBonusCollisions(int amount) => bonusCollisions = amount;
}
