/*
 * Draws rewards many times over and checks their odds and limits, without playing a battle. Offer
 * sets the node and the stack, calls RewardCalculator for each of the battles, and returns the
 * wards together with the stack each draw left behind. Act, watch and node are state of the shared
 * run, so a test sets them before it draws.
 */
namespace Game.Tests;

/// <summary>What won battles offer, seen over many of them.</summary>
public sealed class RewardOddsTests : IDisposable
{
    /// <summary>
    /// One battle weighs a third of a percent. The tolerance of 0.08 on the share of rare wards
    /// therefore allows 24 battles more or less.
    /// </summary>
    private const int Battles = 300;

    /// <summary>
    /// The test runner makes a new instance of the class for each case, so no case sees the run of
    /// another.
    /// </summary>
    private readonly PlayedGame game = new(static () => FirstRun.Begin());

    private static GameDataManager Manager => GameDataManager.instance;
    private static StageProgressData Run => Manager.Saves.Run;

    public void Dispose() => game.Dispose();

    /// <summary>Each battle without a rare ward adds one to the stack; ten of it count for nothing, and a rare ward takes all.</summary>
    [Theory]
    [InlineData(NodeType.NormalEnemy, 9, 0)]
    [InlineData(NodeType.Enemy, 7, 0)]
    [InlineData(NodeType.EliteEnemy, 9, 0.08f)]
    [InlineData(NodeType.Enemy, 47, 0.4f)]
    public void RareWardsBecomeLikelier(NodeType node, int stack, float first)
    {
        var offers = Offer(node, stack);
        Assert.All(offers, static offer => Assert.InRange(offer.Wards.Count(IsRare), 0, 1));
        // Offer resets the stack before each draw, so a start of 47 may end only at 48 without a
        // rare ward or at 0 with one.
        Assert.All(offers, offer => Assert.Equal(offer.Wards.Exists(IsRare) ? 0 : stack + 1, offer.Stack));
        // The share is taken from the first ward alone: 0.4 passes with 96 to 144 rare ones in
        // 300.
        Assert.Equal(first, offers.Count(static offer => IsRare(offer.Wards[0])) / (float)Battles, 0.08f);
        // The tolerance above would let a few rare wards through where none may come, so a chance
        // of zero is checked exactly, in all three places.
        Assert.Equal(first > 0, offers.Exists(static offer => offer.Wards.Exists(IsRare)));
        Assert.All(offers, static offer => Assert.Equal(3, offer.Wards.Select(static ward => ward.SO.ID).Distinct().Count()));
        // A ward that belongs to nobody gives null here and is open to all; any other must belong
        // to the pupil of this run.
        Assert.All(offers.SelectMany(static offer => offer.Wards), static ward => Assert.Contains((ward.SO as ScrollSO)?.Character?.CodeName, new[] { null, Manager.Run.Pupil!.CodeName }));
    }

    [Fact]
    public void LordsLeaveRareWards()
    {
        Run.currentFloor = 1; // that of the lord is over
        Assert.All(Offer(NodeType.Boss, stack: 5), static offer =>
        {
            // The stack plays no part in this: all three are rare, not upgraded, and the stack of
            // 5 is used up.
            Assert.All(offer.Wards, static ward => Assert.Equal((eObjectRarity.Rare, 0), (ward.SO.Rarity, ward.UpgradeLevel)));
            Assert.Equal(0, offer.Stack);
        });
    }

    [Theory]
    [InlineData(0, 0, 0, false)]
    [InlineData(1, 9, 0.2f, false)]
    [InlineData(2, 10, 0.4f, true)]
    [InlineData(2, 12, 0.2f, true)]
    public void LaterActsSharpenAndLateWatchesCurse(int act, int watch, float upgraded, bool hasCurses)
    {
        Run.currentFloor = act;
        Manager.Run.Watch.SetAbyssLevel(watch);
        var wards = Offer(NodeType.Enemy, stack: 30).SelectMany(static offer => offer.Wards).ToList();
        var curses = wards.FindAll(static ward => ward.SO.Rarity == eObjectRarity.Curses);
        Assert.Equal(hasCurses, curses.Count > 0);
        Assert.All(curses, static curse => Assert.Equal(0, curse.UpgradeLevel));
        // Curses are never upgraded and would pull the average down, so they are left out. With
        // levels of 0 and 1 the average is the share of upgraded wards.
        Assert.Equal(upgraded, wards.Except(curses).Average(static ward => ward.UpgradeLevel), 0.06f);
    }

    /// <summary>Taken or not, a relic is offered once in a run. When there are no more, there are none.</summary>
    [Theory]
    [InlineData(NodeType.Boss, false)]
    [InlineData(NodeType.EliteEnemy, false)]
    [InlineData(NodeType.Enemy, true)]
    public void NoRelicIsOfferedTwice(NodeType node, bool isForChallenge)
    {
        Manager.Run.Node = node;
        var free = Manager.Finds.Relics.Except(Manager.Satchel.Relics).ToList();
        // Draws until nothing is left to offer. If relics came twice, the loop would still end as
        // soon as more were offered than were free, and the comparison would fail.
        List<RelicSO> offered = [];
        while (offered.Count <= free.Count && RewardCalculator.PickRelics(3, isForChallenge) is { Count: > 0 } relics) offered.AddRange(relics);
        Assert.Equal(free.OrderBy(static relic => relic.ID), offered.OrderBy(static relic => relic.ID));
        // The sort is stable and puts rare relics first, so it leaves the list unchanged only if a
        // lord offered all the rare ones before any other.
        if (node == NodeType.Boss) Assert.Equal(offered.OrderBy(static relic => relic.Rarity != eObjectRarity.Rare), offered);
    }

    private static bool IsRare(DeckData ward) => ward.SO.Rarity == eObjectRarity.Rare;

    private static List<(List<DeckData> Wards, float Stack)> Offer(NodeType node, int stack)
    {
        Manager.Run.Node = node;
        return [.. Enumerable.Range(0, Battles).Select(_ =>
        {
            Run.scrollRareBonusRate = stack;
            // A tuple is evaluated from left to right, so the stack is read after the draw has
            // changed it. Swapping the two would return the stack that was put in.
            return (RewardCalculator.PickDecks(3), Run.scrollRareBonusRate);
        })];
    }
}
