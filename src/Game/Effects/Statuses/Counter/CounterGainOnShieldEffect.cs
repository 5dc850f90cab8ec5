namespace Game;

/// <summary>Shield that is left at the next turn start makes its user strike back.</summary>
public sealed class CounterGainOnShieldEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_CounterGainOnShield";

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.CounterGainOnShield, use.ShareOf(value));
}
