namespace Game;

/// <summary>Weaker with every use in a battle.</summary>
public sealed class DecayingAttackEffect : AttackEffect
{
    public int decrementValue { get; init; }

    public override string? DeckDescKey => "Deck_DecayingAttack";
    public override string description => Describe(value, decrementValue);

    public override string GetUpdatedDescription(DeckData card) => Describe(DamageOf(card), decrementValue) + BuffsDesc();

    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) =>
        ApplyCommonDamageBonuses(user, scrollSO, RollCritical(user, DamageOf(RunningCard(scrollSO))));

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

    private int DamageOf(DeckData? card) => Math.Max(0, value - decrementValue * BattleUses.Of(card));
}
