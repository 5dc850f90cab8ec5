/*
 * Checks effects whose target is another ward, whether it lies on the field, waits for its turn or
 * is just being used. Most tests put wards on the field, through Lay or through the spawner's
 * waiting list, touch them and read the change that using the tray brings. The spawner's two lists
 * are the state they share: SpawnedList for the field, WaitingSpawnList for what is to come, with
 * a cooldown for each card. A ward's definition is shared between cards, while gains and changes
 * belong to the single ward on the field.
 */
using static Game.Tests.FogGarden;

namespace Game.Tests;

/// <summary>What wards do to other wards: on the field, and while they wait.</summary>
public sealed class FieldEffectTests : IDisposable
{
    private readonly WardTrial trial = new();

    private ScrollSpawner Spawner => trial.Battle.ScrollSpawner;

    public void Dispose() => trial.Dispose();

    /// <summary>What is ready is left alone by the player; an enemy lets it wait again.</summary>
    [Fact]
    public void WaitingWardsComeSoonerOrLater()
    {
        var hands = WardTrial.Card(new DecreaseScrollCooldownEffect { targetCount = 2, reduceAmount = 3 });
        // The ready ward is skipped and does not use up a target: 2 falls to 0, not below, 5 falls
        // to 2, and the last one is out of reach.
        Assert.Equal([0, 0, 2, 1], CooldownsAfter(() => trial.Use(hands)));
        // In an enemy's hands the first two get 3 more turns, the ready one included: 0 becomes 3
        // and 2 becomes 5. A share of 2 changes neither the targets nor the turns.
        Assert.Equal([3, 5, 5, 1], CooldownsAfter(() => trial.Copy((ScrollSO)hands.SO, share: 2)));

        var ferment = WardTrial.Card(new PoisonConditionCooldownEffect { targetCount = 2 });
        // Without poison damage two wards come 1 turn sooner; after the player has suffered some,
        // 2 turns: 5 becomes 4, then 3.
        Assert.Equal([0, 1, 4, 1], CooldownsAfter(() => trial.Use(ferment)));
        trial.Player.ApplyPoisonDamage(1);
        Assert.Equal([0, 0, 3, 1], CooldownsAfter(() => trial.Use(ferment)));

        IEnumerable<int> CooldownsAfter(Action use)
        {
            // Each call starts again from the same four cards, so the results do not build on one
            // another.
            Spawner.WaitingSpawnList.Clear();
            foreach (var turns in (int[])[0, 2, 5, 1]) Spawner.WaitingSpawnList.Add(new(new(new ScrollSO { ID = 10000, Cooldown = 1 }, 0), turns));
            use();
            return Spawner.WaitingSpawnList.Select(static card => card.CurrentCooldown);
        }
    }

    [Fact]
    public void BasicWardsOnTheFieldGiveMoreShield()
    {
        var (plain, rare) = (Lay(Ward("Screen", effects: new ShieldEffect { value = 5 })), Lay(Ward("Wall", rarity: eObjectRarity.Rare, effects: new ShieldEffect { value = 5 })));
        trial.Use(WardTrial.Card(new IncreaseBasicShieldInFogEffect { value = 3 }));
        // The rare ward gives shield too, but goes without the 3.
        Assert.Equal((3, 0), (plain.GetAmplifyShield(), rare.GetAmplifyShield()));
    }

    /// <summary>A changed ward does what it has become, with all that it has gained, and comes back as itself.</summary>
    [Fact]
    public void WardsTurnIntoStrongBasicOnes()
    {
        var rare = Ward("Wall", rarity: eObjectRarity.Rare);
        Spawner.WaitingSpawnList.Add(new(rare));
        Spawner.RequestSpawn(1);
        trial.Use(WardTrial.Card(new ChangeRandomScrollsEffect { amplifyValue = 4 }));
        var changed = (Scroll)Spawner.SpawnedList[0].CurrentItem!;
        // The ward may turn into an attack or a shield, so it carries the 4 for both, and the
        // check below follows the type it has become.
        Assert.Equal((ScrollPool.Basic, 4, 4), (changed.ScrollSO.Pool, changed.GetAmplifyBonus(), changed.GetAmplifyShield()));

        var plain = changed.ScrollSO.GetEffectsByLevel(0)[0].value;
        trial.Touch(changed);
        Assert.Equal(changed.ScrollSO.DeckType == eDeckType.Attack ? $"foes -{plain + 4} 0 0" : $"shield {plain + 4}", trial.UseTray());
        // Only the ward on the field was changed: the card that waits again holds the very same
        // data as before.
        Assert.Same(rare, Spawner.WaitingSpawnList.Single().deckData);
    }

