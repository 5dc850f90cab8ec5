namespace Game;

/// <summary>The next attacks also strike whoever stands behind.</summary>
public sealed class ApplyNextAttackPiercingEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_PierceNextAttacks";
    protected override bool IsForPlayer => true;
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.Pierce, value);
}
