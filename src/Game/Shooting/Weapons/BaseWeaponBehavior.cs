namespace Game;

/// <summary>The weapon in the player's hands: shoots what is aimed and what wards ask for, and knows when a shot is over.</summary>
public abstract class BaseWeaponBehavior : Component
{
    /// <summary>Which of the weapon's projectiles is loaded.</summary>
    protected int select;

    /// <summary>The speed of the projectiles of wards.</summary>
    public float defaultSpeed { get; init; } = 20;
    public float defaultCastingTime { get; init; } = 0.3f;

    protected EffectSet? defaultDragEffectSet, defaultDeckEffectSet;
    protected SceneObject launchPoint = null!;
    protected CharacterGraphics graphics = null!;

    public Player Owner { get; private set; } = null!;
    public WeaponSO WeaponSO { get; private set; } = null!;
    public BaseWeaponData WeaponData { get; private set; } = null!;

    /// <summary>The shot is over when this list and the next are empty.</summary>
    public List<DragProjectile> AliveDragProjectiles { get; } = [];
    public List<CollectTrigger> AliveCollectTriggers { get; } = [];

    public int MaxCollisions => WeaponData.MaxCollisions;

    public void Initialise(Player player, WeaponSO weaponSO, SceneObject launchPoint) => throw new NotImplementedException();

    public void SetDefaultEffectSet(int select) => throw new NotImplementedException();

    public bool IsShootablePower(float power) => WeaponData.IsShootablePower(power);
    public bool IsWeakPower(float power) => WeaponData.IsWeakPower(power);

    /// <summary>Makes the weapon ready for the next aim.</summary>
    public abstract void ResetWeapon();

    public virtual void StartAiming() { }

    /// <summary>The aim has become strong enough for a shot.</summary>
    public virtual void StartShootableAiming() => throw new NotImplementedException();

    public virtual void ReleaseAiming(float angleZ, float power, bool targetingEnemy) => throw new NotImplementedException();

    /// <summary>The player's turn is over.</summary>
    public virtual void TurnOffWeapon() { }

    /// <summary>Shoots for a ward.</summary>
    public Steps DeckShoot(DeckProjectileConfig config) => throw new NotImplementedException();

    public void RegisterCollectTrigger(CollectTrigger? trigger) => throw new NotImplementedException();
    public void UnregisterCollectTrigger(CollectTrigger trigger) => AliveCollectTriggers.Remove(trigger);
}
