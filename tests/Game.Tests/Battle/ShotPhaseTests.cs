/*
 * Follows the player's turn from the aim to its end: extra shots, turns without a shot, statuses
 * that take the turn away, and what a shot earns when it clears the field. The tests start a
 * PlayedBattle, act through Shoot, EndTurn or Collect, and wait with RunUntil or UntilAim for the
 * state they check. Some note events in a list as they happen, because the order counts. Where a
 * test must empty the field, it takes the wards by hand instead of leaving it to the shot.
 */
namespace Game.Tests;

/// <summary>What the player may do in its turn.</summary>
public sealed class ShotPhaseTests
{
    [Fact]
    public void ARelicGivesASecondShotAndAnnouncesIt()
    {
        using var battle = new PlayedBattle(new BattleSetup
        {
            Relics = "",
            Arrange = game => game.Satchel.Add(new RelicSO { ID = 29999, CodeName = "ThirdArm", Effect = new ExtraShotRelicEffect { turnInterval = 1 } }),
        });
        List<string> seen = [];
        var banner = battle.Battle.uiTurnPanel!;
        battle.Battle.OnShotStarted += () => seen.Add("shot");
        battle.Battle.OnMyTurnEnded += () => seen.Add("end");
        for (var shot = 0; shot < 2; shot++)
        {
            Assert.True(battle.UntilAim());
            battle.Shoot(60);
            // Only the first shot is followed by a banner to wait for. Its alpha is set to 1, so
            // that a banner that is still fading in compares equal.
            if (shot == 0 && battle.Game.RunUntil(() => banner.Object.Active)) seen.Add($"{banner.BattleTurnTxt.Text} {banner.BattleTurnTxt.Color with { A = 1 }}");
        }
        Assert.True(battle.Game.RunUntil(() => seen.Contains("end")));
        // A single end, and only after the second shot: the extra shot belongs to the same turn.
        Assert.Equal(["shot", $"Extra Shot {new Color(1, 0.8f, 0)}", "shot", "end"], seen);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Also in the middle of an aim, which must not be left half open.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheTurnCanEndWithoutAShot(bool isAiming)
    {
        using var battle = new PlayedBattle(new BattleSetup()).AtAim();
        if (isAiming)
        {
            battle.Player.GlobalClickHandler!.StartAiming();
            battle.Player.GlobalClickHandler.AimingKeyBoard(240, 1);
            Assert.True(battle.Player.IsAiming);
        }
        battle.EndTurn();
        // Asked a second time on purpose. The count of 2 turns below shows that no further turn
        // was skipped.
        battle.EndTurn();
        Assert.False(battle.Player.IsAiming);
        Assert.False(battle.Player.reticle!.Object.Active);
        Assert.False(GameDataManager.instance.DescManager.HideDesc);

        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState == eTurnState.EnemyTurn));
        Assert.True(battle.UntilAim());
        Assert.Equal(2, battle.Player.PlayerTurnCount);
        // A turn that ends without a shot counts as a turn but not as a shot.
        Assert.Equal(0, battle.Player.PlayerShotCount);
        battle.Shoot(60);
        Assert.Equal(1, battle.Player.PlayerShotCount);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void AFaintedPlayerLosesItsTurn()
    {
        using var battle = new PlayedBattle(new BattleSetup { Statuses = "Fainting" });
        var hasEnded = false;
        battle.Battle.OnMyTurnEnded += () => hasEnded = true;
        Assert.True(battle.UntilAim());
        // The lost turn is not counted and raises no end of turn, so the first aim still belongs
        // to turn 1.
        Assert.Equal(1, battle.Player.PlayerTurnCount);
        Assert.False(hasEnded);
        Assert.False(battle.Player.StatusMgr.HasDebuffType(eDebuffType.Fainting));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void ADisarrayedShotAimsItself()
    {
        using var battle = new PlayedBattle(new BattleSetup { Statuses = "Disarray" });
        // The test never calls Shoot here, so the shot can only come from the status.
        Assert.True(battle.Game.RunUntil(() => battle.Player.PlayerShotCount == 1));
        Assert.True(battle.UntilAim());
        // By the next aim the player must be able to touch the screen again.
        Assert.False(battle.Battle.touchBlockPanel!.Active);
        Assert.Equal(2, battle.Player.PlayerTurnCount);
        Assert.Empty(battle.Faults);
    }

    /// <summary>The bounces that it had left are not lost to the wards that count them. A ball still has to fall.</summary>
    [Theory]
    [InlineData("Wren", true)]
    [InlineData("Flint", true)]
    [InlineData("Clover", true)]
    [InlineData("Pebble", false)]
    public void AShotThatCanReachNothingMoreIsOver(string pupil, bool isOver)
    {
        using var battle = new PlayedBattle(new BattleSetup { Pupil = pupil, Deck = "PaperScreen", Relics = "" }).AtAim();
        var ward = (Scroll)battle.Battle.ScrollSpawner.SpawnedList[0].CurrentItem!;
        battle.Shoot(60);
        var shot = battle.Player.WeaponBehavior!.AliveDragProjectiles[0];
        Assert.True(battle.Game.RunUntil(() => shot.FogEntryState == eFogEntryState.Inside, 2));
        battle.Game.RunFrames(3);
        // One ward still lies there, so the shot must go on. Without this check, an end for some
        // other reason would pass as the one that is tested.
        Assert.True(shot.Exists);
        // The ward is taken without the shot, which keeps its bounces and finds the field empty.
        ward.HitEvent(null, eCollectionSource.DirectProjectileHit);
        battle.Player.ScrollCollector!.Collect(ward);
        battle.Game.RunFrames(2);
        Assert.Equal(isOver, !shot.Exists);
        // The bounces that were left are added to the turn, one fewer than the most it may have: a
        // shot with 5 would give 4.
        if (isOver) Assert.Equal(shot.MaxCollisions - 1, battle.Player.TurnBounceCount);
        Assert.True(battle.UntilNext());
        Assert.Empty(battle.Faults);
    }

    /// <summary>Each ward comes quicker than the one before, up to twice the speed that the player wants, also when it changes its mind.</summary>
    [Fact]
    public void ALongRowGathersSpeed()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "PaperScreen", Relics = "" }).AtAim();
        List<float> speeds = [];
        battle.Player.OnUseDeck += () =>
        {
            speeds.Add(MathF.Round(Time.Scale, 2));
            if (speeds.Count == 5) Scenes.FindFirst<GameSpeedBtn>()!.gameSpeedBtn.Click();
        };
        // Straight down, away from the field. The six wards of the row come from Collect.
        battle.Shoot(270, 0.5f);
        battle.Collect("PaperScreen", 6);
        Assert.True(battle.Game.RunUntil(() => speeds.Count == 6));
        // Each ward adds a third of the wanted speed, until the fourth reaches twice that speed.
        // The click at the fifth raises the wanted speed from 1 to 2, so the sixth already runs at
        // 2 * 2 = 4.
        Assert.Equal([1, 1.33f, 1.67f, 2, 2, 4], speeds);
        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState == eTurnState.EnemyTurn));
        // After the row the gathered speed is gone and only the player's new choice remains.
        Assert.Equal(2, Time.Scale);
    }

    /// <summary>A shot that leaves the field bare pays for what lay there when it began.</summary>
    [Theory]
    [InlineData("", 0, 0)]
    [InlineData("PaperScreen", 0, 1)]
    [InlineData("PaperScreen*5", 5, 1)]
    [InlineData("PaperScreen*8", 10, 1)]
    public void AnEmptyFieldPays(string deck, int coins, int counted)
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = deck, Enemies = "JarImp" }).AtAim();
        var run = GameDataManager.instance.Saves.Run;
        var before = run.gold;
        battle.Shoot(60);
        // It has to come after the shot, as the pay depends on what lay there when the shot began.
        // One ward counts as a sweep but pays nothing, five pay 5 and eight pay 10, while a field
        // that was bare from the start does not count.
        Sweep(battle);
        Assert.True(battle.UntilNext());
        Assert.Equal(coins, run.gold - before);
        Assert.Equal(counted, run.expQuestData.clearDeckCount);
        Assert.Empty(battle.Faults);
    }

    /// <summary>The last foe falls by the same shot.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void ARewardHidesNoCleanSweep(int speed)
    {
        // The speed has to be in the save before the battle starts. Both a slow and a quicker game
        // must leave time for the banner.
        using var battle = new PlayedBattle(new BattleSetup { Deck = "PaperScreen*8", Enemies = "BroomImp", Arrange = game => game.Saves.Slot.speedIndex = speed }).AtAim();
        battle.Shoot(60);
        Sweep(battle);
        battle.Game.RunFrames(5);
        battle.Enemies[0].ConsumeHP(999, attacker: null);
        var banner = battle.Battle.bonusGoldSystem!.uiCleanSweepPanel!;
        // The banner must come up first and be gone when the battle is over, so the end has to
        // wait for it.
        Assert.True(battle.Game.RunUntil(() => banner.IsInTheWay));
        Assert.True(battle.Game.RunUntil(() => battle.IsOver));
        Assert.False(banner.Object.Active);
    }

    /// <summary>Takes all that lies on the field.</summary>
    private static void Sweep(PlayedBattle battle)
    {
        // Goes through a copy, because taking a ward changes the list of what lies on the field.
        foreach (var card in battle.Battle.ScrollSpawner.SpawnedList.ToArray())
        {
            var ward = (Scroll)card.CurrentItem!;
            // The hit comes first and the tray second. There is no arrow behind it, hence the
            // null.
            ward.HitEvent(null, eCollectionSource.DirectProjectileHit);
            battle.Player.ScrollCollector!.Collect(ward);
        }
    }
}
