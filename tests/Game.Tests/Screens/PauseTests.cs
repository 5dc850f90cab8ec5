/*
 * Drives battles and maps through the pause menu and checks that a pause changes nothing in play,
 * that leaving asks where something would be lost, and that the saves end as they should. Most
 * tests start from a PlayedBattle at aim or an OpenedMap, send input and then let the game run
 * before they look, because menus, questions and curtains need time to move. Settings, Menu,
 * Question and Saves are looked up anew at each use and so follow the game that is running, even
 * when a test starts a second one. Click presses a button where it stands on the screen and then
 * waits 0.6 seconds.
 */
namespace Game.Tests;

/// <summary>The pause menu, and the ways out of a run.</summary>
public sealed class PauseTests
{
    private static SettingManager Settings => GameSettingManager.instance.settingManager;
    private static SettingMenu Menu => Settings.settingMenu;
    private static UIConfirmPopup Question => Menu.Exits.Question;
    private static Saves Saves => GameDataManager.instance.Saves;

    /// <summary>The same battle with and without pauses: in banners, shots, effects and blows.</summary>
    [Theory]
    [InlineData(1, "Wren")]
    [InlineData(2, "Clover")]
    [InlineData(3, "Pebble")]
    [InlineData(37, "Flint")]
    [InlineData(74, "Clover")]
    public void ABattleIsTheSameHoweverOftenItIsStopped(int seed, string pupil)
    {
        // With int.MaxValue the remainder is not zero at any frame that is reached, so the first
        // course has no pause; the second one stops at every 23rd frame of waiting.
        Assert.Equal(Play(framesBetweenPauses: int.MaxValue), Play(framesBetweenPauses: 23));

        List<string> Play(int framesBetweenPauses)
        {
            using var battle = new PlayedBattle(new BattleSetup { Pupil = pupil, Deck = "InkDart*6 PaperScreen*4", Enemies = "JarImp BroomImp SandalImp" }, seed);
            List<string> course = [];
            for (var shot = 0; shot < 4 && !battle.Battle.IsDecided; shot++)
            {
                // The count starts again at 1 for each shot, so the pauses fall on frames 23, 46,
                // 69 and so on of each wait.
                for (var frame = 1; !battle.Player.CanAim && !battle.Battle.IsDecided; frame++)
                {
                    battle.Game.RunFrames(1);
                    if (frame % framesBetweenPauses == 0) Pause(battle.Game);
                }
                // One line for each wait, with the hit points of the enemies first and those of
                // the player last. A blow that lands differently in one of the two plays makes the
                // lists differ.
                course.Add(string.Join(' ', battle.Enemies.Select(enemy => enemy.CurrentHp).Append(battle.Player.CurrentHp)));
                // Up to four shots, at 60, 70, 80 and 90, the same in both plays.
                battle.Shoot(angle: 60 + 10 * shot);
            }
            Assert.Empty(battle.Faults);
            return course;
        }

        static void Pause(PlayedGame game)
        {
            game.Tap(Key.Escape);
            Assert.True(Settings.IsOpen);
            game.Run(0.3f);
            game.Tap(Key.Escape);
            // The battle goes on only when the menu is gone. The frames that pass in here do not
            // count towards the 23.
            Assert.True(game.RunUntil(() => !Settings.IsOpen, limit: 1));
        }
    }

    [Fact]
    public void ASceneThatComesWhileTheMenuFadesEndsItOnce()
    {
        using var battle = new PlayedBattle(new BattleSetup()).AtAim();
        battle.Game.Tap(Key.Escape);
        battle.Game.Run(1);
        Settings.CloseSetting();
        // One frame later the menu is still fading, so the new scene meets a closing that is
        // already under way.
        battle.Game.RunFrames(1);
        Scenes.Load(GameDataManager.MapScene);
        battle.Game.Run(2);
        Assert.False(Settings.IsOpen);
        Assert.Empty(battle.Faults);
    }

