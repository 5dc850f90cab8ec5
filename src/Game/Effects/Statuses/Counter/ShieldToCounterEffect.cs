namespace Game;

/// <summary>Turns all shield into Counter.</summary>
public sealed class ShieldToCounterEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_ShieldToCounter";
    public override string description => Describe(value > 0 ? $"<color=#00FF00>+{value}</color>" : "");

    protected override void Act(WardUse use)
    {
        var counter = use.ShareOf(use.User.ShieldPoint + value);
        if (counter == 0) return;
        use.User.BreakShield();
        use.User.StatusMgr.AddBuff(eBuffType.Counter, counter);
        ShowGain(use);
    }
}
