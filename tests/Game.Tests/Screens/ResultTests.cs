/*
 * Checks what the end of a run books and how its screen is left. The tests of the booking start a
 * run with SetOut, write the counts of the run and the slot by hand, and call the booking
 * directly. The tests of the screen use Lose, which plays a battle to the player's fall and
 * returns once the result panel exists. Both work on the one GameDataManager instance, so a game
 * has to be made before the saves are touched.
 */
namespace Game.Tests;

public sealed class ResultTests
{
    /// <summary>
    /// Looked up at each use, so it follows the game that the running test has made, and is of no
    /// use before that.
    /// </summary>
    private static GameDataManager Game => GameDataManager.instance;
    private static Experience Levels => Game.Catalogue.Experience;

    [Theory]
    [InlineData(eExpQuest.GetGold, 25, 2, 14)]
    [InlineData(eExpQuest.GetGold, 9, 0, 0)]
    [InlineData(eExpQuest.MinDeck, 25, 1, 7)] // few are better
    [InlineData(eExpQuest.MinDeck, 8, 3, 21)]
    public void GoalsPayOnceReached(eExpQuest kind, int count, int tier, int points)
    {
        // Each goal reached is a tier and pays the base of 7. A count of 25 is past 10 and 20,
        // which gives tier 2 and 14 points. For the smallest deck the goals are upper limits: 25
        // keeps only to 30, for 7 points, and 8 keeps to all three, for 21.
        using var game = SetOut();
        var quest = new QuestSO { QuestType = kind, GoalScore = [10, 20, 30], BaseExp = 7 };
        Game.Saves.Run.expQuestData.getGold = count;
        // Gold and deck get the same count whatever the quest, so the kind of the quest decides
        // which of them is scored.
        Game.Saves.Run.playerDecks = [.. Enumerable.Repeat(new SaveDeckData("", 10000, 0), count)];
        Assert.Equal((tier, points), QuestScore.Of(quest, Game.Saves.Run.expQuestData) is var score ? (score.Tier, score.Points) : default);
    }

    [Theory]
    [InlineData(eResultType.Clear, 7, 5, 7)]
    [InlineData(eResultType.Clear, 3, 5, 5)]
    [InlineData(eResultType.Fail, 7, 5, 5)]
    public void OnlyAWonRunRaisesTheWatch(eResultType ending, int watch, int before, int after)
    {
        // A win on watch 7 raises 5 to 7, a win on watch 3 leaves the higher 5 alone, and a defeat
        // on watch 7 changes nothing.
        using var game = SetOut(watch: watch);
        Game.Saves.Slot.clearLevel[0] = before;
        RunResult.Book(ending);
        Assert.Equal(after, Game.Saves.Slot.clearLevel[0]);
    }

    [Theory]
    [InlineData(0, eResultType.Fail, 1)]
    [InlineData(1, eResultType.Fail, null)]
    [InlineData(1, eResultType.Clear, 2)]
    [InlineData(2, eResultType.Fail, 3)]
    public void APupilBringsTheNextOne(int pupil, eResultType ending, int? next)
    {
        using var game = SetOut();
        // Everybody up to and including the one who plays is known already, so the next in line is
        // the only one the result should name. Pupil 1 has to win for it; 0 and 2 bring theirs
        // with a defeat too.
        for (var known = 0; known <= pupil; known++) Game.Saves.Slot.characterUnlock[known] = true;
        Game.Saves.Run.selectCharacter = pupil;
        Assert.Equal(next, RunResult.Book(ending).NewPupil?.ID);
    }

