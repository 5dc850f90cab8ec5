namespace Game;

/// <summary>The projectile of an aimed shot: bounces, takes wards along, and ends on the first enemy it hurts.</summary>
public abstract class DragProjectile : BaseProjectile
{
    /// <summary>Bounces of a single shot that are a feat.</summary>
    private const int ManyBounces = 10;

    private readonly Queue<Collider> loosened = [];
    private Tween? flashTween, shakeTween;

    public Action<DragProjectile>? OnProjectileCreated { get; set; }

    public required Collider collisionCol { get; init; }
    public CollectTrigger? collectTrigger { get; init; }

    public CircleCollider? CollisionCol => collisionCol as CircleCollider;
    public EffectSet? EffectSet { get; set; }
    public BaseWeaponData WeaponData { get; private set; } = null!;

    /// <summary>How strongly the shot was drawn, 0 to 1.</summary>
    public float DragPower { get; private set; }

    /// <summary>The projectile only drops now.</summary>
    public virtual bool IsFalling { get; set; }

    /// <summary>The shot flies as its line has shown. What comes out of it is on no line, nor is what falls: these pass through vines.</summary>
    public bool IsOnLine => !ShouldDestroy && !PassesThrough(Layers.Vine);

    /// <summary>The next bounce costs nothing.</summary>
    public bool IsBounceFree { get; set; }

    /// <summary>The contact with which a shot ends: that of the weapon, and more with some statuses of the player.</summary>
    public static int CollisionsOf(Entity owner, BaseWeaponData weapon)
    {
        var collisions = weapon.MaxCollisions;
        if (owner.IsPlayer)
        {
            collisions += owner.StatusMgr.GetBuffValue(eBuffType.Reflect);
            foreach (var status in owner.StatusMgr.ActiveStatus)
                if (status is { StatusType: eStatusType.Buff, BuffType: eBuffType.ReflectOnShot }) collisions += status.BaseValue;
        }
        return Math.Max(1, collisions);
    }

    public virtual void Initialise(Entity owner, float dragPower, BaseWeaponData weaponData)
    {
        OnProjectileCreated?.Invoke(this);
        Owner = owner;
        WeaponData = weaponData;
        DragPower = dragPower;
        IsBounceFree = shouldDestory = false;
        MaxCollisions = CollisionsOf(owner, weaponData);
        if (FogEntryState != eFogEntryState.Inside) SetColliderExcludeLayer(Layers.ReflectiveFog, true);
        SetMoveType();
        Object.LocalScale = Vector2.One;
        collectTrigger?.Setup(CloneSnapshot());
    }

    public override void SetMoveType() => movement = Object.Add(new MoveTranslate());

    /// <summary>The shot as it is now, for what acts in its name after it has gone.</summary>
    public DragProjSnapshot CloneSnapshot() => new()
    {
        DragProjectile = this,
        Owner = Owner,
        WeaponData = WeaponData,
        EffectSet = EffectSet,
        MaxCollisions = MaxCollisions,
        CurrentCollisionCount = CurrentCollisionCount,
        FogEntryState = FogEntryState,
        DragPower = DragPower,
    };

    /// <summary>Makes this projectile a part of another shot, with bounces of its own.</summary>
    public void Clone(DragProjSnapshot target, int maxCollision, int curCollision)
    {
        OnProjectileCreated = target.DragProjectile?.OnProjectileCreated;
        OnProjectileDestroyed = target.DragProjectile?.OnProjectileDestroyed;
        FogEntryState = target.FogEntryState;
        SetColliderExcludeLayer(Layers.Vine, true);
        if (target.Owner is { } owner) Initialise(owner, target.DragPower, target.WeaponData);
        MaxCollisions = maxCollision;
        CurrentCollisionCount = curCollision;
    }

    /// <summary>Lets the projectile pass through a layer, or touch it again.</summary>
    public void SetColliderExcludeLayer(int layer, bool isExclude) => Util.SetExcludeLayer(collisionCol, Layers.Mask(layer), isExclude);

