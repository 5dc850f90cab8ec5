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
        Assert.Equal(["shield 3, power 1, ExecuteDeckEffect 1", "power 1", "shield -3"], Enumerable.Range(0, 3).Select(_ => trial.WhatChanges(trial.PassTurn)));
    }

    [Theory]
    [InlineData(4, "")]
    [InlineData(5, "power 2")]
    public void AConditionCanAskForShield(int shield, string expected)
    {
        trial.Player.AddShield(shield);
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
        Assert.Equal("Poison 3, foe 1 Poison 3, foe 2 Poison 3, foe 3 Poison 3", trial.Use(card));
    }

    [Fact]
    public void PoisonCanFallWhereChanceWants()
    {
        trial.Use(WardTrial.Card(new PoisonEffect { value = 2, targetCount = 5, useRandomTarget = true }));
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
        Assert.Equal(expected, trial.Use(WardTrial.Card(new HealPercentageEffect { value = percent })));
    }

    [Fact]
    public void EveryMatGivesShield()
    {
        trial.Player.DeckEffectManager!.SpawnReflectMat(3);
        Assert.Equal("shield 12", trial.Use(WardTrial.Card(new ShieldByReflectMatEffect { value = 4 })));
    }

    [Fact]
    public void SomethingBrokenBringsASecondStrike()
    {
        var card = WardTrial.Card(new ObstacleDestroyBonusAttackEffect { value = 4 });
        Assert.Equal("foes -4 0 0", trial.Use(card));
        BattleSystem.NotifyObstacleDestroyed();
        var hp = trial.Enemies.Sum(static enemy => enemy.CurrentHp);
        trial.Use(card);
        Assert.Equal(hp - 8, trial.Enemies.Sum(static enemy => enemy.CurrentHp));
    }
}
