/*
 * Builds wards out of single effects, uses them in a small battle and compares what changed with a
 * short text. In that text HP, shield and power appear as differences, statuses with the value
 * they now have, or with "no" once they have gone. Where chance picks the target, or a blow may
 * land elsewhere, the tests compare sums over the foes instead. Each test gets its own trial,
 * since xUnit creates the class anew for each case.
 */
namespace Game.Tests;

/// <summary>What effects can do beyond the wards that exist.</summary>
public sealed class EffectTests : IDisposable
{
    private readonly WardTrial trial = new();

    public void Dispose() => trial.Dispose();

    [Fact]
    public void AStatusCarriesEffectsThroughTheNextTurns()
    {
        var incense = GameDataManager.instance.Catalogue.Statuses.Single(status => status.CodeName == "Incense");
        var card = WardTrial.Card(new DurationWrapperEffect
        {
            duration = 2,
            showTimingText = true,
            targetBuffSO = incense,
            nestedEffects = [new ShieldEffect { value = 3 }, new StrengthEffect { value = 1 }],
        });
        Assert.Equal("For 2 turns at turn start: gain 3 shield, gain 1 <link=\"Power\">Power</link>.", card.SO.EffectDesc(0));
        Assert.Equal("ExecuteDeckEffect 2", trial.Use(card));
        // Each element passes one turn, so the order matters. In the second turn the old 3 shield
        // lapse as 3 new ones come, which leaves no difference, and only the power shows. In the
        // third the last shield lapses with nothing to replace it, while the power stays.
        Assert.Equal(["shield 3, power 1, ExecuteDeckEffect 1", "power 1, no ExecuteDeckEffect", "shield -3"], Enumerable.Range(0, 3).Select(_ => trial.WhatChanges(trial.PassTurn)));
    }

    [Theory]
    [InlineData(4, "")]
    [InlineData(5, "power 2")]
    public void AConditionCanAskForShield(int shield, string expected)
    {
        trial.Player.AddShield(shield);
        // The wrapper is given no threshold, so its default counts: 4 shield are too few, 5 let
        // the nested effect run.
        Assert.Equal(expected, trial.Use(WardTrial.Card(new ConditionalWrapperEffect
        {
            conditionType = ConditionalWrapperEffect.eConditionType.ShieldCount,
            nestedEffects = [new StrengthEffect { value = 2 }],
        })));
    }

    [Fact]
    public void PoisonCanReachEveryoneItsUserToo()
    {
        var card = WardTrial.Card(new PoisonEffect { value = 3, targetCount = -1, includeSelf = true });
        // A count of -1 reaches all three foes; includeSelf adds the player, whose Poison stands
        // first without a prefix.
        Assert.Equal("Poison 3, foe 1 Poison 3, foe 2 Poison 3, foe 3 Poison 3", trial.Use(card));
    }

    [Fact]
    public void PoisonCanFallWhereChanceWants()
    {
        trial.Use(WardTrial.Card(new PoisonEffect { value = 2, targetCount = 5, useRandomTarget = true }));
        // Five draws among three foes must hit somebody twice, so only the sum is certain: 5 * 2 =
        // 10.
        Assert.Equal(10, trial.Enemies.Sum(static enemy => enemy.StatusMgr.GetDebuffValue(eDebuffType.Poison)));
    }

    /// <summary>A late watch takes three percent off, and never HP.</summary>
    [Theory]
    [InlineData(30, 55, 8, "hp 16")]
    [InlineData(30, 57, 8, "hp 17")]
    [InlineData(30, 100, 9, "hp 27")]
    [InlineData(2, 100, 9, "")]
    public void AShareOfTheMaxHpHeals(int percent, int maxHp, int watch, string expected)
    {
        GameDataManager.instance.Run.Watch.SetAbyssLevel(watch);
        trial.Player.SetStat(new(maxHp, 5));
        // 30 percent of 55 is 16.5 and heals 16; 30 percent of 57 is 17.1 and heals 17. At watch 9
        // the 30 become 27, and 2 - 3 would be below zero, which heals nothing instead of hurting.
        // Current HP of 5 leaves room for each of these.
        Assert.Equal(expected, trial.Use(WardTrial.Card(new HealPercentageEffect { value = percent })));
    }

    [Fact]
    public void EveryMatGivesShield()
    {
        trial.Player.DeckEffectManager!.SpawnReflectMat(3);
        // Three mats at 4 shield each make 12.
        Assert.Equal("shield 12", trial.Use(WardTrial.Card(new ShieldByReflectMatEffect { value = 4 })));
    }

    [Fact]
    public void SomethingBrokenBringsASecondStrike()
    {
        var card = WardTrial.Card(new ObstacleDestroyBonusAttackEffect { value = 4 });
        Assert.Equal("foes -4 0 0", trial.Use(card));
        BattleSystem.NotifyObstacleDestroyed();
        // The HP of all foes are added up, so that it does not matter whom the second strike
        // meets: two strikes of 4 take 8.
        var hp = trial.Enemies.Sum(static enemy => enemy.CurrentHp);
        trial.Use(card);
        Assert.Equal(hp - 8, trial.Enemies.Sum(static enemy => enemy.CurrentHp));
    }