    /// <summary>Admits the projectile into the fog, whose walls now hold it.</summary>
    public void SetProjectileInsideFog()
    {
        FogEntryState = eFogEntryState.Inside;
        SetColliderExcludeLayer(Layers.ReflectiveFog, false);
    }

    /// <summary>Nothing is left in the fog for the shot to reach: it goes out there, and the bounces that it had left count as made.</summary>
    public virtual void GoOut()
    {
        if (FogEntryState != eFogEntryState.Inside || ShouldDestroy) return;
        (Owner as Player)?.AddTotalBounceCount(Math.Max(0, MaxCollisions - CurrentCollisionCount - 1));
        if (Owner is Player && MaxCollisions > ManyBounces) AchievementManager.Unlock(eAchievement.Battle_Bounce_15);
        CreateFX(reflectionPrefab, Object.Position, 2);
        OnShouldDestroy();
    }

    /// <summary>The shot or a blast of it touches a tied ward. The line has promised that this is hard: so it holds until the shot strikes it or the line is over.</summary>
    public void Loosen(Collider ward)
    {
        loosened.Enqueue(ward);
        ward.Object.Get<Scroll>()?.Loosen();
    }

    public override void OnShouldDestroy()
    {
        TakeLoosened();
        base.OnShouldDestroy();
    }

    public override void OnEnemyHitted(Collider collider)
    {
        if (FogEntryState != eFogEntryState.Outside || !Owner.Exists) return;
        if (collider.Object.Get<Entity>() is not { IsDead: false } target) return;
        Owner.Attack(target, WeaponData.damage, BlowKind.Direct);
        CreateHitFx(collider, target);
        if (!target.HasDodged) EffectSet?.TryPlaySound(eEffectPhase.Hit);
        if (target.IsDead && Owner.IsPlayer) AchievementManager.Unlock(eAchievement.Battle_Self_20);
        shouldDestory = true;
    }

    public override void OnReflectionHitted(Contact collision)
    {
        if (!IsBounceFree) CurrentCollisionCount++;
        IsBounceFree = false;
        Jolt();
        Owner?.BaseStageManager?.ScrollSpawner?.Fog?.Flash();
        CreateReflectionFx(collision);
        if (ShouldDestroy) TakeLoosened(); // some of it may give the shot more bounces
        if (ShouldDestroy) return;
        var player = Owner as Player;
        player?.AddTotalBounceCount(1);
        movement?.Reflect(collision);
        if (player.Exists && CurrentCollisionCount >= ManyBounces) AchievementManager.Unlock(eAchievement.Battle_Bounce_15);
    }

    protected bool PassesThrough(int layer) => (collisionCol.ExcludedLayers >> layer & 1) != 0;

    /// <summary>What the shot has loosened comes along. Some of it may end the shot once more.</summary>
    protected void TakeLoosened()
    {
        while (loosened.TryDequeue(out var ward))
            if (ward.IsRunning) collectTrigger?.OnHit(ward);
    }

    /// <summary>Lets the player feel a blow, in the hand and on the screen.</summary>
    protected static void Jolt()
    {
        GameDataManager.instance.KeyManager.VibrationController();
        CameraMoxa.Shake(0.15f, 0.07f, 20, 90, fadeOut: false, onRealTime: true);
    }

    /// <summary>Lights a picture up and shakes its size for a moment.</summary>
    protected void Flash(Sprite sprite, float strength, Vector2 shake, int vibrato)
    {
        flashTween?.Kill();
        SetFlash(strength);
        flashTween = TweenKinds.Number(sprite, 0.3f, () => sprite.Look.Flash.A, SetFlash, 0).Ease(Ease.InQuart);
        shakeTween?.Kill(complete: true);
        shakeTween = sprite.Object.ShakeScale(0.2f, shake, vibrato, randomness: 1);

        void SetFlash(float value) => sprite.Look = sprite.Look with { Flash = Color.White.WithAlpha(value) };
    }
}
