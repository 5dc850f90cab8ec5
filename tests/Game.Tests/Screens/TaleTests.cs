/*
 * Checks how a tale is told, and what happens around the one that follows a beaten lord. Tell
 * builds a small scene with steps made by hand and counts in ends how often the tale has led on.
 * The other tests fell the lord of a real battle with one blow of 999 and watch the result, the
 * menu, the tooltip or the store from there. Where a run must survive, the game is killed and its
 * folder read again, directly or by a second game.
 */
namespace Game.Tests;

public sealed class TaleTests
{
    /// <summary>
    /// No step touches the last piece, so it stays an x throughout and shows that a tale leaves
    /// other things alone.
    /// </summary>
    private readonly SceneObject[] pieces = [.. Enumerable.Range(0, 5).Select(static i => new SceneObject($"Piece {i}") { Rect = new() })];
    private int ends;

    private string Shown => string.Concat(pieces.Select(static piece => piece.Active ? 'x' : '-'));

    /// <summary>The first pieces come by themselves, each press brings the next ones, and the last press leads on exactly once.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1.5f)]
    public void ATaleGoesOnByPressesAtAnySpeed(float speed)
    {
        // A step with joinNext leads into the next without a press. So the first three steps form
        // one group, which stops after piece 2, and the last three form another, which takes
        // pieces 0 and 1 away and brings piece 3.
        using var game = Tell(
            new(pieces[0], SimpleEffect.SlideRight, joinNext: true),
            new(pieces[1], SimpleEffect.FadeInUp, joinNext: true, interval: 0.4f),
            new(pieces[2], SimpleEffect.Active),
            new(pieces[0], SimpleEffect.FadeOut, joinNext: true),
            new(pieces[1], SimpleEffect.Inactive, joinNext: true),
            new(pieces[3], SimpleEffect.FadeIn));
        // The same waits are expected at speed 0 and at 1.5, so the tale must not follow the speed
        // of the game.
        Time.Claim(TimeRank.Settings, speed, Scenes.FindFirst<Camera>()!);
        game.Run(0.9f);
        Press(); // much too early
        Assert.Equal("----x", Shown);
        game.Run(0.2f);
        Press(); // before all have come
        Assert.Equal("xx--x", Shown);
        game.Run(0.4f);
        // Piece 0 is still there, so neither of the early presses was saved up to start the second
        // group.
        Assert.Equal("xxx-x", Shown);
        Press();
        game.Run(0.6f);
        Assert.Equal(("--xxx", 0), (Shown, ends));
        // Two presses at once and a third one later, yet the count has to stop at 1.
        Press();
        Press();
        game.Run(1);
        Press();
        game.Run(1);
        Assert.Equal(1, ends);

        void Press() => game.Click(new(0, 1));
    }

    [Fact]
    public void WithoutATaleItGoesOnAtOnce()
    {
        // Tell runs two frames before it returns, and that has to be enough, with no press at all.
        using var game = Tell();
        Assert.Equal(1, ends);
    }

    /// <summary>After the lord of an early act there is a reward, after the last one the end of the run.</summary>
    [Theory]
    [InlineData(0, eResultState.Won)]
    [InlineData(2, eResultState.Clear)]
    public void ABeatenLordHasATale(int act, eResultState result)
    {
        using var battle = new PlayedBattle(new() { Node = NodeType.Boss, Enemies = "BroomImp", Arrange = game => game.Saves.Run.currentFloor = act }).AtAim();
        battle.Enemies[0].TakeDamage(999, battle.Player);
        Assert.True(battle.Game.RunUntil(() => battle.Battle.CurrentResultState == eResultState.Cutscene));
        battle.Game.Run(4);
        battle.Game.Tap(Key.Space); // brings back the focus
        battle.Game.Tap(Key.Space);
        battle.Game.Run(2);
        // One press that counts does not end this tale; the next one does.
        Assert.Equal(eResultState.Cutscene, battle.Battle.CurrentResultState);
        battle.Game.Tap(Key.Space);
        battle.Game.Run(0.5f);
        Assert.Equal(result, battle.Battle.CurrentResultState);
        Texts.Language = "de"; // the strip is still there, and the run may be over
        Assert.Empty(battle.Faults);
    }

    /// <summary>Whoever asks about something while the lord falls does not find the answer on top of the tale, whether the thing goes or stays.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NoTooltipLiesOverATale(bool isWard)
    {
        using var battle = new PlayedBattle(new() { Node = NodeType.Boss, Enemies = "BroomImp" }).AtAim();
        battle.Enemies[0].TakeDamage(999, battle.Player);
        // Leaves the moment between the fall and the tale, in which the player can still ask about
        // something.
        battle.Game.RunFrames(1);
        (isWard ? ScrollSpawner.instance!.WardsOnField.First().DescHandler! : ((FocusableEntity)battle.Player.entityFocusDesc!).descHandler).Open();
        var tooltip = GameDataManager.instance.DescManager.Object;
        Assert.True(tooltip.Active);
        Assert.True(battle.Game.RunUntil(static () => Scenes.FindFirst<ActCutsceneController>().Exists));
        battle.Game.RunFrames(1);
        Assert.False(tooltip.Active);
    }

