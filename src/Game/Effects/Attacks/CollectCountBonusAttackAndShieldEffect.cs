namespace Game;

/// <summary>Gives shield as well, with enough wards in the tray.</summary>
public sealed class CollectCountBonusAttackAndShieldEffect : AttackEffect
{
    public int requiredCollectCount { get; init; }
    public int bonusShield { get; init; }

    public override string? DeckDescKey => "Deck_CollectCountBonusAttackAndShield";
    public override string description => Describe(value, bonusShield);

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
