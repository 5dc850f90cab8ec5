/*
 * Follows wards between three places: the waiting list of the spawner, the field and the tray.
 * Each test builds a garden from a few cards, begins a turn to bring them onto the field, touches
 * or removes some, and begins another to see what returns and in what state. A card on the field
 * stands for an entry of the deck, so cooldowns and lasting levels belong to the entry, while
 * upgrades for the battle belong to the ward on the field.
 */
using static Game.Tests.FogGarden;

namespace Game.Tests;

public class CardTests
{
    [Theory]
    [InlineData(0, 0, 9)]
    [InlineData(0, 1, 8)]
    [InlineData(11, 0, 6)]
    public void TheFirstTurnBringsPartOfTheSatchel(int watch, int constraint, int expected)
    {
        // Twelve are more than any case brings out, so the rest must be found waiting: 12 - 9 = 3.
        using var garden = new FogGarden([.. Enumerable.Range(0, 12).Select(_ => Ward("Dart"))]);
        GameDataManager.instance.Run.Watch.SetAbyssLevel(watch);
        garden.Spawner.SetRespawnDebuff(constraint);
        garden.BeginTurn(isFirst: true);
        Assert.Equal((expected, 12 - expected), (garden.OnField.Count(), garden.Spawner.WaitingSpawnList.Count));
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(2, 0, 3)]
    [InlineData(2, 1, 2)]
    [InlineData(2, 5, 1)]
    public void ACollectedWardComesBackAfterItsCooldown(int cooldown, int reduction, int expected)
    {
        using var garden = new FogGarden(Ward("Dart", cooldown));
        garden.BeginTurn(isFirst: true);
        // Has to come before the touch, as it reaches only wards on the field. The cooldown does
        // not fall below zero: 2 - 5 counts as 0, and the ward is back after one turn, like one
        // without a cooldown.
        garden.Spawner.DecreaseCooldownForAllSpawnedScrolls(reduction);
        garden.Touch(garden["Dart"]);
        var turns = 0;
        do
        {
            garden.BeginTurn();
            // The limit of 9 ends the loop even if the ward never returns; the count then differs
            // from what is expected.
            turns++;
        }
        while (!garden.OnField.Any() && turns < 9);
        Assert.Equal(expected, turns);
    }

    /// <summary>It can still be taken, but not a second time.</summary>
    [Fact]
    public void AWardThatLeavesTheRunOnTheFieldDoesNotComeBack()
    {
        using var garden = new FogGarden(Ward("Dart"), Ward("Reed"));
        garden.BeginTurn(isFirst: true);
        // Only the lists forget the card. Its ward stays on the field, which is why both names are
        // still found there.
        garden.Spawner.RemoveFromSpawnLists(garden["Dart"].DeckData);
        Assert.Equal(["Dart", "Reed"], garden.OnField.Select(ward => ward.ScrollSO.CodeName).Order());
        foreach (var ward in garden.Spawner.Object.GetAllInChildren<Scroll>()) garden.Touch(ward);
        Assert.Equal(["Dart", "Reed"], garden.InTray.Order());
        garden.BeginTurn();
        Assert.Equal(["Reed"], garden.OnField.Select(ward => ward.ScrollSO.CodeName));
    }

    /// <summary>An upgrade for the battle counts for the use and the cooldown of a ward, and is gone when the ward comes back.</summary>
    [Fact]
    public void AnUpgradeOnTheFieldLastsUntilTheWardComesBack()
    {
        // With a single level there is nothing to upgrade to. This ward and the Reed, already at
        // level 1, must stay as they are although four upgrades are asked for.
        DeckData single = new(new ScrollSO { ID = 10000, CodeName = "Blot", levelEffects = [new()] }, 0);
        using var garden = new FogGarden(Ward("Dart"), Ward("Dart"), Ward("Reed", level: 1), single);
        garden.BeginTurn(isFirst: true);
        garden.Spawner.UpgradeRandomSpawnedScrolls(4);
        var darts = garden.OnField.Where(ward => ward.ScrollSO.CodeName == "Dart").ToArray();
        Assert.All(darts, ward => Assert.Equal(1, ward.EffectiveUpgradeLevel));
        Assert.Equal((1, 0), (garden["Reed"].EffectiveUpgradeLevel, garden["Blot"].EffectiveUpgradeLevel));

        garden.Touch(darts[0]);
        Assert.Equal(1, garden.Tray.CollectedScrolls[0].EffectiveUpgradeLevel);
        garden.BeginTurn();
        // The Dart left on the field keeps its upgrade; the one that was collected has come back
        // as the plain card.
        Assert.Equal([0, 1], garden.OnField.Where(ward => ward.ScrollSO.CodeName == "Dart").Select(ward => ward.EffectiveUpgradeLevel).Order());
        Assert.Empty(garden.Faults);
    }

