/*
 * Carries a ward's attack to one chosen enemy. Initialise takes owner, target and number of hits
 * from the config; OnUpdate replaces a target that dies before the first hit, and OnEnemyHitted
 * filters contacts and hands the accepted ones to the AttackEffect. isHitTarget links these steps:
 * once set it stops retargeting, and OnShouldDestroy reports it to the effect.
 */
namespace Game;

/// <summary>The projectile of a ward's attack: flies past everyone else to its target.</summary>
public sealed class DeckProjectile : BaseProjectile
{
    private Entity? target;
    private bool isHitTarget;

    /// <summary>Shown where a further hit of the same attack lands.</summary>
    public Template? extraAttackFXPrefab { get; init; }

    public DeckProjectileConfig Config { get; private set; } = null!;

    public void Initialise(DeckProjectileConfig config)
    {
        Owner = config.Owner;
        Config = config;
        target = config.Target;
        SetMoveType();
        MaxCollisions = config.PassThroughStrategy.PassThroughCount + 1;
    }

    public override void SetMoveType() => movement = Object.Add(new MoveTranslate());

    public override void OnReflectionHitted(Contact collision) => shouldDestory = true;

    public override void OnEnemyHitted(Collider collider)
    {
        if (collider.Object.Get<Entity>() is not { IsDead: false } enemy) return;
        // Until the first hit only the target gets through; afterwards only others do, so the
        // target is not struck twice. With the target gone, every living enemy gets through.
        if (target.Exists && isHitTarget == (enemy == target)) return;
        isHitTarget = true;
        HitEnemy(enemy);
        CreateHitFx(collider, enemy);
    }

    public override void OnShouldDestroy()
    {
        base.OnShouldDestroy();
        Config.AttackEffect.EndShot(isHitTarget);
    }

    /// <summary>Chooses another target when somebody else has felled the first; the direction stays.</summary>
    protected override void OnUpdate()
    {
        if (shouldDestory || isHitTarget || target is not { Exists: true, IsDead: true }) return;
        // An owner that is not a player gets no new target, so its shot ends here with no hit
        // reported.
        target = Owner is Player ? RandomSelector.SelectTarget(Owner.BaseStageManager?.AliveEnemies ?? []) : null;
        if (!target.Exists) OnShouldDestroy();
    }

    private void HitEnemy(Entity enemy)
    {
        CurrentCollisionCount++;
        var attack = Config.AttackEffect;
        attack.HitPattern.OnPlayHitSound = PlayHitSound;
        attack.HitPattern.OnPlayExtraHitFX = ShowExtraHit;
        attack.OnHit(new(Config.Owner), enemy);
    }

    private void PlayHitSound() => Util.PlayEffectSound(Config.DefaultEffectSet, Config.CustomEffectSet, eEffectPhase.Hit);

    private void ShowExtraHit(Entity enemy) =>
        CreateFX(extraAttackFXPrefab, enemy.Middle + new Vector2(Rng.Looks.Range(-1f, 1f), Rng.Looks.Range(-1f, 1f)), 2);
}
