/*
 * Checks the choice of encounters, the places of the enemies, and what a won battle pays and
 * counts. The first two tests only open a game and ask the stage for encounters; the others play a
 * battle, with counters, floor or watch set beforehand. The choice depends on two counters in the
 * saved run, which won battles lower, so the tests on drawing and on winning describe two halves
 * of one rule. Battles with lords add the banner, the healing and the order of turns.
 */
namespace Game.Tests;

/// <summary>Which enemies wait at a node, and where they stand.</summary>
public sealed class EncounterTests
{
    [Theory]
    [InlineData(NodeType.Enemy, 2, 3, eEnemyGroup.Weakly)]
    [InlineData(NodeType.Enemy, 0, 3, eEnemyGroup.Normal)]
    [InlineData(NodeType.Enemy, 0, 0, eEnemyGroup.Hard)]
    [InlineData(NodeType.Event, 0, 1, eEnemyGroup.Normal)]
    [InlineData(NodeType.EliteEnemy, 2, 3, eEnemyGroup.Elite)]
    [InlineData(NodeType.Boss, 2, 3, eEnemyGroup.Boss)]
    public void TheActBecomesHarder(NodeType node, int weakLeft, int normalLeft, eEnemyGroup group)
    {
        // No battle is played: opening the game is enough to have a stage that can be asked.
        using var game = new PlayedGame(() => new BattleSetup().Open());
        var (data, run) = (GameDataManager.instance, GameDataManager.instance.Saves.Run);
        (run.weaklyEnemyCount, run.normalEnemyCount) = (weakLeft, normalLeft);
        data.Run.LordIndex = 2;
        var drawn = data.Run.Stage!.GetStageData(node);
        // With weak encounters left the group is Weakly, with only normal ones left Normal, and
        // with neither Hard. Elites and lords come at their own nodes whatever the counters say.
        Assert.Equal(group, drawn.enemyGroup);
        if (node == NodeType.Boss) Assert.Equal("TheQuarryChief", drawn.stageEnemySO.CodeName);
        // Asking again for the same node must give the same encounter, not a new draw.
        Assert.Equal(drawn, data.Run.Stage.GetStageData(node));
    }