    /// <summary>One press, one step back: first the list goes, and only the next press stops the game. Where something must be chosen, the list stays.</summary>
    [Theory]
    [InlineData(InputDevice.Keyboard, false)]
    [InlineData(InputDevice.Keyboard, true)]
    [InlineData(InputDevice.Pad, false)]
    [InlineData(InputDevice.Pad, true)]
    public void ThePauseComesAfterAnOpenList(InputDevice device, bool mustChoose)
    {
        using var battle = new PlayedBattle(new BattleSetup()).AtAim();
        var (game, focus) = (battle.Game, UIFocusManager.Instance!);
        // A list in Select mode waits for a choice, so the pause key must go past it to the menu;
        // the other list is only for looking and is closed first.
        if (mustChoose) CardListPanel.Lay(WardList.Make()).OpenPanelSingle([.. GameDataManager.instance.Satchel.Wards.DeckList], DeckListMode.Select, "CommonUI/Panel_Select_Btn", null);
        else Scenes.FindFirst<UIShowOnlyDeck>()!.ToggleDeckPanel();
        game.Run(1);
        Assert.True(focus.isOpenListUI);
        if (!mustChoose)
        {
            Press();
            Assert.Equal((false, false), (focus.isOpenListUI, Settings.IsOpen));
        }
        Press();
        Assert.True(Settings.IsOpen);
        Press();
        // The list that must be answered is still open behind the closed menu, and the selection
        // below must be back on one of its cards, or keys and pad would have nothing to act on.
        Assert.Equal((mustChoose, false), (focus.isOpenListUI, Settings.IsOpen));
        if (mustChoose) Assert.IsType<UIDeckItemSlot>(Pointer.Selected!.Get<UIDeckItemSlot>());

        void Press()
        {
            game.Tap(device, focus.Object, Key.Escape, PadButton.Start);
            game.Run(1);
        }
    }

    /// <summary>The second press is not meant for the page that is on its way out.</summary>
    [Fact]
    public void TwoQuickPressesLeadBackTwice()
    {
        using var battle = new PlayedBattle(new BattleSetup()).AtAim();
        battle.Game.Tap(Key.Escape);
        battle.Game.Run(0.5f);
        // This puts a second page over the menu, so there are two steps to go back.
        Settings.OpenSettingPanel();
        battle.Game.Run(0.5f);
        battle.Game.Tap(Key.Escape);
        // It follows without a wait, while the page is still leaving, and must close the menu
        // beneath it instead of being lost on the page.
        battle.Game.Tap(Key.Escape);
        battle.Game.Run(1);
        Assert.False(Settings.IsOpen);
    }

    /// <summary>The hand leaves the bow for the menu, and that is no shot. Keys find their aim again.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void APauseShootsNothing(bool byMouse)
    {
        using var battle = new PlayedBattle(new BattleSetup()).AtAim();
        var (game, aim) = (battle.Game, battle.Player.GlobalClickHandler!);
        if (byMouse)
        {
            game.Input.Press();
            game.RunFrames(1);
            // The bow is drawn and the button stays down, so the menu opens in the middle of a
            // pull.
            game.Input.MovePointer(Screen.ToPixels(new(-3, -3)));
            game.RunFrames(5);
        }
        else
        {
            game.Tap(Key.Up);
        }
        Assert.True(aim.IsAiming);

        game.Tap(PadButton.Start);
        // Letting go usually shoots. Here it happens while the menu is open and must not count.
        if (byMouse) game.Input.Release();
        game.Run(1);
        game.Tap(Key.Return);
        game.Tap(Key.Space);
        game.Run(1);
        // The pull of the mouse ended with the release, while an aim made by keys is still there.
        // The count of 0 also covers Return, which closes the menu, and Space, which follows while
        // it goes.
        Assert.Equal((false, !byMouse, 0), (Settings.IsOpen, aim.IsAiming, battle.Player.PlayerShotCount));
        // An ordinary pull must now give exactly one shot, so the pause has left the bow usable.
        game.Drag(new(0, -1), new(-2, -3));
        Assert.Equal(1, battle.Player.PlayerShotCount);
        Assert.Empty(battle.Faults);
    }

