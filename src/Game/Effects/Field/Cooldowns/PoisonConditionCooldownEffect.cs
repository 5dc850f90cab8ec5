namespace Game;

/// <summary>Changes the cooldown of the first waiting wards, the more when anybody is poisoned.</summary>
public sealed class PoisonConditionCooldownEffect : WaitingCooldownEffect
{
    public int baseReduceAmount { get; init; } = 1;
    public int bonusReduceAmount { get; init; } = 2;

    public override string? DeckDescKey => "Deck_PoisonConditionCooldown";
    public override string description => Describe(targetCount, baseReduceAmount, bonusReduceAmount);

    protected override int TurnsFor(WardUse use) =>
        use.ShareOf(use.Everyone.Any(static one => one.StatusMgr.HasDebuffType(eDebuffType.Poison)) ? bonusReduceAmount : baseReduceAmount);
}
