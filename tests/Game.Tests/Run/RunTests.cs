/*
 * Follows a run in slot 1 through its saves: what is written, when, and what a new start makes of
 * it. Each test begins with a game at the title and a new run of the first pupil, with 100 coins
 * and ten wards. Tests then act through the managers and look either at the number of writes, at
 * the stored records through Saved, or at the state after Boot or Restart. Both of these kill the
 * game and open another on the same folder. The tests near the end check rules of coins,
 * experience and HP.
 */
namespace Game.Tests;

public class RunTests : IDisposable
{
    private readonly StoreFolder folder = new();
    private PlayedGame game;

    /// <summary>
    /// xUnit makes a new instance for each test, so this runs before every one of them and no test
    /// sees the saves of another.
    /// </summary>
    public RunTests()
    {
        game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        Manager.Saves.Select(1);
        Manager.Run.Begin(Manager.Catalogue.Characters[0]);
    }

    /// <summary>
    /// Looked up at each use, because Boot puts another manager in place and a kept one would
    /// belong to the dead game.
    /// </summary>
    private static GameDataManager Manager => GameDataManager.instance;
    private static StageProgressData Run => Manager.Saves.Run;

    /// <summary>How often the disk has been written to.</summary>
    private int Writes => Directory.EnumerateFiles(folder.Path, "*.save").Max(file => int.Parse(Path.GetFileNameWithoutExtension(file)));

