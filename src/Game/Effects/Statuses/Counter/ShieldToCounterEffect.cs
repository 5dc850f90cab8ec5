/*
 * Counts shield plus value first, then breaks the shield and grants the counted amount.
 */
namespace Game;

/// <summary>Turns all shield into Counter.</summary>
public sealed class ShieldToCounterEffect : CountingEffect
{
    public override string? DeckDescKey => "Deck_ShieldToCounter";
    public override string description => Describe(value > 0 ? $"<color=#00FF00>+{value}</color>" : "");

    /// <summary>
    /// 12 shield with value 3 makes 15 before ShareOf.
    /// </summary>
    protected override int CountFor(WardUse use) => use.ShareOf(use.User.ShieldPoint + value);

    protected override void Act(WardUse use, int counter)
    {
        use.User.BreakShield();
        use.User.StatusMgr.AddBuff(eBuffType.Counter, counter);
    }
}
