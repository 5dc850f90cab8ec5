/*
 * Gives the user ApplyPoisonOnHit, the turns first and the poison second. The share scales the
 * poison alone, so an enemy's copy lasts just as many turns.
 */
namespace Game;

/// <summary>The user's hits poison for a while.</summary>
public sealed class ApplyPoisonOnHitEffect : BuffEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 2;

    public override string? DeckDescKey => "Deck_ApplyPoisonOnHit";
    public override string description => Describe(duration, value);
    protected override Wait Pause => Wait.Frame;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.ApplyPoisonOnHit, duration, use.ShareOf(value));
}
