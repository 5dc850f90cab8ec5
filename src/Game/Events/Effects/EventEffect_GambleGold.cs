namespace Game;

/// <summary>Takes a stake, and gives back nothing, a small prize or a big one.</summary>
public sealed class EventEffect_GambleGold : BaseMysteryEventEffect
{
    /// <summary>Of 100 throws, how many win nothing, and how many no more than the small prize.</summary>
    private const int Lost = 50, Small = 95;

    public required int baseLoseGold { get; init; }
    public required int abyssLoseGold { get; init; }
    public required int smallWinGold { get; init; }
    public required int bigWinGold { get; init; }
    public required int abyssSmallWinGold { get; init; }
    public required int abyssBigWinGold { get; init; }

    public override string Sign => "hud-coin";
    public override int Endings => 3;

    private int SmallPrize => OfWatch(smallWinGold, abyssSmallWinGold);
    private int BigPrize => OfWatch(bigWinGold, abyssBigWinGold);

    public override IEnumerable<(string Token, string Value)> Numbers(RelicManager relics) =>
        [("GOLD_CHANGE", Coins(Stake(relics))), ("GOLD_WIN", Coins(SmallPrize)), ("GOLD_JACKPOT", Coins(BigPrize))];

    public override Steps Apply(MysteryEventManager meeting)
    {
        Game.Purse.TrySpend(Stake(meeting.Relics));
        yield return Wait.Seconds(0.5f);
        (meeting.Ending, var prize) = Throw(Rng.Range(0, 100));
        if (prize == 0) yield break;
        Game.Purse.Add(prize);
        AudioController.PlaySound(AudioController.Sounds.getGold);
    }

    /// <param name="roll">0 to 99.</param>
    public (int Ending, int Prize) Throw(int roll) =>
        roll < Lost ? (0, 0) : roll < Small ? (1, SmallPrize) : (2, BigPrize);

    private int Stake(RelicManager relics) => OfWatch(baseLoseGold, abyssLoseGold) * relics.GetGoldCostMultiplier();
}
