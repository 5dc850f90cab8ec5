using Engine;
using Playtest;

namespace Game.Tests;

public class RunTests : IDisposable
{
    private readonly StoreFolder folder = new();
    private PlayedGame game;

    public RunTests()
    {
        game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        Manager.SelectGameSlot(1);
        Manager.CreateStageProgressData(Manager.CharacterSOs[0]);
    }

    private static GameDataManager Manager => GameDataManager.instance;
    private static StageProgressData Run => Manager.stageProgressData;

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
        Manager.PlayerDeck.DeckList[2].Upgrade();
        Manager.AddRelic(Manager.RelicSOList[0]);
        Manager.AddGold(7);
        Manager.SavePlayerStat(50);
        Manager.SetSaveDeckData();
        Manager.SaveStageProgressData();
        var before = State();

        Restart();
        Assert.Equal(before, State());
        Assert.Equal((107, 50, Manager.CharacterSOs[0].DefaultStats.MaxHp), (Run.gold, Run.saveStats!.CurrentHp, Run.saveStats.MaxHp));

        static string State() => string.Join(", ", Manager.PlayerDeck.DeckList.Select(deck => (deck.InstanceId, deck.SO.CodeName, deck.UpgradeLevel)))
            + string.Join(", ", Manager.OwnedRelics) + Run.gold;
    }

    [Fact]
    public void AWardThatTheGameNoLongerHasIsAloneInGoing()
    {
        var owned = Manager.PlayerDeck.DeckList.Count;
        Run.playerDecks.Insert(3, new SaveDeckData("lost", 99999, 0));
        SaveService.Save("Progress_1", Run);
        Restart();
        Assert.Equal(owned, Manager.PlayerDeck.DeckList.Count);
        Assert.DoesNotContain(Run.playerDecks, deck => deck.id == 99999);
        Assert.Contains(game.Session.Log.Lines, line => line.Level == LogLevel.Warning && line.Text.Contains("99999"));
    }

    /// <summary>Else a node could be played, and paid, twice.</summary>
    [Fact]
    public void AClearedNodeIsSavedInOneStrokeWithAllItBrought()
    {
        Manager.mapDataSave = new Map { preEnemyIndex = 2, preRandomEventIndex = 3, preMysteryEventID = 104 };
        Manager.SaveMap();
        Manager.AddGold(30);
        Manager.PlayerDeck.DeckList[2].Upgrade();
        Manager.RemoveDeck(Manager.PlayerDeck.DeckList[0]);
        var writes = Writes;
        Manager.SavePlayerStat(50);
        Assert.Equal(writes + 1, Writes);
        game.Kill();
        using var store = new KeyValueStore(folder.Path);
        var run = RecordText.Read<StageProgressData>(store.Text("Progress_1"));
        Assert.Equal((130, 50, 9, 1), (run.gold, run.saveStats!.CurrentHp, run.playerDecks.Count, run.playerDecks[1].upgradeLevel));
        var map = RecordText.Read<Map>(store.Text("Map_1"));
        Assert.Equal((true, -1, -1, -1), (map.preClearCheck, map.preEnemyIndex, map.preRandomEventIndex, map.preMysteryEventID));
    }

    /// <summary>Else the old map would open its lord once more, in the next act, and beating him would skip one.</summary>
    [Fact]
    public void AnActIsOverOnlyTogetherWithItsMap()
    {
        Manager.mapDataSave = new Map { path = [new(2, 15)] };
        Run.currentNodeIndex = 1;
        Manager.SaveStageProgressData();
        Manager.FinalizeCurrentFloorResult(eResultType.Clear);
        Manager.SaveStageProgressData(); // the reward is still being chosen
        Assert.Equal((0, 1), Saved<StageProgressData>("Progress_1") is var before ? (before.currentFloor, before.currentNodeIndex) : default);
        Manager.SavePlayerStat(-1);
        Assert.Equal((1, 0), Saved<StageProgressData>("Progress_1") is var after ? (after.currentFloor, after.currentNodeIndex) : default);
        Assert.True(Saved<Map>("Map_1").preClearCheck);
    }

    /// <summary>Whatever the player gained in the last frames of a scene that it has left is gained again when the node is begun anew.</summary>
    [Fact]
    public void AResumedRunKnowsOnlyWhatWasSaved()
    {
        Manager.LoadSlotData();
        Manager.AddGold(12);
        Manager.ProgressStart();
        Assert.Equal(100, Run.gold);
    }

    [Fact]
    public void TheMapOfOneSlotIsNeverSavedInAnother()
    {
        Manager.mapDataSave = new Map { bossNodeName = "first" };
        Manager.SaveMap();
        Manager.SelectGameSlot(2);
        Manager.SaveMap(); // as when the player quits now
        Assert.True(game.Session.Store.Has("Map_1"));
        Assert.False(game.Session.Store.Has("Map_2"));
    }

    /// <summary>Such as on a full disk.</summary>
    [Fact]
    public void TheNextSaveMakesGoodForOneThatFailed()
    {
        Manager.mapDataSave = new Map();
        var obstacle = Directory.CreateDirectory(Path.Combine(folder.Path, $"{Writes + 1}.save")); // nothing can be written where a folder stands
        Manager.SavePlayerStat(-1);
        Assert.False(game.Session.Store.Has("Map_1"));
        obstacle.Delete();
        Manager.SaveStageProgressData();
        Assert.True(RecordText.Read<Map>(game.Session.Store.Text("Map_1")).preClearCheck);
    }

    [Fact]
    public void ANewRunFindsNoOldMapAndNoOldTime()
    {
        game.Run(5);
        Manager.mapDataSave = new Map();
        Manager.SaveMap();
        Manager.ProgressRestart(characterId: 1, abyssLevel: 16);
        Assert.False(game.Session.Store.Has("Map_1"));
        Assert.Null(Manager.mapDataSave);
        var run = Saved<StageProgressData>("Progress_1");
        var hp = Manager.AbyssLevelManager.PlayerHp(Manager.CharacterSOs[1].DefaultStats.MaxHp);
        Assert.Equal((0, 1, 16, hp, 11), (run.playTime, run.selectCharacter, run.selectLevel, run.saveStats!.MaxHp, run.playerDecks.Count));
    }

    [Theory]
    [InlineData(10, 12)]
    [InlineData(30, 38)]
    public void ARelicRaisesTheCoinsOfABattle(int dropped, int paid)
    {
        var scale = new GoldBonusEffect { bonusRate = 0.25f };
        var relics = new RelicManager { relics = { new RuntimeRelic(new RelicSO { Effect = scale }, scale, false) } };
        Assert.Equal(paid, Manager.GoldRelicBuff(dropped, relics));
    }

    [Fact]
    public void NobodySpendsMoreThanThereIs()
    {
        Assert.False(Manager.TrySpendGold(101));
        Assert.Equal(100, Run.gold);
        Assert.True(Manager.TrySpendGold(100));
        Assert.Equal(0, Run.gold);
    }

    [Fact]
    public void TheWatchPaysForNodesAndBattles()
    {
        Manager.mapDataSave = new Map { preClearCheck = true };
        Manager.currentNode = NodeType.EliteEnemy;
        (Run.currentFloor, Run.currentNodeIndex, Run.selectLevel) = (1, 3, 5);
        Run.expQuestData.NodeClearCheck();
        Assert.Equal(19, Run.expQuestData.GetQuestCount(eExpQuest.ClearNode));
        Assert.Equal(25, Run.expQuestData.AbyssScore()); // half of 19 nodes at 2 and a champion at 12
    }

    [Fact]
    public void ExperienceOpensWardsAndRelicsForNewRuns()
    {
        Manager.slotsaveData.characterExp[2] = 200;
        var clover = new PlayerCharacterSO { ID = 2, Level1Reward = [new ScrollSO { ID = 1 }], Level2Reward = [new RelicSO { ID = 2, Effect = new GoldBonusEffect() }], Level3Reward = [new ScrollSO { ID = 3 }] };
        Manager.ProgressEnd();
        Manager.CreateStageProgressData(clover);
        Assert.Equal([1], Run.unlockDeckIDs);
        Assert.Equal([2], Run.unlockRelicIDs);
    }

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

    private T Saved<T>(string key) where T : class => RecordText.Read<T>(game.Session.Store.Text(key));

    /// <summary>Pulls the plug, starts again and takes up the run.</summary>
    private void Restart()
    {
        game.Kill();
        game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        Manager.SelectGameSlot(1);
        Run.SetStartTime();
        Manager.SetCharacter(Run.selectCharacter);
        Manager.ProgressStart();
    }
}
