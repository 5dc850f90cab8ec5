namespace Game;

/// <summary>Strikes a second enemy after something was broken this turn.</summary>
public sealed class ObstacleDestroyBonusAttackEffect : AttackEffect
{
    private int targetCount;

    /// <summary>Only shown in the text.</summary>
    public int bonusDamage { get; init; } = 5;

    public override string? DeckDescKey => "Deck_ObstacleDestroyBonusAttack";
    public override string description => Describe(value, bonusDamage);

    public override void Initialise(Entity entity, ScrollSO? scrollSO)
    {
        targetCount = entity.BattleSystem is { WasObjectDestroyedThisTurn: true } ? 2 : 1;
        HitPattern = targetCount > 1 ? new RandomTargetDelayHit() : new SingleHit();
        base.Initialise(entity, scrollSO);
    }

    public override Steps ExcuteAction(Player user) => shootPattern.Execute(user, this, targetCount);

    public override void OnHit(Player user, Entity target, int damage)
    {
        if (targetCount > 1) HitPattern.Hit(user, target, targetCount, damage, hitCount, buffs);
        else base.OnHit(user, target, damage);
    }

    public override void OnHit(Enemy enemy, Entity target, int damage, float fold)
    {
        if (targetCount > 1) HitPattern.Hit(enemy, target, targetCount, damage, hitCount, buffs);
        else base.OnHit(enemy, target, damage, fold);
    }
}