    /// <summary>What is wiped off waits again; what acts on its removal acts before the mark is set, whatever it had become.</summary>
    [Fact]
    public void WipedWardsHaveALastWord()
    {
        // Of the two attacks only this one has TriggerOnRemoval, so the wipe costs foe 1 10 HP and
        // not 20. The damage is the plain 10 because Vulnerable comes after it.
        var ember = new ScrollSO { ID = 10000, TriggerOnRemoval = true, levelEffects = [new() { Effects = [new AttackEffect { value = 10 }] }] };
        Lay(new(ember, 0));
        Lay(Ward("Dart", effects: new AttackEffect { value = 10 }));
        trial.Battle.CreateObstacles(2);
        Assert.Equal(
            "foes -10 0 0, foe 1 Vulnerable 2, wards -2, ghosts -2",
            trial.Use(WardTrial.Card(new ExtinctionScrollEffect { removeAll = true, buffs = [new VulnerableEffect { value = 2 }] })));
        Assert.Equal((2, "2"), (Spawner.WaitingSpawnList.Count, trial.Battle.UiWaitingSpawnDeckManager!.waitingSpawnDeckCount_Txt.Text));

        Spawner.RequestSpawn(2);
        Spawner.TurnIntoBasics(2, 0);
        // Both wards are basic by now, yet one is returned: what acts on removal is still known by
        // what it was.
        Assert.Single(Spawner.RemoveSpawnedObjects(-1));
    }

    /// <summary>The wards that are used from afar wait on; the ward that used them is still itself afterwards.</summary>
    [Fact]
    public void AMusterUsesWhatWaits()
    {
        trial.LetWait(2);
        Spawner.WaitingSpawnList[1].CurrentCooldown = 1;
        trial.Take(WardTrial.Card(new UseAllWaitingBasicAttackEffect(), new BasicAttackEffect { value = 5 }), damage: 3);
        Assert.Equal("foes -14 0 0", trial.UseTray());
        // Being used from afar neither removes the cards nor resets their cooldowns.
        Assert.Equal([0, 1], Spawner.WaitingSpawnList.Select(static card => card.CurrentCooldown));
    }

    /// <summary>The last enemy falls to the first of three wards: the other two leave the tray.</summary>
    [Fact]
    public void WhatAMusterNoLongerNeedsLeavesTheTray()
    {
        trial.LeaveOne();
        // 6 HP of 100 are few enough for the first ward to win the battle while two are still to
        // come.
        trial.Enemies[0].SetStat(new SaveStats(100, 6));
        trial.LetWait(3);
        trial.Take(WardTrial.Card(new UseAllWaitingBasicAttackEffect()));
        trial.Player.UseDeck();
        trial.Game.Run(0.6f);
        // The muster itself and the three wards it called.
        Assert.Equal(4, Orbs());
        Assert.True(trial.Game.RunUntil(() => trial.Battle.TurnState == eTurnState.Won));
        trial.Game.Run(1);
        Assert.Equal(0, Orbs());

        int Orbs() => trial.Player.ScrollCollector!.layout.entries.Children.Length;
    }

    /// <summary>What a ward says on the field it also does there.</summary>
    [Fact]
    public void AWardUpgradedOnTheFieldIsHitAsWhatItIs()
    {
        var way = Lay(new(trial.WardNamed("LongWayRound"), 0));
        Spawner.UpgradeRandomSpawnedScrolls(1);
        // The numbers are read from the definition at level 1, so the test still holds when they
        // are tuned. The ward was laid at level 0, and only the upgrade on the field can bring it
        // there.
        var upgraded = new WardNumbers(way.ScrollSO, level: 1).The<BounceConfirmShieldEffect>();
        trial.TouchAfter(upgraded.requiredBounceCount);
        trial.Touch(way);
        Assert.Equal($"shield {upgraded.targetShieldAmount}", trial.UseTray());
    }

