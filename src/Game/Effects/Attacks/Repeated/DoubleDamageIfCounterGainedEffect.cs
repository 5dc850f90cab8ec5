namespace Game;

/// <summary>Strikes again for whoever has gained Counter this turn.</summary>
public sealed class DoubleDamageIfCounterGainedEffect : RepeatedAttackEffect
{
    public override string? DeckDescKey => "Deck_DoubleDamageIfCounterGained";

    protected override bool IsRepeated(WardUse use, Entity target) => use.User.StatusMgr.WasBuffGainedThisTurn(eBuffType.Counter);
}
