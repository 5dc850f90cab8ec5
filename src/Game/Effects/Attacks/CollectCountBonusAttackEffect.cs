namespace Game;

/// <summary>Stronger with enough wards in the tray.</summary>
public sealed class CollectCountBonusAttackEffect : AttackEffect
{
    public int requiredCollectCount { get; init; } = 5;
    public int bonusDamage { get; init; } = 5;

    public override string? DeckDescKey => "Deck_CollectCountBonusAttack";
    public override string description => Describe(value, bonusDamage);

    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) => RollCritical(user, ApplyCommonDamageBonuses(user, scrollSO, value + BonusOf(user)));
    public override int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) => RollCritical(enemy, value + BonusOf(enemy));

    private int BonusOf(Entity user) => user.ScrollCollector?.TotalCollectCount >= requiredCollectCount ? bonusDamage : 0;
}