    [Fact]
    public void EveryEncounterComesBeforeOneComesAgain()
    {
        using var game = new PlayedGame(() => new BattleSetup().Open());
        var data = GameDataManager.instance;
        var encounters = data.Run.Stage!.WeaklyEnemyDataList;
        // One round would only show that the draw does not repeat itself; the later ones show that
        // it starts afresh once all have been met.
        for (var round = 0; round < 3; round++)
        {
            var met = encounters.Select(_ =>
            {
                // Forgets the last draw; otherwise the stage would hand out the same encounter
                // again.
                data.Saves.Map!.preEnemyIndex = -1;
                return data.Run.Stage.GetStageData(NodeType.WeaklyEnemy).stageEnemySO;
            });
            // The query is lazy and draws while it is counted. Enumerating it a second time would
            // draw another round.
            Assert.Equal(encounters.Count, met.Distinct().Count());
        }
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    [InlineData(3, 0)]
    [InlineData(4, 0)]
    [InlineData(5, 0)]
    public void FewStandInTheMiddle(int count, int firstPlace)
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = $"BroomImp*{count}", Watch = 1 });
        var places = battle.Battle.EnemyParent;
        // There are four places, counted from 0. One enemy stands at 2, two at 1 and 2, three at 0
        // to 2, and four fill the row. Of five, only four appear.
        Assert.Equal(Enumerable.Range(firstPlace, Math.Min(count, 4)), battle.Enemies.Select(enemy => places.IndexOf(enemy.Object.Parent!)));
        var watch = GameDataManager.instance.Run.Watch;
        // The HP are drawn between the bounds of the enemy's definition, after the watch has
        // changed both.
        Assert.All(battle.Enemies, enemy => Assert.InRange(enemy.MaxHp, watch.NormalEnemyHp(enemy.EnemySO.MinHp), watch.NormalEnemyHp(enemy.EnemySO.MaxHp)));
        // The enemy without a place is not dropped silently but reported as a fault.
        Assert.Equal(count > 4, battle.Faults.Count > 0);
    }

    /// <summary>Encounters of an act are used up by the battles that they stand for, the weak ones first.</summary>
    [Theory]
    [InlineData(NodeType.Enemy, 2, 3, 1, 3)]
    [InlineData(NodeType.Enemy, 0, 3, 0, 2)]
    [InlineData(NodeType.Event, 2, 3, 1, 3)]
    [InlineData(NodeType.EliteEnemy, 2, 3, 2, 3)]
    public void AWonBattlePaysAndIsCounted(NodeType node, int weak, int normal, int weakAfter, int normalAfter)
    {
        // The counters are set before the battle is built. A win at a node for enemies or events
        // takes one from the weak, 2 to 1, or, when none are left, from the normal, 3 to 2. An
        // elite leaves both alone.
        using var battle = new PlayedBattle(new BattleSetup
        {
            Node = node,
            Enemies = "BroomImp",
            Arrange = game => (game.Saves.Run.weaklyEnemyCount, game.Saves.Run.normalEnemyCount) = (weak, normal),
        });
        Assert.True(battle.UntilAim());
        battle.Enemies[0].TakeDamage(999, battle.Player);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver));
        var run = GameDataManager.instance.Saves.Run;
        Assert.Equal((weakAfter, normalAfter), (run.weaklyEnemyCount, run.normalEnemyCount));
        Assert.True(battle.Game.RunUntil(() => run.gold > 100, limit: 3)); // as soon as the coins have reached the purse
        // The pay arrives in one sum: the first frame with more than 100 already shows at least
        // 110.
        Assert.InRange(run.gold, 110, 114);
        // Elites are counted in the second entry, the others in the first.
        Assert.Equal(1, run.expQuestData.killEnemyCount[node == NodeType.EliteEnemy ? 1 : 0]);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void ALordIsIntroducedFirstAndHealsWhoBeatsIt()
    {
        using var battle = new PlayedBattle(new BattleSetup { Node = NodeType.Boss, Enemies = "TheQuarrellingKing", Hp = 20 });
        var banner = battle.Battle.uiBossTurnPanel!;
        Assert.True(banner.Object.Active);
        Assert.Equal("The Quarrelling King", banner.btpNameTxt.Text);
        battle.Game.Run(5.9f);
        // Nearly six seconds on, the banner still holds back the first turn; the aim then has to
        // come within four more.
        Assert.Equal(eTurnState.Start, battle.Battle.TurnState);
        Assert.True(battle.UntilAim(4));
        battle.Enemies[0].TakeDamage(999, battle.Player);
        // No frame has passed since the blow, so the healing belongs to the fall of the lord and
        // not to the end of the battle.
        Assert.Equal(battle.Player.MaxHp, battle.Player.CurrentHp);
        Assert.True(battle.UntilOver());
        Assert.Equal(1, GameDataManager.instance.Saves.Run.currentFloor);
        Assert.Empty(battle.Faults);
    }

    /// <summary>In any language: people read some 18 letters a second, or 7 of those that stand for a syllable or a word.</summary>
    [Fact]
    public void TheLineOfALordStaysUntilItIsRead()
    {
        using var battle = new PlayedBattle(new BattleSetup { Node = NodeType.Boss });
        var (banner, seconds) = (battle.Battle.uiBossTurnPanel!, 0f);
        // Counts only frames in which the box is more than half opaque, since the text can hardly
        // be read while it fades in or out.
        while (banner.Object.Active)
        {
            battle.Game.RunFrames(1);
            if (banner.btpBox.Alpha > 0.5f) seconds += GameTime.FrameLength;
        }
        foreach (var (language, _) in Localisation.Languages)
        {
            Texts.Language = language;
            // Characters from U+2E80 on count as the slow kind. A line of 90 Latin letters needs 5
            // seconds, and so does one of 35 Chinese characters.
            foreach (var lord in GameDataManager.instance.Catalogue.Enemies.Where(static enemy => enemy.EnemyKind == EnemyKind.Boss))
                Assert.InRange(Texts[$"EnemyDesc/BossDesc_{lord.Id}"].Sum(static letter => letter < '\u2e80' ? 1 / 18f : 1 / 7f), 0, seconds);
        }
    }

    /// <summary>It plans and strikes in the first turn of every cycle; beaten, it ends the run.</summary>
    [Fact]
    public void InTheLastWatchTheLastLordMovesFirst()
    {
        using var battle = new PlayedBattle(new BattleSetup
        {
            Node = NodeType.Boss,
            Enemies = "TheQuarrellingKing",
            Watch = 20,
            Arrange = game => game.Saves.Run.currentFloor = game.Catalogue.Floors.TopFloor,
        });
        // Every entry carries the number of its cycle, so the list shows both who moved first and
        // in which cycle.
        var (cycles, turns) = (0, new List<string>());
        battle.Battle.OnTurnStartedHandler += _ => cycles++;
        battle.Enemies[0].OnPatternHandler += () => turns.Add($"lord {cycles}");
        battle.Player.OnMyStartHandler += () => turns.Add($"player {cycles}");
        Assert.True(battle.UntilAim());
        battle.PassTurn();
        // The lord comes before the player in the second cycle too, so it is not just an opening
        // move.
        Assert.Equal(["lord 1", "player 1", "lord 2", "player 2"], turns);
        Assert.Equal(2, battle.Battle.ScrollSpawner.spawnedGhosts.Count);

        battle.Enemies[0].TakeDamage(999, battle.Player);
        Assert.True(battle.UntilOver());
        // On the top floor a victory is Clear and not Won.
        Assert.Equal(eResultState.Clear, battle.Battle.CurrentResultState);
        Assert.Empty(battle.Faults);
    }
}