    /// <summary>Copies are the same card, but each has only what it has gained itself.</summary>
    [Fact]
    public void CopiesOfAWardGainEachForItself()
    {
        GameDataManager.instance.Satchel.Wards.AddDeck(trial.WardNamed("PaperScreen"), 0);
        Spawner.SpawnCopiesOfPlayerDeckScrolls(2);
        var (one, other) = ((Scroll)Spawner.SpawnedList[0].CurrentItem!, (Scroll)Spawner.SpawnedList[1].CurrentItem!);
        one.Strengthen(0, 3);
        other.Strengthen(0, 4);
        // A third copy of the same card comes after the others were strengthened, and must not
        // disturb what they have gained.
        Spawner.SpawnCopiesOfPlayerDeckScrolls(1);
        Assert.Equal((3, 4), (one.GetAmplifyShield(), other.GetAmplifyShield()));
        trial.Touch(one);
        trial.Touch(other);
        // Two copies give the base value twice, and their own gains add 3 + 4 = 7.
        Assert.Equal($"shield {2 * one.ScrollSO.GetEffectsByLevel(0)[0].value + 7}", trial.UseTray());
    }

    /// <summary>A ward may be called back before its use is over.</summary>
    [Fact]
    public void AWardKeepsWhatItHasGainedToTheEndOfItsUse()
    {
        // No other ward waits, so the one that the first effect calls is this ward itself. The
        // attack that follows must still count the 3 gained before: 5 + 3 = 8.
        Spawner.WaitingSpawnList.Add(new(Ward("Call", effects: [new SpawnScrollEffect { value = 1 }, new AttackEffect { value = 5 }])));
        Spawner.RequestSpawn(1);
        var ward = (Scroll)Spawner.SpawnedList[0].CurrentItem!;
        ward.Strengthen(3, 0);
        trial.Touch(ward);
        Assert.Equal("foes -8 0 0, wards 1", trial.UseTray());
    }

    [Fact]
    public void WaterTakesFromShieldAndDamage()
    {
        foreach (var ward in new[] { Lay(Ward("Screen", effects: new ShieldEffect { value = 5 })), Lay(Ward("Dart", effects: [new AttackEffect { value = 5 }, new BasicAttackEffect { value = 5 }])) })
        {
            ward.FallWater(1, 1);
            trial.Touch(ward);
        }
        // The 1 is taken from each effect, not once from the ward: the attacks make 4 + 4 = 8, the
        // shield 5 - 1 = 4.
        Assert.Equal("foes -8 0 0, shield 4", trial.UseTray());
    }

    [Theory]
    [InlineData(2, 0, 5)]
    [InlineData(0, 2, 1)]
    [InlineData(0, 3, 0)]
    public void AWardChangesTheBouncesOfTheShotThatTakesIt(int more, int fewer, int left)
    {
        using var garden = new FogGarden(Ward("Coil", effects: [new AccelerationBounceEffect { value = more }, new DecreaseCollisionCountEffect { value = fewer }]));
        garden.BeginTurn(isFirst: true);
        // The change applies to the bounces the shot has left when it takes the ward: 3 + 2 = 5, 3
        // - 2 = 1, 3 - 3 = 0.
        Assert.Equal(left, garden.BouncesLeftAfter(garden["Coil"], bounces: 3));
    }

    /// <summary>
    /// Puts a ward straight on the field without letting it wait. The card needs both its
    /// CurrentItem and its entry in SpawnedList, since effects on the field find their wards
    /// through that list.
    /// </summary>
    private Scroll Lay(DeckData ward)
    {
        var card = new SpawnObjectInfo(ward);
        card.CurrentItem = Spawner.Spawn(card);
        Spawner.SpawnedList.Add(card);
        return (Scroll)card.CurrentItem!;
    }
}
