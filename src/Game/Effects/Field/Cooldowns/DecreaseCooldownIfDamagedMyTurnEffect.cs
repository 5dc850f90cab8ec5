namespace Game;

/// <summary>HP that its user loses in its own turn bring waiting wards sooner. An enemy's let them wait longer.</summary>
public sealed class DecreaseCooldownIfDamagedMyTurnEffect : BuffEffect
{
    /// <summary>In turns, as is by how much.</summary>
    public int duration { get; init; }
    public int targetCount { get; init; }
    public int decreaseAmount { get; init; }

    public override string? DeckDescKey => "Deck_DecreaseCooldownIfDamagedMyTurn";
    public override string description => Describe(duration, targetCount, decreaseAmount);

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.OverloadCycle, duration, (targetCount, decreaseAmount));
}