    /// <summary>By the gear of the strip, by keys and by pad; and the press that closes the menu does nothing else.</summary>
    [Theory]
    [InlineData(GameDataManager.MapScene)]
    [InlineData(BattleScene.Name)]
    [InlineData(RestSiteScene.Name)]
    [InlineData(UpgradeRoomScene.Name)]
    [InlineData(SchoolShopScene.Name)]
    public void EverySceneOfARunCanBeStopped(string scene)
    {
        using var map = new OpenedMap();
        Scenes.Load(scene);
        map.Game.Run(0.5f);
        // The gear is tried only where the scene has the strip; keys and pad must work in either
        // case.
        if (Scenes.FindFirst<BIP_RightManager>() is { } strip)
        {
            Click(map.Game, strip.bip_SettingBtn);
            Assert.True(Time.IsPaused);
            Assert.Contains(map.Game.Session.Audio.Sources.ToArray(), static source => source.Clip?.Name == "uiDoubleTap");
            Click(map.Game, Menu.continueBtn);
        }
        foreach (var way in new[] { Key.Escape, Key.Backspace, Key.Return })
        {
            // Checked at the start of each round, so it also proves that the way out before it has
            // let time run again.
            Assert.False(Time.IsPaused);
            map.Game.Tap(Key.Escape);
            Assert.True(Time.IsPaused);
            map.Game.Tap(way);
            map.Game.Run(0.5f);
        }
        map.Game.Tap(PadButton.Start);
        Assert.True(Time.IsPaused);
        map.Game.Tap(PadButton.East);
        map.Game.Run(0.5f);
        // The scene is still the same, so none of the closing presses has set off anything beneath
        // the menu.
        Assert.Equal((false, scene), (Time.IsPaused, map.Scene));
    }

    /// <summary>A press that comes a little before the curtain has opened counts.</summary>
    [Fact]
    public void OnlyWhatIsSeenCanBeStopped()
    {
        using var map = new OpenedMap();
        FadeSceneManager.Instance.LoadSceneWithFade(RestSiteScene.Name);
        map.Game.Tap(Key.Escape);
        Assert.True(map.UntilScene(RestSiteScene.Name));
        // The press came while the old scene was being left and is dropped, not kept for the new
        // one.
        Assert.False(Settings.IsOpen);
        map.Game.RunFrames(15);
        map.Game.Tap(Key.Escape);
        // After 15 frames the curtain is still opening. This press is kept, and the menu must
        // follow within the next quarter of a second.
        Assert.False(Settings.IsOpen);
        map.Game.Run(0.25f);
        Assert.True(Settings.IsOpen);
    }

    /// <summary>Whatever has happened since the run was saved last does not count, and the same foes wait. Only the chosen speed stays.</summary>
    [Fact]
    public void WhoLeavesABattleFindsItAsItBegan()
    {
        using var map = new OpenedMap(new MapSetup { Steps = 2, IsCleared = false });
        var foes = EnterBattle();
        var (hp, path) = (Saves.Run.saveStats!.CurrentHp, Saves.Map!.path);
        BattleSystem.instance!.Player.SelfConsumeHP(20);
        // The loss reaches the run in memory at once, but it must not reach what Resume reads
        // below.
        Assert.Equal(hp - 20, Saves.Run.saveStats.CurrentHp);
        Saves.Slot.GatherShield("Tree Ring", 5);
        Scenes.FindFirst<GameSpeedBtn>()!.gameSpeedBtn.Click();
        map.Game.Tap(Key.Escape);
        map.Game.Run(0.6f);
        Click(map.Game, Menu.mainBtn);
        Click(map.Game, Question.confirmBtn);
        Assert.True(map.UntilScene(GameDataManager.TitleScene));
        map.Game.Run(1);
        var title = Scenes.FindFirst<TitleManager>()!;
        Assert.Same(title.titlePanelManager, title.Top);

        Assert.True(GameDataManager.instance.Run.Resume());
        Scenes.Load(GameDataManager.MapScene);
        map.Game.Run(1);
        Assert.Equal(path, Saves.Map!.path);
        Assert.Equal(foes, EnterBattle());
        // The 20 lost hit points are back and the 5 gathered are 0 again, while speedIndex keeps
        // the 1 from the click on the speed button.
        Assert.Equal((hp, 0, 1), (BattleSystem.instance!.Player.CurrentHp, Saves.Slot.GatheredShield("Tree Ring"), Saves.Slot.speedIndex));

        IEnumerable<string> EnterBattle()
        {
            // Single throws unless exactly one place is open, so both calls enter the same one.
            var place = map.View.OpenNodes.Single();
            // The type is set by hand so that a battle waits there whatever the map holds; the
            // second call does it again on the resumed map.
            place.Node.nodeType = NodeType.Enemy;
            map.Click(place);
            Assert.True(map.Game.RunUntil(() => BattleSystem.instance is { Exists: true, Player.CanAim: true }));
            // The names are read out at once, because the first battle is gone by the time they
            // are compared.
            return [.. BattleSystem.instance!.Enemies.Select(enemy => enemy.EnemySO.CodeName)];
        }
    }

