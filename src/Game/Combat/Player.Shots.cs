namespace Game;

// Aiming and shooting: from the reticle to the weapon.
public sealed partial class Player
{
    /// <summary>What the last attack of a ward does to whoever is hit, beside its damage.</summary>
    private readonly List<Action<Entity>> onHitEffectsForCurrentAttack = [];

    /// <summary>A drag became a shot that may be released, or stopped being one.</summary>
    public event Action<bool>? OnAiming;
    public event Action? OnProjectileLaunched;

    public Reticle? reticle { get; init; }
    public GlobalClickHandler? GlobalClickHandler { get; init; }
    public ExpectedPathLine? ExpectedPathLine { get; init; }

    /// <summary>Where shots start.</summary>
    public SceneObject? LaunchPoint { get; init; }
    public BaseWeaponBehavior? WeaponBehavior { get; private set; }

    public int PlayerShotCount { get; private set; }

    /// <summary>From the preparation of a shot to its release.</summary>
    public bool CanAim { get; private set; }

    /// <summary>The current drag is strong enough to shoot.</summary>
    public bool IsAiming { get; private set; }

    /// <summary>Dragging aims the other way round.</summary>
    public bool IsBackwardControll { get; private set; }
    public bool IsTransparentExpectedPathLine { get; set; }

    /// <summary>How often shots have bounced in this turn.</summary>
    public int TurnBounceCount { get; private set; }

    /// <summary>Nothing of the last shot is left in the air.</summary>
    public bool IsShootingActionFinished => !WeaponBehavior.Exists || WeaponBehavior is { AliveDragProjectiles.Count: 0, AliveCollectTriggers.Count: 0 };

    /// <summary>Puts a weapon in the place of the present one.</summary>
    public void SetWeapon(WeaponSO weaponSO)
    {
        WeaponBehavior?.Object.Destroy();
        var weapon = (WeaponSO)weaponSO.Clone();
        WeaponBehavior = Object.Add(weapon.weaponBehavior!()).Get<BaseWeaponBehavior>()!;
        WeaponBehavior.Initialise(this, weapon, LaunchPoint ?? Object);
        GlobalClickHandler?.Init(this);
        ExpectedPathLine?.Init(weapon.WeaponData!.GetDragProjectileRadius());
        GetEntityDesc();
    }

    /// <summary>Lets the player aim; a disarrayed shot waits for <see cref="StartAutoAiming"/>.</summary>
    public void PrepareForShot(bool isDisarrayed)
    {
        PlayerStateManager?.ResetStateForShot(isDisarrayed);
        WeaponBehavior?.ResetWeapon();
        CanAim = true;
        IsAiming = false;
        ScrollCollector?.Clear();
        GlobalClickHandler?.SetActiveDrag(!isDisarrayed, IsFirstShot(lastPlace: 1));
    }

    public void StartAutoAiming() => GlobalClickHandler?.AutoAiming();

    /// <summary>Ends the aim, whatever state it is in.</summary>
    public void EndOfShoot()
    {
        CanAim = IsAiming = false;
        OnAiming?.Invoke(false);
        GlobalClickHandler?.SetActiveDrag(false, false);
        ExpectedPathLine?.Inactive();
        AllowTooltips(true);
    }

    public void OnStartAiming(float aimThreshold, float powerThreshold)
    {
        Graphics?.SetupAiming(powerThreshold);
        WeaponBehavior?.StartAiming();
    }

    public void OnUpdateAiming(float dragPower)
    {
        if (WeaponBehavior!.IsShootablePower(dragPower))
        {
            if (!IsAiming)
            {
                IsAiming = true;
                OnAiming?.Invoke(true);
                Graphics?.OnStartAiming();
                WeaponBehavior.StartShootableAiming();
                if (CanAim) AllowTooltips(false); // a pupil who only shows how to aim disturbs nobody who reads
            }
            Graphics?.AimAt(LaunchPoint!.Rotation + 180);
            Graphics?.OnUpdateAiming(dragPower);
        }
        else if (IsAiming)
        {
            IsAiming = false;
            OnAiming?.Invoke(false);
            Graphics?.OnIdle();
        }
    }

