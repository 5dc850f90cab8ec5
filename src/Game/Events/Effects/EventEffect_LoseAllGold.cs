namespace Game;

/// <summary>Empties the purse.</summary>
public sealed class EventEffect_LoseAllGold : BaseMysteryEventEffect
{
    public override string Sign => "hud-coin";

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [("GOLD_CHANGE", Coins(Game.Purse.Coins))];

    public override Steps Apply(MysteryEventManager meeting)
    {
        Game.Purse.TrySpend(Game.Purse.Coins);
        yield break;
    }
}
