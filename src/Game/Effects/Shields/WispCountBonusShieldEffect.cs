/*
 * Runs the inherited Act once per active summon, each time with a stroke of light and a short
 * wait.
 */
namespace Game;

/// <summary>Shield once for every lantern, whosever it is.</summary>
public sealed class WispCountBonusShieldEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_WispCountBonusShield";

    public override Steps Execute(WardUse use)
    {
        // Copied first, because the loop spans several waits and the summons may change meanwhile;
        // without a battle the array is empty.
        SummonedEntity[] lanterns = [.. use.User.BattleSystem?.Player.DeckEffectManager?.ActiveSummons ?? []];
        if (lanterns.Length == 0) ShowNothing(use);
        foreach (var lantern in lanterns)
        {
            LightStroke.Show(LightStroke.Gold, lantern.Object.Position, use.User.Middle);
            Act(use);
            yield return Wait.Seconds(0.15f);
        }
        yield return Pause;
    }
}
