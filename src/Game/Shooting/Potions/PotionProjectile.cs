/*
 * Flies a flask and settles whether its end is a burst or a mere break. Ends run through
 * OnShouldDestroy, which explodes only while CanExplode holds; a stopping enemy, a block and
 * getting lost clear that flag beforehand. Touching shows the indicator, and letting go ends the
 * flight. What the burst makes gets a SupportPotionTrigger, so it can set off spare flasks of the
 * same kind.
 */
namespace Game;

/// <summary>A flask in flight: it bursts at its last wall or where the player lets go of it, and only breaks on an enemy or on the ground.</summary>
public sealed class PotionProjectile : DragProjectile, ITouchableProjectile
{
    private static readonly Vector2 shakeStrength = new(0.2f);

    public required Sprite spriteRenderer { get; init; }

    /// <summary>The flask bursts to where its right side points.</summary>
    public required SceneObject potionMouth { get; init; }
    public required ExplosionFactory potionFactory { get; init; }

    public bool CanTouch { get; private set; } = true;
    public bool CanExplode { get; private set; } = true;

    public ePotionType PotionType => potionFactory switch
    {
        SpreadExplosion => ePotionType.Spread,
        CircleExplosion => ePotionType.Circle,
        _ => ePotionType.Cross,
    };

    public override void Initialise(Entity owner, float dragPower, BaseWeaponData weaponData)
    {
        base.Initialise(owner, dragPower, weaponData);
        collectTrigger?.Object.Add(new SupportPotionTrigger()).Setup(PotionType, CloneSnapshot());
        CanTouch = !owner.StatusMgr.HasDebuffType(eDebuffType.Disarray);
        potionFactory.ToggleIndicator(false);
    }

    public override void OnReflectionHitted(Contact collision)
    {
        Flash(spriteRenderer, 0.9f, shakeStrength, 50);
        base.OnReflectionHitted(collision);
    }

    public override void OnEnemyHitted(Collider collider)
    {
        base.OnEnemyHitted(collider);
        // Has to follow the base call, which may set shouldDestory. A hit that does not stop the
        // flask leaves its burst intact.
        CanExplode &= !shouldDestory;
    }

    public override void OnBlockHitted(Contact collision)
    {
        CanExplode = false;
        base.OnBlockHitted(collision);
    }

    /// <summary>
    /// Left empty on purpose of the rule that extra bounces do not count for flasks: their budget
    /// cannot be raised this way.
    /// </summary>
    public override void AddMaxCollisionCount(int add) { }

    public void OnTouchDown() => potionFactory.ToggleIndicator(true);

    public void OnTouchUp()
    {
        CanTouch = false;
        OnShouldDestroy();
    }

    public override void OnShouldDestroy()
    {
        if (CanExplode) Explode();
        base.OnShouldDestroy();
    }

    protected override void OnLost()
    {
        CanExplode = false;
        base.OnLost();
    }

    private void Explode()
    {
        // Cleared before anything else happens, so that a further OnShouldDestroy during the burst
        // cannot explode the flask twice.
        CanExplode = CanTouch = false;
        CreateFX(explosionPrefab, Object.Position);
        EffectSet?.TryPlaySound(eEffectPhase.Hit);
        var snapshot = CloneSnapshot();
        potionFactory.Explode(snapshot, Object.Position, potionMouth.Rotation, made => SupportPotionTrigger.AddTo(made, PotionType, snapshot));
    }
}
