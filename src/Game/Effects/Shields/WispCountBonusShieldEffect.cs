namespace Game;

/// <summary>Shield once for every lantern, whosever it is.</summary>
public sealed class WispCountBonusShieldEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_WispCountBonusShield";

    protected override void Act(WardUse use)
    {
        var lanterns = use.User.BattleSystem?.Player.DeckEffectManager?.ActiveSummons.Count ?? 0;
        for (var i = 0; i < lanterns; i++) base.Act(use);
        if (lanterns > 0) ShowGain(use);
        else ShowNothing(use);
    }
}
