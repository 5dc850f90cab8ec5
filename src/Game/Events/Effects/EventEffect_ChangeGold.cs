/*
 * Adds coins to the purse or takes them, by the sign of one amount that the answer's text and
 * Apply both get from Change.
 */
namespace Game;

/// <summary>Gives coins, or takes up to so many.</summary>
public sealed class EventEffect_ChangeGold : BaseMysteryEventEffect
{
    /// <summary>Below 0 the pupil pays, and relics may make that dearer.</summary>
    public required int baseGoldAmount { get; init; }
    public int abyssOverrideAmount { get; init; }

    public override string Sign => "hud-coin";

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [("GOLD_CHANGE", Coins(Math.Abs(Change(relics))))];

    public override Steps Apply(MysteryEventManager meeting)
    {
        var change = Change(meeting.Relics);
        // A price of 100 with 70 coins in the purse takes 70, while the text still names 100.
        if (change > 0) Game.Purse.Add(change);
        else Game.Purse.TrySpend(Math.Min(-change, Game.Purse.Coins));
        AudioController.PlaySound(AudioController.Sounds.getGold);
        yield break;
    }

    private int Change(RelicManager relics)
    {
        // An override of 0 means that the hour makes no difference.
        var amount = abyssOverrideAmount == 0 ? baseGoldAmount : OfWatch(baseGoldAmount, abyssOverrideAmount);
        return amount < 0 ? amount * relics.GetGoldCostMultiplier() : amount;
    }
}