    /// <summary>An extra ward is no card: once collected it is gone. One that an effect removes has joined the satchel for the battle.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2)]
    public void ACopyOfAWardIsThereOnce(bool isCollected, int waiting)
    {
        using var garden = new FogGarden(Ward("Reed", level: 1));
        garden.BeginTurn(isFirst: true);
        garden.Spawner.SpawnCopiesOfPlayerDeckScrolls(1);
        // The copy takes the level of its card.
        Assert.Equal([1, 1], garden.OnField.Select(ward => ward.EffectiveUpgradeLevel));

        // Kept as an array, because the field is empty after the removal and there would be
        // nothing left to touch.
        var wards = garden.OnField.ToArray();
        if (!isCollected) garden.Spawner.RemoveSpawnedObjects(-1);
        foreach (var ward in wards) garden.Touch(ward); // what burns already is nobody's
        Assert.Equal(isCollected ? 2 : 0, garden.Tray.TotalCollectCount);
        // Once collected, only the card itself waits again. After a removal the copy waits beside
        // it, which makes two.
        Assert.Equal((0, waiting), (garden.OnField.Count(), garden.Spawner.WaitingSpawnList.Count));
        garden.Run(2);
        Assert.Null(garden.Spawner.Object.GetInChildren<Scroll>());
    }

    /// <summary>Effects name the first cards in their order; those that are ready are left alone, or have to wait again.</summary>
    [Fact]
    public void CooldownsChangeInTheOrderOfTheCards()
    {
        using var garden = new FogGarden([.. Enumerable.Range(0, 4).Select(_ => Ward("Dart", cooldown: 1))]);
        var cards = garden.Spawner.WaitingSpawnList;
        // Cooldowns of 0, 1, 2 and 3. The card at 0 is passed over, the next two fall by 2 but not
        // below zero, and the last is left alone.
        for (var i = 0; i < 4; i++) cards[i].CurrentCooldown = i;
        garden.Spawner.DecreaseRandomWaitingCooldown(2, 2);
        Assert.Equal([0, 0, 0, 3], cards.Select(card => card.CurrentCooldown));
        garden.Spawner.IncreaseWaitingCooldownPriority(2, 1); // their definition has no cooldown of its own
        Assert.Equal([0, 0, 0, 3], cards.Select(card => card.CurrentCooldown));
    }

    /// <summary>There is an achievement for twenty things on the field.</summary>
    [Fact]
    public void TwentyWardsFindRoom()
    {
        const int Fields = 200;
        eObjectRarity[] rarities = [eObjectRarity.Basic, eObjectRarity.Common, eObjectRarity.Uncommon, eObjectRarity.Rare, eObjectRarity.Curses];
        using var garden = new FogGarden([.. Enumerable.Range(0, 20).Select(i => Ward("Dart", rarity: rarities[i % 5]))]);
        var full = 0;
        for (var i = 0; i < Fields; i++)
        {
            garden.Spawner.RequestSpawn(20);
            // Counts the rounds in which all twenty found a place; a ward that finds none is
            // simply missing.
            if (garden.OnField.Count() == 20) full++;
            garden.Spawner.RemoveSpawnedObjects(-1);
            // Removed wards burn for a moment before their objects go, so time has to pass before
            // the next round.
            garden.Run(0.7f);
        }
        // Places are drawn by chance, so a few failures are allowed: at least 196 of the 200
        // rounds must be full.
        Assert.InRange(full, Fields * 0.98, Fields);
    }
}