    /// <summary>Otherwise the curtain would close over the menu for good, and a run that is won could be given up there.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NoTaleBeginsBehindTheMenu(int frames)
    {
        using var battle = new PlayedBattle(new() { Node = NodeType.Boss, Enemies = "BroomImp" }).AtAim();
        battle.Enemies[0].TakeDamage(999, battle.Player);
        // True as soon as the list is anything but one living, active enemy: empty, or holding one
        // that is gone or switched off.
        Assert.True(battle.Game.RunUntil(() => battle.Enemies is not [{ Exists: true, Object.Active: true }]));
        battle.Game.RunFrames(frames);
        battle.Game.Tap(Key.Escape);
        battle.Game.Run(3);
        // Escape may come in time or too late, depending on the frame. If the menu opened, time
        // stands still and the result must still be Null; if not, the tale has to be under way.
        Assert.Equal(Time.IsPaused ? eResultState.Null : eResultState.Cutscene, battle.Battle.CurrentResultState);
        if (Time.IsPaused) battle.Game.Tap(Key.Escape);
        // Either way the tale has to come, and with the curtain open again.
        Assert.True(battle.Game.RunUntil(() => Scenes.FindFirst<ActCutsceneController>().Exists && !FadeSceneManager.Instance.IsShut, limit: 5));
    }

    /// <summary>Whatever becomes of the game. The last tale waits for the player, and "the end" is where many close it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARunIsWonWithTheFallOfItsLastLord(bool isTaleReached)
    {
        using var folder = new StoreFolder();
        using var game = new PlayedGame(new BattleSetup { Act = 2, Watch = 3, Node = NodeType.Boss, Enemies = "BroomImp" }.Open, storeFolder: folder.Path);
        Assert.True(game.RunUntil(() => BattleSystem.instance is { Player.CanAim: true }));
        BattleSystem.instance!.Enemies[0].TakeDamage(999, BattleSystem.instance.Player);
        // Without the tale the condition holds from the start, so the game is killed right after
        // the blow.
        Assert.True(game.RunUntil(() => !isTaleReached || Scenes.FindFirst<ActCutsceneController>().Exists));
        game.Kill();
        // Read straight from the store, since a second game might write to it before anyone looks.
        using var store = new KeyValueStore(folder.Path);
        var slot = RecordText.Read<SlotSaveData>(store.Text("Slot_0"));
        Assert.Equal((3, true, true), (slot.clearLevel[0], slot.characterExp[0] > 0, slot.characterUnlock[1]));
        // Nothing of the run may be left to resume, or it could be won twice.
        Assert.Equal((false, false), (store.Has("Progress_0"), store.Has("Map_0")));
        Assert.Empty(game.Faults);
    }

    /// <summary>Also when the game ends as soon as the rewards have been left.</summary>
    [Fact]
    public void TheNextActWaitsBehindALord()
    {
        using var folder = new StoreFolder();
        BattleSetup lord = new() { Node = NodeType.Boss, Enemies = "BroomImp", Arrange = static game => game.Saves.Map = MapGenerator.GetMap(game.Catalogue.Maps[0]) };
        // The braces dispose of the first game before the second opens the same folder.
        using (var before = new PlayedGame(lord.Open, storeFolder: folder.Path))
        {
            Assert.True(before.RunUntil(() => BattleSystem.instance is { Player.CanAim: true }));
            BattleSystem.instance!.Enemies[0].TakeDamage(999, BattleSystem.instance.Player);
            // The run already stands in the next act here, while the map on show is still the old
            // one.
            Assert.True(before.RunUntil(() => GameDataManager.instance.Run.Stage!.Act == 1));
            GameDataManager.instance.OnOpenPublicMap(true); // still that of the act that was won
            Assert.Equal("MapInfo/0_HillSchool", GameDataManager.instance.publicMapView.FloorNameText.Term);
            GameDataManager.instance.OnOpenPublicMap(false);
            Assert.True(before.LeaveRewards());
            before.Kill();
        }
        using var game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        Assert.True(GameDataManager.instance.Run.Resume());
        Scenes.Load(GameDataManager.MapScene);
        game.Run(1);
        var (run, stage, map) = (GameDataManager.instance.Saves.Run, GameDataManager.instance.Run.Stage!, GameDataManager.instance.Saves.Map!);
        // The counts of enemies have to be those the new stage begins with, not what was left of
        // the act before.
        Assert.Equal((1, 1, stage.WeaklyCount, stage.NormalCount), (stage.Act, run.currentFloor, run.weaklyEnemyCount, run.normalEnemyCount));
        Assert.Empty(map.path);
        Assert.Empty(game.Faults);
    }

    private PlayedGame Tell(params CutsceneStep[] steps)
    {
        var game = new PlayedGame(() =>
        {
            var manager = EndingCutsceneManager.Make();
            Scenes.Define("Tale", () => [new("Camera") { Components = [new Camera()] }, manager.Object, new("Beginning") { Components = [new Beginning(Begin)] }]);
            Scenes.Load("Tale");

            // Runs from a component in the scene, so the manager and the camera are already there
            // when the tale starts.
            void Begin()
            {
                var tale = new ActCutsceneController { steps = steps };
                _ = new SceneObject("Pieces") { Rect = UIRect.Fill(), Components = [tale], Children = pieces };
                manager.PlayCutscene(tale, () => ends++);
            }
        });
        game.RunFrames(2);
        return game;
    }
}
