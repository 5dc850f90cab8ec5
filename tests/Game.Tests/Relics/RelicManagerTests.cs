namespace Game.Tests;

/// <summary>How relics come to a battle, and in which order they act there.</summary>
public class RelicManagerTests
{
    /// <summary>With no relic at all the battle begins half a second later; otherwise the icons of those that act at once rise first.</summary>
    [Theory]
    [InlineData(0, 0.5f)]
    [InlineData(1, 1.1f)]
    [InlineData(5, 1.9f)]
    public void TheFirstTurnWaitsForTheStartIcons(int relics, float seconds)
    {
        using var battle = With([.. Enumerable.Range(0, relics).Select(_ => new Tale())]);
        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState == eTurnState.PlayerTurn, 10));
        Assert.Equal(seconds, battle.Game.Session.Time.Now - GameTime.FrameLength, 0.05f);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void TheYoungestActsFirstAndWhoIsDoneRests()
    {
        List<string> told = [];
        using var battle = With(new Tale { Tell = told.Add, Name = "A" }, new Tale { Tell = told.Add, Name = "B", Turns = 2 },
            new CompoundRelicEffect { subEffects = [new Tale { Tell = told.Add, Name = "C" }, new Tale { Tell = told.Add, Name = "D", Turns = 3 }] });
        for (var turn = 0; turn < 4; turn++)
        {
            Assert.True(battle.UntilNext());
            told.Add("/");
            battle.EndTurn();
        }
        // A part that is done is asked again until the whole relic is, and knows itself that it has acted.
        Assert.Equal("C D B A / C D B / C D / /", string.Join(' ', told));
    }

    [Fact]
    public void APowerOfTheWeakComesAndGoesWithTheHp()
    {
        using var trial = new WardTrial(new CriticalOnLowHealthEffect { healthThreshold = 0.5f });
        var player = trial.Player;
        player.SetStat(new SaveStats(100, 60));
        string IsReady() => player.StatusMgr.HasBuffType(eBuffType.GuaranteedCritical) ? "ready" : "calm";

        List<string> states = [IsReady()];
        foreach (var change in new[] { -9, -1, -10, 10, 1, -1 })
        {
            if (change < 0) player.ConsumeHP(-change, null);
            else player.Heal(player, change);
            states.Add($"{player.CurrentHp} {IsReady()}");
        }
        Assert.Equal(["calm", "51 calm", "50 ready", "40 ready", "50 ready", "51 calm", "50 ready"], states);
    }

    /// <summary>Whoever recovers keeps the charges that came from elsewhere; those are spent first.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(2, 0, 0, 2)]
    [InlineData(2, 1, 0, 1)]
    [InlineData(0, 1, 2, 2)]
    public void APowerOfTheWeakTakesBackWhatItGave(int added, int spent, int addedLater, int left)
    {
        using var trial = new WardTrial(new CriticalOnLowHealthEffect { healthThreshold = 0.5f });
        var player = trial.Player;
        player.SetStat(new SaveStats(100, 60));
        player.ConsumeHP(20, null);
        if (added > 0) player.StatusMgr.AddBuff(eBuffType.GuaranteedCritical, added);
        for (; spent > 0; spent--) trial.Use(WardTrial.Strike());
        if (addedLater > 0) player.StatusMgr.AddBuff(eBuffType.GuaranteedCritical, addedLater);
        player.Heal(player, 50);
        Assert.Equal(left, player.StatusMgr.GetBuffValue(eBuffType.GuaranteedCritical));
    }

    /// <summary>A ward doubles what power the player gains in this turn: a relic that takes its own back leaves the rest.</summary>
    [Theory]
    [InlineData("ShortFuse")]
    [InlineData("CorneredRatCharm")]
    public void PowerForAWhileGoesAsItCame(string relic)
    {
        using var trial = new WardTrial(relics: relic);
        trial.Player.ConsumeHP(30, null);
        trial.Use(WardTrial.Card(new StrengthAmplifyEffect { value = 1, multiplier = 2 }, new StrengthEffect { value = 1 }));
        trial.Player.Heal(trial.Player, 30);
        if (relic == "ShortFuse") trial.PassTurn();
        Assert.Equal(2, trial.Player.PowerPoint);
    }

    /// <summary>What happens in a battle must never reach the definition, or it would go on in the next one.</summary>
    [Fact]
    public void EveryBattleHasItsOwnEffects()
    {
        var definition = new RelicSO { Effect = new CompoundRelicEffect { subEffects = [new SurviveLethalDamageEffect(), new TurnTimedShieldEffect { targetTurn = 3 }] } };
        var first = (CompoundRelicEffect)definition.CreateEffectInstance();
        first.subEffects[0].SetAvailable(false);
        var second = (CompoundRelicEffect)definition.CreateEffectInstance();
        Assert.True(second.subEffects[0].IsAvailable);
        Assert.Equal(3, ((TurnTimedShieldEffect)second.subEffects[1]).targetTurn);
    }

    [Fact]
    public void ALentRelicShowsTheBattlesItStays()
    {
        using var battle = new PlayedBattle(new BattleSetup
        {
            Relics = "SpringHeel",
            Arrange = game => game.Saves.Run.mysteryRelicList.Add(new(22102, 2)),
        });
        Assert.Equal([("SpringHeel", false, 0), ("OathOfBareSkin", true, 2)],
            battle.Player.RelicMgr.relics.Select(relic => (relic.RelicSO.CodeName, relic.IsTemporary, relic.Effect.DisplayCount)));
    }

    /// <summary>It is made ready twice, for the battle and when it is activated, and acts once.</summary>
    [Fact]
    public void ALentRelicActsOnce()
    {
        using var battle = new PlayedBattle(new BattleSetup { Relics = "", Arrange = game => game.Saves.Run.mysteryRelicList.Add(new(22003, 2)) }).AtAim();
        Assert.Equal(((StrengthOnBattleEffect)battle.Player.RelicMgr.relics.Single().Effect).addStrength, battle.Player.PowerPoint);
    }

    [Fact]
    public void PoisonAtTheStartIsStrengthenedToo()
    {
        using var trial = new WardTrial(relics: "FenCenser BlackMortar");
        var (censer, mortar) = (trial.Player.RelicMgr.GetRelic<ApplyPoisonToAllOnFirstTurnEffect>()!, trial.Player.RelicMgr.GetRelic<EnhanceDebuffEffect>()!);
        Assert.All(trial.Enemies, enemy => Assert.Equal(censer.baseAmount + mortar.additionalValue, enemy.StatusMgr.GetDebuffValue(eDebuffType.Poison)));
    }

    [Fact]
    public void ABattleCanBeWonBeforeTheFirstShot()
    {
        using var battle = With(new DamageAllOnBattleStartEffect { damageAmount = 99 });
        Assert.False(battle.UntilAim());
        Assert.True(battle.UntilOver());
        Assert.Equal(eTurnState.Won, battle.Battle.TurnState);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Halves go to the even number.</summary>
    [Fact]
    public void CoinsAndPricesAreRounded()
    {
        using var trial = new WardTrial(new CompoundRelicEffect { subEffects = [new GoldCostMultiplierEffect { multiplier = 3 }, new ShopDiscountEffect { discountRate = 0.2f }] });
        var relics = trial.Player.RelicMgr;
        Assert.Equal((120, 60), (relics.GetShopPrice(50), relics.GetShopPrice(25)));
        var scale = new GoldBonusEffect { bonusRate = 0.25f };
        relics.relics.Add(new(new RelicSO { Effect = scale }, scale, IsTemporary: false));
        Assert.Equal((12, 18), (GameDataManager.instance.Purse.Raise(10, relics), GameDataManager.instance.Purse.Raise(14, relics)));
    }

    /// <summary>The candle goes out with the first coin that is spent, and stays out when the run is taken up again.</summary>
    [Fact]
    public void AMiserIsPaidUntilTheFirstPurchase()
    {
        using var trial = new WardTrial(relics: "MisersCandle");
        var (game, candle) = (GameDataManager.instance, trial.Player.RelicMgr.relics.Single().Effect);
        var icon = Scenes.FindFirst<RelicItem>()!.iconImage;
        game.Purse.TrySpend(0); // somebody takes all coins where there are none
        Assert.Equal((true, Color.White), (candle.IsAvailable, icon.Color));
        game.Purse.TrySpend(1);
        Assert.NotEqual(Color.White, icon.Color);
        game.Run.ClearNode();
        Assert.True(game.Run.Resume());
        Assert.False(candle.IsAvailable);
    }

    [Theory]
    [InlineData(0.5f, 7, 4)]
    [InlineData(0.5f, 5, 3)]
    [InlineData(0.3f, 10, 7)]
    public void PaidHpAreRounded(float saved, int paid, int lost)
    {
        using var duel = new Duel(40);
        var relic = new SelfDamageReduceEffect { reduceRate = saved };
        duel.Player.RelicMgr.relics.Add(new(new RelicSO { Effect = relic }, relic, IsTemporary: false));
        Assert.Equal(lost, duel.Player.RelicMgr.ApplySelfDamageModifier(paid));
    }

    [Fact]
    public void ARelicIsOwnedOnce()
    {
        using var trial = new WardTrial();
        var relics = trial.Player.RelicMgr;
        var arm = GameDataManager.instance.Catalogue.Relics.Single(relic => relic.CodeName == "ThirdArm");
        Assert.NotNull(relics.AcquireRelic(arm));
        Assert.Null(relics.AcquireRelic(arm));
        Assert.Equal([arm], GameDataManager.instance.Satchel.Relics);
        Assert.Equal([arm.ID], GameDataManager.instance.Saves.Run.ownedRelicIDs);
    }

    /// <summary>Those that were there do not change: one that has acted at the start of the battle does not turn grey when the battle's reward comes.</summary>
    [Fact]
    public void WhatIsGainedOrLentJoinsTheBar()
    {
        using var trial = new WardTrial(relics: "ShortFuse");
        var (relics, bar) = (trial.Player.RelicMgr, Scenes.FindFirst<RelicRow>()!.Object);
        foreach (var gained in (string[])["ThirdArm", "MedicineGourd"]) relics.AcquireRelic(GameDataManager.instance.Catalogue.Relics.Single(relic => relic.CodeName == gained));
        relics.RegisterTemporaryRelic(GameDataManager.instance.Catalogue.FindLentRelic(22007)!);
        var icons = bar.GetAllInChildren<RelicItem>();
        Assert.Equal((4, "4"), (icons.Count, Scenes.FindFirst<RelicCount>()!.relicCountTxt.Text));
        Assert.All(icons, icon => Assert.Equal(Color.White, icon.iconImage.Color));
    }

    /// <summary>Neighbours on the bar act in the same moment: each can be made out, and the wards below them too.</summary>
    [Fact]
    public void RelicsThatActTogetherDoNotCoverEachOther()
    {
        using var battle = new PlayedBattle(new BattleSetup { Relics = "ThunderPebble ShortFuse GoblinClub PinCushion HawksEyelid" }).AtAim();
        battle.Game.Run(0.3f);
        var places = Scenes.FindAll<RelicEffectIcon>().Select(relic => relic.img.Object.Rect!.WorldBounds).OrderBy(bounds => bounds.Min.X).ToList();
        Assert.Equal(4, places.Count);
        Assert.All(places, place => Assert.True(Screen.ToPixels(place.Min).Y > 1080 - InfoStrip.Height));
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.First.Max.X <= pair.Second.Min.X));
    }

    private static PlayedBattle With(params BaseRelicEffect[] effects) => new(new BattleSetup
    {
        Deck = "",
        Relics = "",
        Arrange = game =>
        {
            foreach (var (i, effect) in effects.Index()) game.Satchel.Add(new RelicSO { ID = 29900 + i, CodeName = "HonestScale", Effect = effect });
        },
    });

    /// <summary>Writes down when it acts at the start of a battle, for some turns.</summary>
    private sealed class Tale : BaseStartBattleEffect
    {
        private int turn;

        public Action<string>? Tell { get; init; }
        public string Name { get; init; } = "";
        public int Turns { get; init; } = 1;

        public override bool OnPostTurnStart()
        {
            ApplyEffect();
            return ++turn >= Turns;
        }

        public override void ApplyEffect() => Tell?.Invoke(Name);
    }
}
