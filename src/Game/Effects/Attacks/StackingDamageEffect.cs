namespace Game;

/// <summary>Stronger with every use in a battle.</summary>
public sealed class StackingDamageEffect : AttackEffect
{
    public int increaseValue { get; init; }

    public override string? DeckDescKey => "Deck_Stacking_Damage";
    public override string description => Describe(value, increaseValue);

    public override string GetUpdatedDescription(DeckData card) => Describe(DamageOf(card), increaseValue) + BuffsDesc();

    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) =>
        ApplyCommonDamageBonuses(user, scrollSO, RollCritical(user, DamageOf(RunningCard(scrollSO))));

    public override int GetDamageAmount(Enemy enemy, ScrollSO? scrollSO) => RollCritical(enemy, DamageOf(RunningCard(scrollSO)));

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        yield return user.Start(base.Execute(user, scrollSO));
        BattleUses.Count(RunningCard(scrollSO));
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        yield return enemy.Start(base.Execute(enemy, scrollSO, fold));
        BattleUses.Count(RunningCard(scrollSO));
    }

    private int DamageOf(DeckData? card) => value + increaseValue * BattleUses.Of(card);
}
