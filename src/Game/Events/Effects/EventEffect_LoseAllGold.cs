namespace Game;

/// <summary>Empties the purse. That there was nothing to take is an ending of its own.</summary>
public sealed class EventEffect_LoseAllGold : BaseMysteryEventEffect
{
    public override string Sign => "hud-coin";
    public override int Endings => 2;

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) => [("GOLD_CHANGE", Coins(Game.Purse.Coins))];

    public override Steps Apply(MysteryEventManager meeting)
    {
        meeting.Ending = Game.Purse.Coins > 0 ? 0 : 1;
        Game.Purse.TrySpend(Game.Purse.Coins);
        yield break;
    }
}