    [Fact]
    public void ACandleBurnsOnce()
    {
        var deck = GameDataManager.instance.Satchel.Wards;
        deck.AddDeck(WardTrial.Card(new AttackEffect { value = 9 }, new RemoveFromDeckEffect()).SO, 0);
        var card = new SpawnObjectInfo(deck.DeckList[0]);
        // The waiting card is made from the deck's own entry, so burning it has to empty both
        // lists.
        trial.Battle.ScrollSpawner.WaitingSpawnList.Add(card);
        Assert.Equal("foes -9 0 0", trial.Use(card.deckData));
        Assert.Empty(deck.DeckList);
        Assert.Empty(trial.Battle.ScrollSpawner.WaitingSpawnList);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void ATurnWithoutAnAttackMakesTheNextOneCritical(bool attacks, bool isSure)
    {
        trial.Use(WardTrial.Card(new GuaranteedCriticalBuffEffect { value = 2 }));
        if (attacks) trial.Use(WardTrial.Strike());
        trial.PassTurn();
        Assert.Equal(isSure, trial.Player.StatusMgr.HasBuffType(eBuffType.GuaranteedCritical));
    }

    /// <summary>It strikes in the two turns of its life, and bursts right after the second.</summary>
    [Fact]
    public void ALanternLeavesItsEmbers()
    {
        // With a single foe left, strikes and embers all land where the HP are counted.
        trial.LeaveOne();
        trial.Enemies[0].SetStat(new(30, 30));
        trial.Use(WardTrial.Card(new SummonEffect { summonDuration = 2, value = 3 }, new WispExplodeEffect { value = 1 }, new WispExplodeEffect { value = 2 }));
        trial.PassTurn();
        Assert.Equal(27, trial.Enemies[0].CurrentHp);
        trial.PassTurn();
        // Two strikes of 3, then bursts of 3 and 4, leave 30 - 6 - 7 = 17. The 27 after the first
        // turn shows that nothing had burst by then.
        Assert.Equal(30 - 2 * 3 - (1 + 2) - (2 + 2), trial.Enemies[0].CurrentHp);
    }

    /// <summary>Whatever strengthens the loan goes with it.</summary>
    [Fact]
    public void BorrowedPowerIsGivenBackExactly()
    {
        trial.Player.AddPower(10);
        trial.Take(new(trial.WardNamed("BorrowedFury"), 0));
        Assert.Equal("power 6, StrengthDown 4, StrengthAmplify 1 x2", trial.Use("RisingDrum"));
        trial.PassTurn();
        // Power went from 10 to 16, of which StrengthDown takes back the 4 that were lent. The
        // other 2 stay.
        Assert.Equal(12, trial.Player.PowerPoint);
    }

    /// <summary>It strikes before the shield of its strikes falls.</summary>
    [Fact]
    public void ALanternShieldsWithEveryStrike()
    {
        // Shield would otherwise lapse as turns pass. With this buff the gains of both turns, 2 *
        // 4 = 8, can be counted together at the end.
        trial.Player.StatusMgr.AddBuff(eBuffType.ExtendShield, 9);
        trial.Use(WardTrial.Card(new SummonEffect { summonDuration = 3, value = 1 }, new WispShieldOnAttackEffect { value = 4 }));
        trial.PassTurn();
        trial.PassTurn();
        Assert.Equal(8, trial.Player.ShieldPoint);
    }

    [Fact]
    public void LanternsSplitTheShotThatTakesTheWard()
    {
        for (var i = 0; i < 2; i++) trial.Player.DeckEffectManager!.SummonWisp(trial.Player, duration: 2, damage: 1);
        // The ward is only taken, not used from the tray: the split happens at the touch. Two
        // lanterns give three shots, one more than there are lanterns.
        trial.Take(WardTrial.Card(new WispCountBonusSplitProjectileEffect { value = 1 }));
        Assert.Equal(3, Scenes.FindAll<SplitProjectile>().Count);
    }

    /// <summary>Blocked hits count as well; whoever bears the mark itself bears the burst alone.</summary>
    [Fact]
    public void TheThirdKnockBursts()
    {
        var knock = WardTrial.Card(new AttackAllOnAttackingTriple { value = 8 });
        trial.Use(knock);
        trial.Enemies[0].AddShield(2);
        // The shield swallows two of the three knocks of 1, yet all three count. Foe 1 loses 1 to
        // the third and 8 to the burst, the others only the 8.
        Assert.Equal("foes -9 -8 -8, foe 1 shield -2, foe 1 no DelayedBlast", trial.WhatChanges(() => { for (var i = 0; i < 3; i++) trial.Player.Attack(trial.Enemies[0], 1); }));
        Assert.Equal("DelayedBlast 3", trial.Copy((ScrollSO)knock.SO, share: 2));
        // Three hits of 1 and a burst of 8 make 11: the doubled share raised neither the count of
        // 3 nor the burst.
        Assert.Equal("hp -11, no DelayedBlast", trial.WhatChanges(() => { for (var i = 0; i < 3; i++) trial.Enemies[0].Attack(trial.Player, 1); }));
    }

    /// <summary>The player's own damage is no new reason for damage.</summary>
    [Fact]
    public void ACopiedScarHurtsOnceForEachWound()
    {
        trial.Copy((ScrollSO)WardTrial.Card(new ApplyDamageOnPlayerHpLossEffect { debuffType = eDebuffType.SharedSuffering, value = 4 }).SO);
        // The wound of 1 brings 4 more. If those 4 counted as a new wound, the loss would go
        // beyond 5.
        Assert.Equal("hp -5", trial.WhatChanges(() => trial.Enemies[0].Attack(trial.Player, 1)));
    }

    [Fact]
    public void AMarkIsForTheLiving()
    {
        // The foe in front falls first, so the mark has to pass over it to foe 2.
        trial.Enemies[0].TakeDamage(9999, trial.Player);
        Assert.Equal("foe 2 Suppression 4", trial.Use(WardTrial.Card(new ApplyTempSuppressionEffect { value = 4 })));
    }
}
