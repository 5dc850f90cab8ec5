/*
 * Tests the stock behind the shop without opening one: how rarity weights shift, how Renew fills
 * the queues of the run, and what the Next methods return when nothing is left. Open begins a run
 * and loads no scene, and the stock reads and writes that run through the static Manager, so a
 * game has to be open before a ShopStock is made.
 */
namespace Game.Tests;

public sealed class ShopStockTests
{
    private static GameDataManager Manager => GameDataManager.instance;

    [Theory]
    [InlineData("Common Uncommon Rare", 0.45f, 0.4f, 0.15f)]
    [InlineData("Common Uncommon", 0.45f, 0.55f, 0)]
    [InlineData("Common Rare", 0.65f, 0, 0.35f)]
    [InlineData("Rare", 0.425f, 0, 0.575f)]
    public void TheWeightOfWhatIsMissingGoesToItsNeighbours(string rarities, float common, float uncommon, float rare)
    {
        var pool = rarities.Split(' ').Select(static rarity => new ScrollSO { Rarity = Enum.Parse<eObjectRarity>(rarity) });
        // A missing end gives all to the middle, and a missing middle gives half to each side:
        // without Uncommon, 0.45 + 0.2 and 0.15 + 0.2. With Rare alone, Common's 0.45 moves first
        // and makes Uncommon 0.85, which is then halved into 0.425 and 0.575. Rounding hides the
        // errors of float sums.
        Assert.Equal([common, uncommon, rare], ShopStock.Adjust([0.45f, 0.4f, 0.15f], pool).Select(static weight => MathF.Round(weight, 4)));
    }

    [Fact]
    public void TheSameNumberGivesTheSameStock()
    {
        using var game = Open();
        var (stock, run) = (new ShopStock(Manager), Manager.Saves.Run);
        // The generator is shared, so it must be set again right before each Renew.
        Rng.Reseed(5);
        stock.Renew();
        var first = Queues();
        Rng.Reseed(5);
        stock.Renew();
        Assert.Equal(first, Queues());
        Assert.Equal((30, 30), (run.shopScrollQueue.Count, run.shopRareQueue.Count));
        Assert.Empty(run.shopRelicQueue.Intersect(run.shopRareQueue));
        Assert.Distinct(run.shopRelicQueue);
        Assert.Empty(run.shopRelicQueue.Intersect(run.ownedRelicIDs));

        // The zeros mark where a queue ends, so an id that moves from one queue to the next makes
        // a difference.
        int[] Queues() => [.. run.shopScrollQueue, 0, .. run.shopRelicQueue, 0, .. run.shopRareQueue];
    }

    /// <summary>Then the shop has less, and nobody waits for ever.</summary>
    [Fact]
    public void WhereThereIsNothingLeftNothingComes()
    {
        using var game = Open();
        var (stock, run, satchel) = (new ShopStock(Manager), Manager.Saves.Run, Manager.Satchel);
        // The loop below ends only because NextRelic runs dry, and each relic it hands out must
        // already be noted as offered.
        stock.Renew();
        while (stock.NextRelic() is { } relic) Assert.Contains(relic, satchel.OfferedRelics);
        // Now every relic counts as offered; Except keeps those already noted from being added
        // twice.
        satchel.OfferedRelics.AddRange(Manager.Catalogue.Relics.Except(satchel.OfferedRelics));
        stock.Renew();
        Assert.Null(stock.NextRelic());
        HashSet<int> seen = [];
        // A hundred draws are far more than the 30 that Renew queues, and with no relic left each
        // one has to be a scroll.
        for (var i = 0; i < 100; i++) Assert.IsType<ScrollSO>(stock.NextRare(seen)); // from then on they repeat
        // With every ward already seen the answer must be null, where a search that draws until it
        // finds something new would not end.
        seen = [.. Manager.Finds.Wards.Select(static ward => ward.ID)];
        Assert.Null(stock.NextWard(isPupils: false, seen));
    }

    private static PlayedGame Open() => new(static () => FirstRun.Begin());
}
