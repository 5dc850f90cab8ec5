/*
 * Tests what happens to wards once they are taken: their order in the tray, the strength they
 * bring along and the extra ward that a row of one rarity earns. Each test fills a FogGarden with
 * wards of its own, deals them with BeginTurn and takes them with Touch, which needs no arrow.
 * Orbs and combos need time to arrive, so the garden must run before their places or counts are
 * read.
 */
using static Game.Tests.FogGarden;

namespace Game.Tests;

public class TrayTests
{
    [Fact]
    public void MarkedWardsAreUsedFirstOrLast()
    {
        using var garden = new FogGarden(
            Ward("A", effects: new ApplyFirstEffect()), Ward("B"), Ward("C", effects: new ApplyLastEffect()), Ward("D"), Ward("E", effects: [new ApplyFirstEffect(), new ApplyLastEffect()]));
        garden.BeginTurn(isFirst: true);
        foreach (var name in "ABCDE") garden.Touch(garden[name.ToString()]);
        Assert.False(garden.Tray.IsFinishedDeckMove);
        garden.Run(0.6f);
        Assert.True(garden.Tray.IsFinishedDeckMove);

        garden.Tray.SortCollectedScrolls();
        // E bears both marks and goes with the first. Within each group the order of taking holds:
        // A before E, B before D.
        Assert.Equal(["A", "E", "B", "D", "C"], garden.InTray);
        garden.Run(0.6f);
        var places = garden.Tray.CollectedScrolls.Select(entry => entry.orbObject.Object.Position.X).ToArray();
        // The orbs have to follow the new order from left to right, not only the list.
        Assert.Equal(places.Order(), places);
        Assert.Empty(garden.Faults);
    }

    /// <summary>What a ward has gained and lost on the field goes with it, and the same source counts once.</summary>
    [Fact]
    public void AWardTakesItsStrengthFromTheField()
    {
        using var garden = new FogGarden(Ward("Dart"));
        garden.BeginTurn(isFirst: true);
        var ward = garden["Dart"];
        ward.AddAmplifyDamageSource(garden, 3);
        ward.AddAmplifyDamageSource(garden, 3);
        ward.FallWater(1, 1);
        garden.Touch(ward);
        ward.AddAmplifyDamage(5);
        garden.Touch(ward);
        var entry = Assert.Single(garden.Tray.CollectedScrolls);
        // The 3 counts once although it was added twice, and the water takes 1 from each side: 3 -
        // 1 = 2 and 0 - 1 = -1. The 5 comes after the ward was taken and is lost, and the second
        // touch adds no entry.
        Assert.Equal((2, -1), (entry.extraDamage, entry.extraShield));
    }

    [Fact]
    public void ThreeOfARarityInARowMakeAWardOfTheirOwn()
    {
        using var garden = new FogGarden(
            Ward("A", rarity: eObjectRarity.Common), Ward("B", rarity: eObjectRarity.Common), Ward("C", rarity: eObjectRarity.Common), Ward("D", rarity: eObjectRarity.Rare));
        // Without the game's own combo wards, the one added below is the only choice, so the
        // result does not hang on chance. It has to be done before the row is complete.
        GameDataManager.instance.Catalogue.Wards.RemoveAll(ward => ward.GetEffectsByLevel(0) is [IComboEffect, ..]);
        GameDataManager.instance.Catalogue.Wards.Add((ScrollSO)Ward("Chorus", rarity: eObjectRarity.Common, effects: new Chorus()).SO);
        garden.BeginTurn(isFirst: true);

        List<string> counted = [];
        foreach (var name in "ABCD")
        {
            garden.Touch(garden[name.ToString()]);
            var counter = garden.Combos.comboPanel;
            counted.Add($"{counter.frame.Picture?.Name}: {counter.comboVyn.Text}{(counter.chorus.Object.ActiveInTree ? ", a chorus" : "")}");
        }
        Assert.Equal(["ward-common: 1 in a row", "ward-common: 2 in a row", "ward-common: 3 in a row, a chorus", "ward-rare: 1 in a row"], counted);
        // The chorus is on its way for about half a second: not there after 0.48, but there after
        // 0.52.
        garden.Run(0.48f);
        Assert.Equal((4, true), (garden.Tray.TotalCollectCount, garden.Combos.IsComboOnItsWay));
        garden.Run(0.04f);
        Assert.Equal((5, false), (garden.Tray.TotalCollectCount, garden.Combos.IsComboOnItsWay));

        // The rare ward stays alone, and the chorus belongs to no row.
        garden.Combos.ClearCombo();
        garden.Run(1);
        var chorus = garden.Tray.CollectedScrolls[^1];
        Assert.Equal((5, "Chorus", 3), (garden.Tray.TotalCollectCount, chorus.scrollSO.CodeName, chorus.scrollSO.GetEffectsByLevel(0)[0].value));
        Assert.Empty(garden.Faults);
    }

    /// <summary>Remembers how many wards it was made of.</summary>
    private sealed class Chorus : BaseDeckEffect, IComboEffect
    {
        public event Action<int>? OnChangedDisplayValue;
        public int DisplayValue { get; set; }
        /// <summary>
        /// Keeps the length of the row as the effect's value, where the test finds the 3.
        /// </summary>
        public void Init(Entity entity, ScrollSO scrollSO, int comboCount) => value = comboCount;
        public void ComputeValue() => OnChangedDisplayValue?.Invoke(DisplayValue);
    }
}