    /// <summary>Shows the way of the shot, if letting go now would be one.</summary>
    public void DrawExpectedLine(float power)
    {
        var weapon = WeaponBehavior!.WeaponData;
        if (power <= weapon.ShootThreshold) ExpectedPathLine?.Inactive();
        else ExpectedPathLine?.Draw(DragProjectile.CollisionsOf(this, weapon), weapon.IsWeakPower(power) || IsTransparentExpectedPathLine, weapon.GetReach(power));
    }

    public void OnReleaseAiming(float angleZ, float dragPower)
    {
        PlayerShotCount++;
        EndOfShoot();
        Graphics?.OnRelease();
        OnProjectileLaunched?.Invoke();
        WeaponBehavior!.ReleaseAiming(angleZ, dragPower, ExpectedPathLine is { IsTargetingEnemy: true });
    }

    public void OnCanceledAiming()
    {
        IsAiming = false;
        OnAiming?.Invoke(false);
        ExpectedPathLine?.Inactive();
        WeaponBehavior?.ResetWeapon();
        GlobalClickHandler?.SetActiveDrag(true, IsFirstShot(lastPlace: 0));
        Graphics?.OnIdle();
        AllowTooltips(true);
    }

    /// <summary>The pose of a weapon that is about to shoot for a ward.</summary>
    public void OnUpdateAimingForCasting()
    {
        Graphics?.AimAt(0);
        Graphics?.OnStartAiming();
        Graphics?.OnUpdateAiming(1);
    }

    public void SetBackwardControll(bool isOn)
    {
        IsBackwardControll = isOn;
        reticle?.SetBackwardControll(isOn);
    }

    /// <summary>Fires the projectile of a ward's attack.</summary>
    public void DeckShoot(AttackEffect effect, Entity? target, IPassThroughPattern passThroughStrategy)
    {
        PrepareOnHitEffects();
        Fire(effect, target, passThroughStrategy);
    }

    /// <summary>Fires in the way of a ward, but without one: whatever waits for the attack of the next ward goes on waiting.</summary>
    public void ShootOfItself(AttackEffect effect, Entity target)
    {
        onHitEffectsForCurrentAttack.Clear();
        Fire(effect, target, new NoPassThrough());
    }

    public void AddTotalBounceCount(int count)
    {
        TurnBounceCount += count;
        Log.Info($"현재 튕김 횟수 : {TurnBounceCount}");
    }

    private void Fire(AttackEffect effect, Entity? target, IPassThroughPattern passThroughStrategy) =>
        Start(WeaponBehavior!.DeckShoot(new() { Owner = this, Target = target, AttackEffect = effect, PassThroughStrategy = passThroughStrategy }));

    private void ListenToReticle()
    {
        if (!reticle.Exists) return;
        reticle.onStartedReticle += OnStartAiming;
        reticle.onSelectedReticle += OnUpdateAiming;
        reticle.onSelectedReticle += DrawExpectedLine;
        reticle.onDeselectedReticle += OnReleaseAiming;
        reticle.onCanceledReticle += OnCanceledAiming;
    }

    /// <summary>The statuses say what the coming attack shall do to its targets, and pay for it now.</summary>
    private void PrepareOnHitEffects()
    {
        onHitEffectsForCurrentAttack.Clear();
        StatusMgr.ProcessAttackPreparation(this, currentScrollSO, onHitEffectsForCurrentAttack);
        if (StatusMgr.HasBuffType(eBuffType.PoisonOnNextAttack))
        {
            var poison = RelicMgr.ModifyDebuffValue(eDebuffType.Poison, PlayerStateManager!.PoisonOnAttackValue);
            onHitEffectsForCurrentAttack.Add(target => target.ApplyPoisonDamage(poison));
            StatusMgr.OnEffectActive(eBuffType.PoisonOnNextAttack);
        }
        if (StatusMgr.HasBuffType(eBuffType.GuaranteedCritical)) StatusMgr.OnEffectActive(eBuffType.GuaranteedCritical);
    }

    /// <summary>Nobody has shot yet in this run, which has come no further than this place of the map. The lesson is before the first one.</summary>
    private bool IsFirstShot(int lastPlace) =>
        PlayerTurnCount == 1 && PlayerShotCount == 0 && GameDataManager.instance.Saves.Run is { currentFloor: 0 } run && run.currentNodeIndex <= lastPlace;

    private static void AllowTooltips(bool allow) => GameDataManager.instance.DescManager.SetHideDescription(!allow);
}