    /// <summary>A battle that is left begins anew, whatever was done in it: every way out says so, and the player may stay.</summary>
    [Theory]
    [InlineData("Main", false)]
    [InlineData("SaveAndExit", false)]
    [InlineData("SaveAndExit", true)]
    [InlineData("Window", false)]
    [InlineData("Window", true)]
    public void NobodyLeavesABattleWithoutKnowingWhatItCosts(string way, bool isWon)
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "BroomImp" }).AtAim();
        // For "Window" the button is not used, since the request goes to the session itself.
        var (game, button) = (battle.Game, way == "Main" ? Menu.mainBtn : Menu.saveAndExitBtn);
        if (isWon)
        {
            battle.Enemies[0].TakeDamage(999, battle.Player);
            Assert.True(battle.UntilOver());
        }
        if (way != "Window") game.Tap(Key.Escape);
        game.Run(0.6f);
        // The first answer is no and the second is yes, so the same way must be able to ask again
        // after it was refused.
        for (var answer = 0; answer < 2; answer++)
        {
            if (way == "Window") game.Session.RequestClose();
            else Click(game, button);
            game.Run(0.6f);
            // The question is the same in a battle that is already won, since its gain is lost too
            // when it begins anew.
            Assert.Equal((Texts["Setting/Leave_Battle"], true, false), (Question.messageText.Text, Time.IsPaused, game.Session.HasQuit));
            Click(game, answer == 0 ? Question.cancelBtn : Question.confirmBtn);
            Assert.False(Question.panel.Active);
        }
        // The way to the title keeps the program running; the other two end it.
        Assert.Equal(way != "Main", game.Session.HasQuit);
        Assert.True(way != "Main" || game.RunUntil(() => Scenes.Active.Name == GameDataManager.TitleScene));
        Assert.Empty(battle.Faults);
    }

    /// <summary>Nobody's machine waits for an answer, and on the road there is nothing to ask.</summary>
    [Theory]
    [InlineData(BattleScene.Name, 2)]
    [InlineData(GameDataManager.MapScene, 1)]
    public void AWindowClosesAtTheSecondTimeAtTheLatest(string scene, int times)
    {
        using var map = new OpenedMap();
        if (scene != GameDataManager.MapScene) Scenes.Load(scene);
        map.Game.Run(1);
        for (var time = 1; time <= times; time++)
        {
            // Looked at before each request: in a battle the first one only asks, and the second
            // one quits although nobody has answered. On the map the first one is enough.
            Assert.False(map.Game.Session.HasQuit);
            map.Game.Session.RequestClose();
            map.Game.Run(0.2f);
        }
        Assert.True(map.Game.Session.HasQuit);
    }

    /// <summary>There is nothing left to ask, in the menu neither, and the battle does not begin anew. Behind the curtain it takes two attempts.</summary>
    [Theory]
    [InlineData(false, false, -1)]
    [InlineData(true, false, 3)]
    [InlineData(true, true, 3)]
    public void WhoClosesTheWindowWhileSomebodyFallsForTheLastTimeKnowsTheEnd(bool isWon, bool isBehindCurtain, int highestWatch)
    {
        // The folder is declared outside the game, so it is still there for the second game that
        // reads the saves.
        using var folder = new StoreFolder();
        using (var game = new PlayedGame(new BattleSetup { Act = 2, Watch = 3, Node = NodeType.Boss, Enemies = "BroomImp" }.Open, storeFolder: folder.Path))
        {
            Assert.True(game.RunUntil(static () => BattleSystem.instance is { Player.CanAim: true }));
            var battle = BattleSystem.instance!;
            if (isWon) battle.Enemies[0].TakeDamage(999, battle.Player);
            else battle.Player.ConsumeHP(999, attacker: null);
            game.Run(1);
            game.Tap(Key.Escape);
            // The battle is decided, so the pause key must open nothing.
            Assert.False(Time.IsPaused);
            if (isBehindCurtain)
            {
                Assert.True(game.RunUntil(static () => FadeSceneManager.Instance.IsShut));
                // Behind the shut curtain this is the first of two attempts; the one below must
                // then quit at once.
                game.Session.RequestClose();
            }
            game.Session.RequestClose();
            Assert.True(game.Session.HasQuit);
            Assert.Empty(game.Faults);
        }
        using var again = new PlayedGame(storeFolder: folder.Path);
        Assert.True(again.ReachesTitle());
        // Saves now belongs to the second game. The run is gone in each case, and the slot
        // remembers watch 3 after the victory but -1, none at all, after the defeat.
        Assert.Equal((highestWatch, 0), (Assert.Single(Saves.Slots).Value.HighestWatch(0), Saves.Runs.Count));
    }

    /// <summary>The way to the title costs the battle already, and behind the last lord the run is won: there is nothing left to ask.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AWindowThatIsClosedBehindTheCurtainCloses(bool isWon)
    {
        using var battle = new PlayedBattle(new BattleSetup { Act = 2, Node = NodeType.Boss, Enemies = "BroomImp" }).AtAim();
        if (isWon)
        {
            battle.Enemies[0].TakeDamage(999, battle.Player);
        }
        else
        {
            battle.Game.Tap(Key.Escape);
            battle.Game.Run(0.6f);
            Click(battle.Game, Menu.mainBtn);
            // Clicked directly, without the 0.6 seconds of the helper, so that the wait below does
            // not miss the shut curtain.
            Question.confirmBtn.Click();
        }
        Assert.True(battle.Game.RunUntil(() => FadeSceneManager.Instance.IsShut));
        battle.Game.RunFrames(5);
        battle.Game.Session.RequestClose();
        // The request is kept, not refused: five frames after the curtain has shut the game still
        // runs, and within the next three seconds it quits without another request or an answer.
        Assert.False(battle.Game.Session.HasQuit);
        battle.Game.Run(3);
        Assert.True(battle.Game.Session.HasQuit);
        Assert.Empty(battle.Faults);
    }

    /// <summary>It closes behind a fallen lord and opens on a tale: only then somebody sees the question, and can answer it.</summary>
    [Fact]
    public void AQuestionStopsNoCurtain()
    {
        using var battle = new PlayedBattle(new BattleSetup { Node = NodeType.Boss, Enemies = "BroomImp" }).AtAim();
        var game = battle.Game;
        battle.Enemies[0].TakeDamage(999, battle.Player);
        Assert.True(game.RunUntil(static () => FadeSceneManager.Instance.IsShut));
        // The request comes while the curtain is shut. The curtain must still open in time, and
        // only afterwards may the question stand there and time be paused.
        game.Session.RequestClose();
        Assert.True(game.RunUntil(static () => !FadeSceneManager.Instance.IsShut, limit: 3));
        game.Run(0.5f);
        Assert.Equal((true, true), (Question.panel.Active, Time.IsPaused));
        Click(game, Question.cancelBtn);
        Assert.Equal((false, false), (Time.IsPaused, game.Session.HasQuit));
        Assert.Empty(battle.Faults);
    }

    /// <summary>A full disk is told while the player can still make room, and nobody quits without knowing it.</summary>
    [Fact]
    public void WhatCannotBeSavedIsToldBeforeItIsLost()
    {
        using var map = new OpenedMap();
        var (game, store) = (map.Game, map.Game.Session.Store);
        // Save files have rising numbers for names, so the next write will want the highest plus
        // one: with 7.save as the newest, a folder named 8.save stands in its way.
        var next = Directory.GetFiles(game.StoreFolder, "*.save").Max(static file => int.Parse(Path.GetFileNameWithoutExtension(file))) + 1;
        var obstacle = Directory.CreateDirectory(Path.Combine(game.StoreFolder, $"{next}.save")); // nothing can be written where a folder stands
        // Clearing a node gives the run something to save, and that write meets the obstacle.
        GameDataManager.instance.Run.ClearNode(30);
        game.RunFrames(2);
        Assert.Equal(1, Notes());
        game.Tap(Key.Escape);
        game.Run(0.6f);
        // Opening the menu brings a second note beside the one that is already running.
        Assert.Equal(2, Notes());
        Click(game, Menu.saveAndExitBtn);
        Assert.Equal((Texts["Setting/Quit_Unsaved"], false), (Question.messageText.Text, game.Session.HasQuit));

        obstacle.Delete();
        // With the folder gone, no is answered first; the same button then saves, quits without a
        // question and leaves no fault in the store.
        Click(game, Question.cancelBtn);
        Click(game, Menu.saveAndExitBtn);
        Assert.Equal((true, null), (game.Session.HasQuit, store.Fault));

        // Notes whose words are not running are left out, since finding the component does not
        // mean that it tells anything.
        static int Notes() => Scenes.FindAll<UnsavedNote>().Count(static note => note.Words is { IsRunning: true });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARunIsGivenUpOnlyByYes(bool isSure)
    {
        using var map = new OpenedMap();
        var store = map.Game.Session.Store;
        map.Game.Tap(Key.Escape);
        Settings.settingFocusManager.RequestFocus(Menu.restartBtn.Object.Get<FocusableButton>());
        map.Game.Tap(Key.Return);
        map.Game.Run(0.5f);
        // The mark starts on the no, so Return alone refuses, and only a step to the left reaches
        // the yes.
        if (isSure) map.Game.Tap(Key.Left);
        map.Game.Tap(Key.Return);
        map.Game.Run(2);
        // A yes removes the progress and the map of the run, but the slot remains in both cases.
        Assert.Equal((!isSure, !isSure, true), (store.Has("Progress_0"), store.Has("Map_0"), store.Has("Slot_0")));
        if (isSure) Assert.Same(Scenes.FindFirst<TitleManager>()!.characterPanelManager, Scenes.FindFirst<TitleManager>()!.Top);
        else Assert.True(Menu.Object.ActiveInTree);
    }

    /// <summary>In the middle of anything the way out is one change of scene, and what was saved stays as it was.</summary>
    [Theory]
    [InlineData("walk")]
    [InlineData("banner")]
    [InlineData("aim")]
    [InlineData("shot")]
    [InlineData("blows")]
    [InlineData("reward")]
    public void OneWayLeadsOutOfEverything(string moment)
    {
        using var map = new OpenedMap();
        var game = map.Game;
        var place = map.View.OpenNodes.First();
        place.Node.nodeType = NodeType.Enemy;
        map.Click(place);
        game.Run(0.5f);
        // "walk" stops here, half a second after the click; the other moments lie in the battle
        // that follows.
        if (moment != "walk")
        {
            Assert.True(map.UntilScene(BattleScene.Name));
            game.Run(1);
            var battle = BattleSystem.instance!;
            if (moment != "banner") Assert.True(game.RunUntil(() => battle.Player.CanAim));
            if (moment == "aim") game.Tap(Key.Up);
            if (moment == "shot") game.Drag(new(0, -1), new(-2, -3));
            if (moment == "blows") battle.turnoverBtn!.Click();
            if (moment == "reward") foreach (var enemy in battle.AliveEnemies) enemy.TakeDamage(999, battle.Player);
            game.Run(1);
        }
        List<string> scenes = [];
        // Subscribed only now, so that the loading of the battle does not count among the changes
        // of scene.
        Scenes.Loaded += scene => scenes.Add(scene.Name);
        // Taken after the moment has been reached, so the comparison below covers just the way
        // out.
        var saved = SavedRun();
        game.Tap(PadButton.Start);
        Assert.True(Settings.IsOpen);
        game.Tap(PadButton.Down); // brings back the focus
        Settings.settingFocusManager.RequestFocus(Menu.mainBtn.Object.Get<FocusableButton>());
        game.Tap(PadButton.South);
        // A walk has no battle to lose and brings no question, so there the next press is one too
        // many, as is the click after it in each case; neither may start a second change of scene.
        if (moment != "walk") game.Tap(PadButton.Left); // to the yes
        game.Tap(PadButton.South);
        Click(game, Menu.mainBtn);
        game.Run(3);
        Assert.Equal([GameDataManager.TitleScene], scenes);
        Assert.Equal(saved, SavedRun());
        Assert.Equal((false, 1), (Settings.IsOpen, Time.Scale));

        (string, string) SavedRun() => (game.Session.Store.Text("Progress_0"), game.Session.Store.Text("Map_0"));
    }

    private static void Click(PlayedGame game, Button button)
    {
        // The centre of the button is known in pixels, while the game's Click takes a place in the
        // world, so it is converted first.
        game.Click(Screen.ToWorld(button.Object.Rect!.PixelBounds.Center));
        game.Run(0.6f);
    }
}
