/*
 * Gives the user a status that carries two numbers, a duration and a strength.
 */
namespace Game;

/// <summary>Its user strikes back turn after turn.</summary>
public sealed class CounterOnTurnStartEffect : BuffEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 2;

    public override string? DeckDescKey => "Deck_CounterOnTurnStart";
    public override string description => Describe(duration, value);
    protected override Wait Pause => Wait.Frame;

    /// <summary>
    /// Only the strength goes through ShareOf; the duration is passed on as set, so a changed share
    /// never alters the number of turns.
    /// </summary>
    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.CounterOnTurnStart, duration, use.ShareOf(value));
}
