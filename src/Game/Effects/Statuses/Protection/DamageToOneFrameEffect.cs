namespace Game;

/// <summary>Every hit costs its user a single point.</summary>
public sealed class DamageToOneFrameEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_DamageOneThisTurn";

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.Endurance, use.ShareOf(value));
}
