namespace Game;

/// <summary>Less shield with every use in a battle.</summary>
public sealed class DecayingShieldEffect : ShieldEffect
{
    public int decrementValue { get; init; }

    public override string? DeckDescKey => "Deck_DecayingShield";
    public override string description => Describe(value, decrementValue);

    public override string GetUpdatedDescription(DeckData card) => Describe(ShieldOf(card), decrementValue);

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => ShieldOf(RunningCard(scrollSO));
    public override int GetShieldAmount(Enemy enemy, ScrollSO? scrollSO) => ShieldOf(RunningCard(scrollSO));

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        var shield = GetShieldAmount(user, scrollSO);
        if (shield > 0) user.AddShield(shield);
        else user.PlayPositiveAnim();
        BattleUses.Count(RunningCard(scrollSO));
        yield return Wait.Seconds(delay);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        enemy.AddShield(Fold(GetShieldAmount(enemy, scrollSO), fold));
        BattleUses.Count(RunningCard(scrollSO));
        yield return Wait.Seconds(delay);
    }

    private int ShieldOf(DeckData? card) => Math.Max(0, value - decrementValue * BattleUses.Of(card));
}