    public void Dispose()
    {
        game.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void AKilledRunGoesOnAsItWas()
    {
        Manager.Satchel.Wards.DeckList[2].Upgrade();
        Manager.Satchel.Add(Manager.Finds.Relics[0]);
        Manager.Purse.Add(7);
        // The 50 is the HP that is left. It becomes the current HP, while the maximum stays that
        // of the pupil.
        Manager.Run.ClearNode(50);
        Manager.Satchel.Note();
        Manager.Run.Save();
        var before = State();

        Restart();
        Assert.Equal(before, State());
        Assert.Equal((107, 50, Manager.Catalogue.Characters[0].DefaultStats.MaxHp), (Run.gold, Run.saveStats!.CurrentHp, Run.saveStats.MaxHp));

        static string State() => string.Join(", ", Manager.Satchel.Wards.DeckList.Select(deck => (deck.InstanceId, deck.SO.CodeName, deck.UpgradeLevel)))
            + string.Join(", ", Manager.Satchel.Relics) + Run.gold;
    }

    [Fact]
    public void AWardThatTheGameNoLongerHasIsAloneInGoing()
    {
        var owned = Manager.Satchel.Wards.DeckList.Count;
        // Put in the middle, so that the wards before and after it have to survive its removal.
        Run.playerDecks.Insert(3, new SaveDeckData("lost", 99999, 0));
        SaveService.Save("Progress_1", Run);
        Restart();
        Assert.Equal(owned, Manager.Satchel.Wards.DeckList.Count);
        Assert.DoesNotContain(Run.playerDecks, deck => deck.id == 99999);
        Assert.Contains(game.Session.Log.Lines, line => line.Level == LogLevel.Warning && line.Text.Contains("99999"));
    }

    /// <summary>Else a node could be played, and paid, twice.</summary>
    [Fact]
    public void AClearedNodeIsSavedInOneStrokeWithAllItBrought()
    {
        Manager.Saves.Map = NewMap();
        (Manager.Saves.Map.preEnemyIndex, Manager.Saves.Map.preRandomEventIndex, Manager.Saves.Map.preMysteryEventID) = (2, 3, 104);
        Manager.Saves.WriteMap();
        Manager.Purse.Add(30);
        Manager.Satchel.Wards.DeckList[2].Upgrade();
        Manager.Satchel.Remove(Manager.Satchel.Wards.DeckList[0]);
        // Counted after all the changes, so the one write allowed below is that of ClearNode.
        var writes = Writes;
        Manager.Run.ClearNode(50);
        Assert.Equal(writes + 1, Writes);
        // Comes first because the folder can be held by only one store. The new one then reads
        // what truly reached the disk.
        game.Kill();
        using var store = new KeyValueStore(folder.Path);
        var run = RecordText.Read<StageProgressData>(store.Text("Progress_1"));
        // 100 coins and 30 are 130. Ten wards less the first are nine, and so the upgraded ward
        // has moved from place 2 to place 1.
        Assert.Equal((130, 50, 9, 1), (run.gold, run.saveStats!.CurrentHp, run.playerDecks.Count, run.playerDecks[1].upgradeLevel));
        var map = RecordText.Read<Map>(store.Text("Map_1"));
        // The marks of the foes and events met go back to -1, or the next node would take over 2,
        // 3 and 104.
        Assert.Equal((true, -1, -1, -1), (map.preClearCheck, map.preEnemyIndex, map.preRandomEventIndex, map.preMysteryEventID));
    }

    /// <summary>Else coins would come twice, and an old map would open its lord once more in the next act.</summary>
    [Fact]
    public void NothingOfABattleIsSavedBeforeItsNodeIsCleared()
    {
        Manager.Saves.Map = NewMap();
        Manager.Run.EnterNode(Manager.Saves.Map.nodes[0]);
        BattleSetup.Meet(Manager, isAttackLimit: false, Manager.Catalogue.Enemies[0]);
        Manager.Run.MeetEnemies();
        Manager.Purse.Add(12);
        Manager.Run.EndAct();
        Manager.Run.Save(); // the reward is still being chosen
        // Neither the 12 coins nor the new act are stored yet, only that a node was entered. The
        // pattern "is var" fits any value and merely names the record, so default is never taken.
        Assert.Equal((0, 1, 100), Saved<StageProgressData>("Progress_1") is var before ? (before.currentFloor, before.currentNodeIndex, before.gold) : default);
        Manager.Run.ClearNode();
        Assert.Equal((1, 0, 112), Saved<StageProgressData>("Progress_1") is var after ? (after.currentFloor, after.currentNodeIndex, after.gold) : default);
        Assert.True(Saved<Map>("Map_1").preClearCheck);
    }

    [Fact]
    public void OnlyTheWayOnIsOpen()
    {
        var map = NewMap();
        var (first, lord) = (map.nodes[0], map.nodes[1]);
        Assert.Equal((true, false), (map.IsOpen(first), map.IsOpen(lord)));
        map.Enter(first);
        // Entering the same node again does not lengthen the path. The node stays open until it is
        // cleared, and only then does the next one open.
        map.Enter(first); // after a start in its midst
        Assert.Equal((1, true, false), (map.path.Count, map.IsOpen(first), map.IsOpen(lord)));
        map.Clear();
        Assert.Equal((false, true), (map.IsOpen(first), map.IsOpen(lord)));
        map.Enter(lord);
        Assert.False(map.IsOver());
        map.Clear();
        Assert.True(map.IsOver());
    }

    [Fact]
    public void ABattleThatWasCutOffWaitsWithTheSameFoes()
    {
        Manager.Run.TakeMap(NewMap());
        Manager.Run.EnterNode(Manager.Saves.Map!.nodes[0]);
        BattleSetup.Meet(Manager, isAttackLimit: false, Manager.Catalogue.Enemies[0]);
        Manager.Saves.Map.preEnemyIndex = 0;
        Manager.Run.MeetEnemies();
        // Changed after MeetEnemies has saved, so it is gone after the restart, while the chosen
        // foes, index 0, are still there.
        Manager.Saves.Run.saveStats!.SetCurrentHp(3);
        Restart();
        var map = Manager.Saves.OpenMap()!;
        Assert.Equal(
            (true, false, 0, Manager.Catalogue.Characters[0].DefaultStats.MaxHp),
            (map.IsOpen(map.nodes[0]), map.IsOpen(map.nodes[1]), map.preEnemyIndex, Run.saveStats!.CurrentHp));
    }

    /// <summary>
    /// All three can be parsed but not played: a map without nodes, one with an empty node, and one
    /// whose path leads to a point where no node is.
    /// </summary>
    [Theory]
    [InlineData("{}")]
    [InlineData("""{ "nodes": [{ "nodeType": 4 }, null] }""")]
    [InlineData("""{ "nodes": [{ "nodeType": 4 }], "path": [{ "x": 3, "y": 9 }] }""")]
    public void AMapThatLeadsNowhereGivesWayToANewOne(string text)
    {
        game.Session.Store.Set("Map_1", text);
        Assert.Null(Manager.Saves.OpenMap());
        Assert.Equal(text, game.Session.Store.Text("Map_1.unreadable"));
    }

    /// <summary>Whatever the player gained in the last frames of a scene that it has left is gained again when the node is begun anew.</summary>
    [Fact]
    public void AResumedRunKnowsOnlyWhatWasSaved()
    {
        Manager.Saves.LoadSlots();
        // These coins reach only the run in memory. Resume has to start from the stored one, which
        // has 100.
        Manager.Purse.Add(12);
        Manager.Run.Resume();
        Assert.Equal(100, Run.gold);
    }

    [Fact]
    public void TheMapOfOneSlotIsNeverSavedInAnother()
    {
        Manager.Saves.Map = new Map { bossNodeName = "first" };
        Manager.Saves.WriteMap();
        Manager.Saves.Select(2);
        // The map set last belongs to slot 1, and writing it under the key of slot 2 would give
        // that slot a foreign map.
        Manager.Saves.WriteMap(); // as when the player quits now
        Assert.True(game.Session.Store.Has("Map_1"));
        Assert.False(game.Session.Store.Has("Map_2"));
    }

    /// <summary>Strange meetings happen where the last battle was.</summary>
    [Fact]
    public void NoRunStandsInTheLandscapeOfAnother()
    {
        Manager.Saves.Select(2);
        Manager.Run.Begin(Manager.Catalogue.Characters[0]);
        Manager.Run.EndAct();
        Run.currentNodeIndex = 2;
        // ChooseBackground also remembers its choice as Place. That memory must not outlast the
        // change to the run in slot 1.
        Assert.Same(Manager.Run.ChooseBackground(), Manager.Run.Place);
        Manager.Saves.Select(1);
        Manager.Run.Resume();
        Assert.Same(Manager.Run.Stage!.BackgroundSpriteList[1], Manager.Run.Place);
    }

    /// <summary>Such as on a full disk.</summary>
    [Fact]
    public void TheNextSaveMakesGoodForOneThatFailed()
    {
        Manager.Saves.Map = NewMap();
        // Takes the name of the next save file, which makes exactly the following write fail.
        var obstacle = Directory.CreateDirectory(Path.Combine(folder.Path, $"{Writes + 1}.save")); // nothing can be written where a folder stands
        Manager.Run.ClearNode();
        Assert.NotNull(game.Session.Store.Fault);
        obstacle.Delete();
        // Asks only for the slot to be written, yet the map that failed before has to go out with
        // it.
        Manager.Saves.WriteSlot();
        game.Kill();
        using var store = new KeyValueStore(folder.Path);
        Assert.True(RecordText.Read<Map>(store.Text("Map_1")).preClearCheck);
    }

    [Fact]
    public void ANewRunFindsNoOldMapAndNoOldTime()
    {
        // Lets some time pass in the old run, so that a play time of 0 below proves a reset.
        game.Run(5);
        Manager.Saves.Map = NewMap();
        Manager.Saves.WriteMap();
        Manager.Saves.Slot.GatherShield("old ward", 5);
        Manager.Run.Restart(pupil: 1, watch: 16);
        Assert.Equal(0, Manager.Saves.Slot.GatheredShield("old ward"));
        Assert.False(game.Session.Store.Has("Map_1"));
        Assert.Null(Manager.Saves.Map);
        var run = Saved<StageProgressData>("Progress_1");
        var hp = Manager.Run.Watch.PlayerHp(Manager.Catalogue.Characters[1].DefaultStats.MaxHp);
        Assert.Equal((0, 1, 16, hp, 11), (run.playTime, run.selectCharacter, run.selectLevel, run.saveStats!.MaxHp, run.playerDecks.Count));
    }

    /// <summary>Run, map and what the run was worth go in one stroke, and none of them comes back with the next start.</summary>
    [Fact]
    public void AFinishedRunStaysFinished()
    {
        Manager.Saves.Map = NewMap();
        Manager.Run.ClearNode();
        var writes = Writes;
        // Changed in memory only. End has to write it together with the removal of run and map, or
        // a cut between them could lose the experience or bring the run back.
        Manager.Saves.Slot.characterExp[0] = 70;
        Manager.Run.End();
        Assert.Equal(writes + 1, Writes);
        // Not Restart, which insists on a run that can be resumed.
        Boot();
        Assert.Equal((70, false, false), (Manager.Saves.Slots[1].characterExp[0], game.Session.Store.Has("Progress_1"), game.Session.Store.Has("Map_1")));
        writes = Writes;
        Manager.Saves.Empty(1);
        Assert.Equal(writes + 1, Writes);
        Boot();
        Assert.Empty(Manager.Saves.Slots);
    }

    /// <summary>One ward of many hundred is less than one percent, and yet somebody has played here.</summary>
    [Fact]
    public void ASlotIsEmptyUntilSomebodySetsOut()
    {
        Manager.Saves.Select(2);
        // Slot 1 has a run. Slot 2 has just been selected, and that alone does not fill it.
        Assert.Equal([true, false, true], Enumerable.Range(0, 3).Select(Manager.Saves.IsEmpty));
        Manager.Saves.Slot.SaveCollectionByDeckId(10000);
        Assert.False(Manager.Saves.IsEmpty(2));
    }

    [Fact]
    public void ASlotThatCannotBeReadKeepsItsRun()
    {
        (Run.currentNodeIndex, Run.selectLevel) = (3, 2);
        Manager.Run.Save();
        game.Session.Store.Set("Slot_1", "{ torn");
        // Restart pulls the plug, so the torn text has to be on the disk before.
        game.Session.Store.Flush();
        Restart();
        Assert.Equal((3, 10), (Run.currentNodeIndex, Manager.Satchel.Wards.DeckList.Count));
        Assert.Equal("{ torn", game.Session.Store.Text("Slot_1.unreadable"));
        var slot = Saved<SlotSaveData>("Slot_1");
        // The new slot is drawn from the run: a run on watch 2 shows that watch 1 was cleared with
        // pupil 0, and the wards it holds are known.
        Assert.Equal((true, 1, true), (slot.isClearTutorial, slot.clearLevel[0], slot.deckCollection[10000])); // the run shows as much
    }

    [Fact]
    public void ARunOfAnUnknownPupilWaitsForTheGameThatKnowsIt()
    {
        Run.selectCharacter = 9;
        Manager.Run.Save();
        Manager.Saves.Select(1);
        // Resume refuses, but it neither deletes the run nor sets it aside, so the next start
        // still finds it.
        Assert.False(Manager.Run.Resume());
        Boot();
        Assert.Equal(9, Manager.Saves.Runs[1].selectCharacter);
    }

    /// <summary>The clock shows what the player's own clock would, but for the pauses.</summary>
    [Theory]
    [InlineData(1, 10)]
    [InlineData(1.5f, 10)]
    [InlineData(0, 0)]
    public void ALoadedRunStartsItsOwnClock(float speed, float played)
    {
        Boot();
        // Twenty seconds at the title, before the run is taken up, must not count towards it.
        game.Run(20);
        Manager.Saves.Select(1);
        Manager.Run.Resume();
        // At speed 1.5 the ten seconds still count as ten, not fifteen. At speed 0 the game is
        // paused and nothing is added.
        using (Time.Claim(TimeRank.Settings, speed, Manager)) game.Run(10);
        Manager.Run.Save();
        Assert.Equal(played, Run.playTime, 0.1f);
    }

    /// <summary>
    /// A quarter more makes 12.5 and 37.5. Halves go to the even number, so 12 and 38 are paid;
    /// rounding down would give 37, and rounding halves up 13.
    /// </summary>
    [Theory]
    [InlineData(10, 12)]
    [InlineData(30, 38)]
    public void ARelicRaisesTheCoinsOfABattle(int dropped, int paid)
    {
        var scale = new GoldBonusEffect { bonusRate = 0.25f };
        var relics = new RelicManager { relics = { new RuntimeRelic(new RelicSO { Effect = scale }, scale, false) } };
        Assert.Equal(paid, Manager.Purse.Raise(dropped, relics));
    }

    [Fact]
    public void NobodySpendsMoreThanThereIs()
    {
        // A refused purchase takes nothing, not even what is there. Spending exactly all of it is
        // allowed.
        Assert.False(Manager.Purse.TrySpend(101));
        Assert.Equal(100, Run.gold);
        Assert.True(Manager.Purse.TrySpend(100));
        Assert.Equal(0, Run.gold);
    }

    [Fact]
    public void TheWatchPaysForNodesAndBattles()
    {
        Manager.Saves.Map = new Map { preClearCheck = true };
        Manager.Run.Node = NodeType.EliteEnemy;
        (Run.currentFloor, Run.currentNodeIndex, Run.selectLevel) = (1, 3, 5);
        Run.expQuestData.NodeClearCheck();
        Assert.Equal(19, Run.expQuestData.GetQuestCount(eExpQuest.ClearNode));
        // The halving covers both parts: 19 times 2 is 38, with 12 more 50, and half of that is
        // 25.
        Assert.Equal(25, Run.expQuestData.AbyssScore()); // half of 19 nodes at 2 and a champion at 12
    }

    [Fact]
    public void ExperienceOpensWardsAndRelicsForNewRuns()
    {
        // Enough for the first two rewards but not for the third. Scrolls and relics go into
        // separate lists, which the new run receives when it begins.
        Manager.Saves.Slot.characterExp[2] = 200;
        var clover = new PlayerCharacterSO
        {
            ID = 2, Level1Reward = [new ScrollSO { ID = 1 }],
            Level2Reward = [new RelicSO { ID = 2, Effect = new GoldBonusEffect() }],
            Level3Reward = [new ScrollSO { ID = 3 }],
        };
        Manager.Run.End();
        Manager.Run.Begin(clover);
        Assert.Equal([1], Run.unlockDeckIDs);
        Assert.Equal([2], Run.unlockRelicIDs);
    }

    /// <summary>Flasks never bounce more often than they do.</summary>
    [Fact]
    public void CloverFindsNoRubberSeal()
    {
        var seal = Manager.Catalogue.Relics.Single(static relic => relic.CodeName == "RubberSeal");
        // The first pupil can find it, so its absence below is due to Clover and not to the
        // catalogue.
        Assert.Contains(seal, Manager.Finds.Relics);
        Manager.Run.End();
        Manager.Run.Begin(Manager.Catalogue.Characters.Single(static pupil => pupil.CodeName == "Clover"));
        Assert.DoesNotContain(seal, Manager.Finds.Relics);
    }

    /// <summary>
    /// Starts from 45 of 50 HP. Ten less caps the 45 at 40, five more raises both numbers, and 90
    /// less stops at 0 instead of -40.
    /// </summary>
    [Theory]
    [InlineData(-10, 40, 40)]
    [InlineData(5, 55, 50)]
    [InlineData(-90, 0, 0)]
    public void ANewMaximumBringsItsHpOrTakesWhatIsAbove(int change, int max, int current)
    {
        var stats = new SaveStats(50, 45);
        stats.AddMaxHp(change);
        Assert.Equal((max, current), (stats.MaxHp, stats.CurrentHp));
    }

    /// <summary>A way of two nodes, with the lord at its end.</summary>
    private static Map NewMap() => new() { nodes = [new() { point = new(2, 0), outgoing = [new(2, 1)] }, new() { point = new(2, 1), nodeType = NodeType.Boss }] };

    /// <summary>
    /// Parses the stored text anew, so changes that are only in memory do not show.
    /// </summary>
    private T Saved<T>(string key) where T : class => RecordText.Read<T>(game.Session.Store.Text(key));

    /// <summary>Pulls the plug, starts again and takes up the run.</summary>
    private void Restart()
    {
        Boot();
        Manager.Saves.Select(1);
        Assert.True(Manager.Run.Resume());
    }

    private void Boot()
    {
        // The old game has to let go of the folder first, or the new one would find it taken and
        // close.
        game.Kill();
        game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
    }
}