    [Fact]
    public void ExperienceOpensTheRewardsOfAllLevelsOnItsWayToTheLast()
    {
        using var game = SetOut();
        var pupil = Game.Run.Pupil!;
        Game.Saves.Slot.characterExp[0] = 1;
        // The division rounds down, and the one added makes up for it: with a need of 100 and a
        // base of 30 it would be 4 kills, worth 120. One booking thus passes levels 1 and 2
        // together, and the gifts of both must come, in that order.
        Game.Saves.Run.expQuestData.killEnemyCount[2] = 1 + Levels.NeededFor(2) / Levels.Quests[4].BaseExp;
        var result = RunResult.Book(eResultType.Fail);
        Assert.Equal([.. pupil.Level1Reward, .. pupil.Level2Reward], result.Gifts);
        // The slot must hold the 1 point from before plus the total, and the result must report
        // that same sum.
        Assert.Equal((1 + result.Total, result.After), (Game.Saves.Slot.Experience(0), Game.Saves.Slot.Experience(0)));

        // The second booking needs a run of its own. It starts one point below the last level, so
        // a single kill is enough to reach it.
        Game.Run.Begin(pupil);
        var top = Levels.NeededFor(Levels.LevelNeedExp.Count);
        Game.Saves.Slot.characterExp[0] = top - 1;
        Game.Saves.Run.expQuestData.killEnemyCount[2] = 1;
        Assert.Equal(pupil.Level5Reward, RunResult.Book(eResultType.Fail).Gifts);
        // Experience stops exactly at the need of the last level, even if the kill is worth more
        // than the missing point.
        Assert.Equal(top, Game.Saves.Slot.Experience(0));
    }

