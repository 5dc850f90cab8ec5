namespace Game;

/// <summary>Shield once for every lantern, whosever it is.</summary>
public sealed class WispCountBonusShieldEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_WispCountBonusShield";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => Gain(user, GetShieldAmount(user, scrollSO));
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => Gain(enemy, Fold(value, fold));

    private Steps Gain(Entity user, int shield)
    {
        var lanterns = user.BattleSystem?.Player.DeckEffectManager?.ActiveSummons.Count ?? 0;
        for (var i = 0; i < lanterns; i++) user.AddShield(shield);
        if (lanterns > 0 && user.IsPlayer) user.PlayPositiveAnim();
        yield return Wait.Seconds(delay);
    }
}
