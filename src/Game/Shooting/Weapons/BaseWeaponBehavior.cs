namespace Game;

/// <summary>The weapon in the player's hands: shoots what is aimed and what wards ask for, and knows when a shot is over.</summary>
public abstract class BaseWeaponBehavior : Component
{
    /// <summary>How long the pupil draws the weapon for a ward. The player has aimed already, and sees this many times in a turn.</summary>
    private const float defaultCastingTime = 0.1f;

    /// <summary>The speed of the projectiles of wards: across the stage in a sixth of a second.</summary>
    private const float defaultSpeed = 60;

    private SceneObject launchPoint = null!;

    /// <summary>Which of the weapon's projectiles is loaded.</summary>
    protected int select { get; set; }
    protected EffectSet? defaultDragEffectSet { get; private set; }
    protected EffectSet? defaultDeckEffectSet { get; private set; }

    public Player Owner { get; private set; } = null!;
    public WeaponSO WeaponSO { get; private set; } = null!;
    public BaseWeaponData WeaponData { get; private set; } = null!;

    /// <summary>The shot is over when this list and the next are empty.</summary>
    public List<DragProjectile> AliveDragProjectiles { get; } = [];
    public List<CollectTrigger> AliveCollectTriggers { get; } = [];

    public int MaxCollisions => WeaponData.MaxCollisions;

    private float LaunchFxOffset => Owner.Graphics?.LaunchFxOffsetX ?? 1;

    public void Initialise(Player player, WeaponSO weaponSO, SceneObject launchPoint)
    {
        Owner = player;
        WeaponSO = weaponSO;
        WeaponData = weaponSO.WeaponData!;
        this.launchPoint = launchPoint;
        SetDefaultEffectSet(0);
    }

    public void SetDefaultEffectSet(int select)
    {
        this.select = select;
        defaultDragEffectSet = WeaponData.GetDefaultDragEffectSet(select);
        defaultDeckEffectSet = WeaponData.GetDefaultDeckEffectSet(select);
    }

    public bool IsShootablePower(float power) => WeaponData.IsShootablePower(power);
    public bool IsWeakPower(float power) => WeaponData.IsWeakPower(power);

    /// <summary>Makes the weapon ready for the next aim.</summary>
    public abstract void ResetWeapon();

    public virtual void StartAiming() { }

    /// <summary>The aim has become strong enough for a shot.</summary>
    public virtual void StartShootableAiming() => defaultDragEffectSet?.TryPlaySound(eEffectPhase.Cast);

    /// <summary>Shoots. A shot at an enemy can be stopped by bodies, any other flies past them.</summary>
    public virtual void ReleaseAiming(float angleZ, float power, bool targetingEnemy)
    {
        DragShoot(angleZ, power, targetingEnemy);
        defaultDragEffectSet?.TryPlaySound(eEffectPhase.Launch);
    }

    /// <summary>The player's turn is over.</summary>
    public virtual void TurnOffWeapon() { }

    /// <summary>Shoots for a ward.</summary>
    public Steps DeckShoot(DeckProjectileConfig config)
    {
        config.CustomEffectSet = config.AttackEffect.Strike;
        config.DefaultEffectSet = defaultDeckEffectSet;

        Owner.OnUpdateAimingForCasting();
        var wait = defaultCastingTime;
        Util.SpawnEffect(defaultDeckEffectSet, config.CustomEffectSet, eEffectPhase.Cast, launchPoint.Position, ref wait);
        Util.PlayEffectSound(defaultDeckEffectSet, config.CustomEffectSet, eEffectPhase.Cast);
        yield return Wait.Seconds(wait);

        wait = defaultCastingTime;
        Util.SpawnEffect(defaultDragEffectSet, config.CustomEffectSet, eEffectPhase.Launch, launchPoint.Position + new Vector2(LaunchFxOffset, 0), ref wait);
        if (Launch<DeckProjectile>(0, defaultDeckEffectSet, config.CustomEffectSet) is not { } projectile)
        {
            config.AttackEffect.EndShot(hasHit: false);
            yield break;
        }
        Owner.ReleaseAnim();
        Util.PlayEffectSound(defaultDeckEffectSet, config.CustomEffectSet, eEffectPhase.Launch);
        projectile.Initialise(config);
        projectile.Shoot(defaultSpeed);
    }

    public void RegisterCollectTrigger(CollectTrigger trigger)
    {
        if (!AliveCollectTriggers.Contains(trigger)) AliveCollectTriggers.Add(trigger);
    }

    public void UnregisterCollectTrigger(CollectTrigger trigger) => AliveCollectTriggers.Remove(trigger);

    private void DragShoot(float angleZ, float dragPower, bool targetingEnemy)
    {
        AliveDragProjectiles.Clear();
        AliveCollectTriggers.Clear();
        var wait = 0.3f;
        Util.SpawnEffect(defaultDragEffectSet, null, eEffectPhase.Launch, launchPoint.Position + Angle.Direction(angleZ) * LaunchFxOffset, ref wait);
        if (Launch<DragProjectile>(angleZ, defaultDragEffectSet, null) is not { } projectile) return;
        projectile.SetColliderExcludeLayer(Layers.Character, !targetingEnemy);
        projectile.OnProjectileCreated = AliveDragProjectiles.Add;
        projectile.OnProjectileDestroyed = gone => AliveDragProjectiles.Remove((DragProjectile)gone);
        projectile.EffectSet = defaultDragEffectSet;
        projectile.Initialise(Owner, dragPower, WeaponData);
        projectile.Shoot(WeaponData.GetSpeed(dragPower));
    }

    private T? Launch<T>(float angleZ, EffectSet? defaultSet, EffectSet? customSet) where T : BaseProjectile
    {
        if ((customSet?.TryGet(eEffectPhase.Projectile) ?? defaultSet?.TryGet(eEffectPhase.Projectile))?.prefab is not { } template)
        {
            Log.Warning("Projectile prefab not found in CustomEffectSet.");
            return null;
        }
        var launched = Scenes.Add(template(), launchPoint.Position, angleZ);
        if (launched.Get<T>() is { } projectile) return projectile;
        Log.Error("Instantiated object is missing BaseProjectile component.");
        launched.Destroy();
        return null;
    }
}