    /// <summary>The player closes the game on the first sight of the screen, and has lost nothing but the run.</summary>
    [Fact]
    public void ALostRunIsBookedBeforeAnybodySeesIt()
    {
        // Declared before the game, so it is disposed of after it, and the files outlive the game
        // that wrote them.
        using var folder = new StoreFolder();
        using var game = Lose(folder.Path);
        game.Run(0.2f);
        var earned = Game.Saves.Slot.Experience(0);
        // The game has to be gone before the store is opened anew, so that what is read comes from
        // the folder and not from the memory of the game.
        game.Kill();
        using var store = new KeyValueStore(folder.Path);
        var slot = RecordText.Read<SlotSaveData>(store.Text("Slot_0"));
        // The earned sum stands on both sides: it must equal the base of the one goal that Lose
        // arranges, and the saved slot must hold it. The slot began at 0, so nothing else is in
        // it.
        Assert.Equal((Levels.Quests[5].BaseExp, earned, true), (earned, slot.characterExp[0], slot.characterUnlock[1]));
        Assert.Equal((false, false), (store.Has("Progress_0"), store.Has("Map_0")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OneWayLeadsBackToTheRoadAndOneToTheOtherPupils(bool again)
    {
        using var game = Lose();
        Assert.True(game.LeaveResult(again));
        game.Run(1);
        Assert.Equal(again ? GameDataManager.MapScene : GameDataManager.TitleScene, Scenes.Active.Name);
        // The new run keeps the pupil and the watch of 4 from the lost one, and starts at the
        // first node.
        if (again) Assert.Equal((0, 4, 0), Game.Saves.Run is var run ? (run.selectCharacter, run.selectLevel, run.currentNodeIndex) : default);
        else Assert.IsType<CharacterPanelManager>(Scenes.FindFirst<TitleManager>()!.Top);
        Assert.Empty(game.Faults);
    }

    /// <summary>Whoever presses once too often has seen a page less, and not set out again.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse, 0.5f)]
    [InlineData(InputDevice.Keyboard, 0.1f)]
    public void NobodySetsOutAgainByMistake(InputDevice device, float pause)
    {
        using var game = Lose();
        var result = Scenes.FindFirst<UIBattleResultPanel>()!;
        // The limit of 30 keeps a panel that never comes from hanging the test; the assertion
        // after the loop reports it.
        for (var press = 0; press < 30 && !result.brpNCPanel.Object.Active; press++)
        {
            game.Tap(device, result.brpResultConfirmBtn.Object, Key.Return, PadButton.South);
            game.Run(1);
        }
        Assert.True(result.brpNCPanel.Object.Active);
        game.Run(2);
        // The first press closes the panel of the new pupil. The other three come too soon after
        // it and must not reach the button that sets out again.
        for (var press = 0; press < 4; press++)
        {
            game.Tap(device, result.brpNCPanel.brpNCConfirmBtn.Object, Key.Return, PadButton.South);
            game.Run(pause);
        }
        game.Run(2);
        Assert.Equal((false, BattleScene.Name), (result.brpNCPanel.Object.Active, Scenes.Active.Name));
    }

    /// <summary>Wards, relics, a new pupil, and then the road again, without the mouse.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void KeysLeadThroughAllThatIsNew(bool hasPad)
    {
        // One point below level 2, so whatever the run earns opens the gifts of that level, and
        // there is something new to show.
        using var game = Lose(experience: Levels => Levels.NeededFor(2) - 1, lords: 2);
        var result = Scenes.FindFirst<UIBattleResultPanel>()!;
        for (var press = 0; press < 2; press++) Tap(Key.I, PadButton.LeftShoulder);
        Assert.Equal(eUIFocusType.Main, UIFocusManager.Instance!.CurrentFocusType); // there is nothing to be read yet
        List<string> seen = [];
        // Presses the same key through all pages until the road can be taken again, or gives up
        // after 40.
        for (var press = 0; press < 40 && !result.brpResultReplayBtn.IsInteractable; press++)
        {
            Tap(Key.Return, PadButton.South);
            game.Run(0.7f);
            var now = result.NewThings.Object.Active ? result.NewThings.Heading.Term! : result.brpNCPanel.Object.Active ? result.brpNCPanel.brpNCNameTxt.Term! : "";
            // A page may stay for several presses, so each heading is noted once, in the order of
            // its first appearance.
            if (now != "" && !seen.Contains(now)) seen.Add(now);
        }
        Assert.Equal(["Battle/Result_NewRelic_Title", "CharacterSO/PlayerCharacter_Name_Flint"], seen);
        // The key that did nothing before now leads to the collected things, and going back must
        // mark the very button that was left.
        Tap(Key.I, PadButton.LeftShoulder);
        Assert.NotNull(UIFocusManager.Instance!.CurrentFocus!.GetRectTransform()!.Object.GetInParents<CollectedItems>());
        Tap(Key.Backspace, PadButton.East);
        Assert.Same(result.brpResultReplayBtn.Object, UIFocusManager.Instance.CurrentFocus!.GetRectTransform()!.Object);
        Tap(Key.D, PadButton.North);
        Assert.True(game.RunUntil(() => Scenes.Active.Name == GameDataManager.MapScene));
        Assert.Empty(game.Faults);

        void Tap(Key key, PadButton button)
        {
            if (hasPad) game.Tap(button);
            else game.Tap(key);
        }
    }

    private static PlayedGame SetOut(int watch = 0) => new(() => FirstRun.Begin(watch));

    /// <summary>Falls in a battle at three times the speed, and waits for the end of the run to be shown: at the player's.</summary>
    private static PlayedGame Lose(string? folder = null, Func<Experience, int>? experience = null, int lords = 0)
    {
        var game = new PlayedGame(new BattleSetup { Watch = 4, Arrange = Arrange }.Open, storeFolder: folder);
        // The fall has to wait until the battle is under way and the player can act.
        Assert.True(game.RunUntil(() => BattleSystem.instance is { Player.CanAim: true }));
        BattleSystem.instance!.Player.SelfConsumeHP(999);
        Assert.True(game.RunUntil(() => Scenes.FindFirst<UIBattleResultPanel>().Exists));
        // The battle ran faster because of the speed set in Arrange; the result must be shown at
        // normal speed.
        Assert.Equal(1, Time.Scale);
        return game;

        void Arrange(GameDataManager game)
        {
            game.Saves.Slot.speedIndex = 2;
            // Just enough gold for the first goal of this quest, which makes the earnings of a
            // plain defeat known in advance: its base, once.
            game.Saves.Run.expQuestData.getGold = Levels.Quests[5].GoalScore[0];
            game.Saves.Run.expQuestData.killEnemyCount[2] = lords;
            // Without a function the slot starts at 0. The function gets the levels as an argument
            // because they can be read only once the game exists.
            game.Saves.Slot.characterExp[0] = experience?.Invoke(Levels) ?? 0;
        }
    }
}
