namespace Game.Tests;

/// <summary>What a strange meeting leaves for the battles after it.</summary>
public sealed class ChallengeTests
{
    /// <summary>The place stays open until the champion has fallen. His own prize comes after the usual ones.</summary>
    [Fact]
    public void AChampionCanBeCalled()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(112));
        meeting.HideGifts();
        meeting.Answer(0);
        meeting.Leave();
        Assert.True(meeting.Game.RunUntil(CanAim));
        Assert.Equal((eEnemyGroup.Elite, false), (BattleSystem.instance!.EnemyGroup, meeting.IsCleared));
        Assert.EndsWith(", gained 1, relics 2", PlayedMeeting.WhatChanges(() => Win(meeting.Game)));
        Assert.True(meeting.IsCleared);
        Assert.Equal(1, GameDataManager.instance.Saves.Run.expQuestData.GetQuestCount(eExpQuest.EliteEnemy));
    }

    /// <summary>The champion's second relic does not swallow that of an oath that ends with him.</summary>
    [Fact]
    public void AnOathMayEndWithACalledChampion()
    {
        using var meeting = new PlayedMeeting(new MeetingSetup(112) { Arrange = static run => run.Saves.Run.mysteryRelicList.Add(new(22101, 1)) });
        meeting.HideGifts();
        meeting.Answer(0);
        meeting.Leave();
        Assert.True(meeting.Game.RunUntil(CanAim));
        Assert.Contains("relics 3", PlayedMeeting.WhatChanges(() => Win(meeting.Game)));
    }

    /// <summary>Also for those who close the game after each battle. Only an oath has a prize, and that comes with the last one.</summary>
    [Fact]
    public void WhatIsLentStaysForThreeBattles()
    {
        const int Soup = 22001, Oath = 22101;
        using var folder = new StoreFolder();
        List<string> battles = [];
        for (var battle = 1; battle <= 4; battle++)
        {
            using var game = new PlayedGame(battle > 1 ? GoOn : new BattleSetup { Hp = 20, Arrange = static run => run.Saves.Run.mysteryRelicList.AddRange([new(Soup, 3), new(Oath, 3)]) }.Open, seed: 1, folder.Path);
            Scenes.Define(GameDataManager.MapScene, () => []);
            Assert.True(game.RunUntil(CanAim));
            var (player, relics) = (BattleSystem.instance!.Player, GameDataManager.instance.Satchel.Relics.Count);
            var shown = player.RelicMgr.relics.Where(static relic => relic.IsTemporary).Select(static relic => relic.Effect.DisplayCount).ToList();
            var isStronger = BattleSystem.instance.Enemies[0].StatusMgr.HasBuffType(eBuffType.Strength);
            Win(game);
            battles.Add($"{string.Join(' ', shown)} {isStronger} {GameDataManager.instance.Satchel.Relics.Count - relics}");
            Assert.Empty(game.Faults);
        }
        Assert.Equal(["3 3 True 0", "2 2 True 0", "1 1 True 1", " False 0"], battles);

        static void GoOn()
        {
            var game = GameDataManager.instance;
            game.Saves.LoadSlots();
            game.Saves.Select(0);
            Assert.True(game.Run.Resume());
            game.Saves.OpenMap();
            game.Run.Node = NodeType.Enemy;
            Scenes.Load(BattleScene.Name);
        }
    }

    private static bool CanAim() => BattleSystem.instance is { Exists: true, Player.CanAim: true };

    private static void Win(PlayedGame game)
    {
        var battle = BattleSystem.instance!;
        while (!battle.IsDecided)
        {
            foreach (var enemy in battle.AliveEnemies) enemy.TakeDamage(999, battle.Player); // some come back once or twice
            game.Run(0.5f);
        }
        Assert.True(game.LeaveRewards(card: 0));
        Assert.True(game.RunUntil(static () => Scenes.Active.Name == GameDataManager.MapScene));
    }
}
