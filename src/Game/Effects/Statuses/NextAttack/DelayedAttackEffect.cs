namespace Game;

/// <summary>Sends a storm that strikes after some turns.</summary>
public sealed class DelayedAttackEffect : BuffEffect
{
    /// <summary>Shown in the text; the storm has its own.</summary>
    public int damage { get; init; }

    public override string? DeckDescKey => "Deck_DelayedDamage";
    public override string description => Describe(value, damage);
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.Storm, value);
}
