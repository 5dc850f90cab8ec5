/*
 * Plays the map with simulated clicks, keys, pad and wheel, from the first look at an act to the
 * map that follows its boss. Most tests open an OpenedMap a given number of steps into a run, act
 * on it, let time pass, and then read the path, which grows by one with each place entered, or the
 * name of the active scene. Others begin at the title or lay the map over a battle. What they read
 * comes from GameDataManager.instance, so time has to run between an input and the check of what
 * it sets off later.
 */
namespace Game.Tests;

public sealed class MapSceneTests
{
    /// <summary>
    /// Looked up on every use, so a test that ends one game and starts another reads the new one.
    /// </summary>
    private static GameDataManager Manager => GameDataManager.instance;

    /// <summary>Neither a second choice nor the way back counts while the pupil is walking.</summary>
    [Fact]
    public void OnePlaceIsEnteredAndNoOther()
    {
        using var map = new OpenedMap();
        List<string> scenes = [];
        Scenes.Loaded += scene => scenes.Add(scene.Name);
        // The one step made so far lies on layer 0, and ways climb one layer at a time, so layer 2
        // is out of reach and the path stays at 1.
        map.Click(map.View.MapNodes.First(node => node.Node.point.y == 2));
        Assert.Equal((1, false), (map.Map.path.Count, Scenes.FindFirst<MapPlayerTracker>()!.IsEntering));

        var open = map.View.OpenNodes.ToList();
        Assert.Equal(map.Map.GetNode(map.Map.path[0])!.outgoing.ToHashSet(), open.Select(node => node.Node.point).ToHashSet());
        map.Click(open[^1]);
        Assert.Empty(map.View.OpenNodes);
        // The step is in the store while the pupil is still walking, so a game that ends on the
        // way can go on from there.
        Assert.Equal(open[^1].Node.point, RecordText.Read<Map>(map.Game.Session.Store.Text("Map_0")).path[^1]);
        // Where only one way is open this is the same place again, and a second click on it must
        // not count either.
        map.Click(open[0]);
        map.Game.Run(0.4f);
        map.Game.Tap(Key.Backspace);
        map.Game.Click(map.Paper.MapBackBtn.Object.Position);
        map.Game.Run(1.5f);
        Assert.Equal((2, 1), (map.Map.path.Count, scenes.Count));
        Assert.NotEqual(GameDataManager.TitleScene, map.Scene);
    }

    /// <summary>However near it lies.</summary>
    [Fact]
    public void WhereNoWayLeadsNobodyGoes()
    {
        using var map = new OpenedMap(new MapSetup { Steps = 3 });
        var ways = map.Map.GetNode(map.Map.path[^1])!.outgoing;
        // Three steps cover layers 0 to 2. The closed place is on layer 3, where the next step
        // would lead, and lacks nothing but a link from the last place.
        var (open, closed) = (map.View.OpenNodes.Select(static place => place.Node.point), map.View.MapNodes.First(place => place.Node.point.y == 3 && !ways.Contains(place.Node.point)));
        Assert.Equal(ways.ToHashSet(), open.ToHashSet());
        map.Click(closed);
        Assert.Equal(3, map.Map.path.Count);
    }

    /// <summary>As the pause menu does, right before the pupil arrives.</summary>
    [Fact]
    public void WhoLeavesTheRunOnTheWayArrivesNowhereElse()
    {
        using var map = new OpenedMap();
        List<string> scenes = [];
        Scenes.Loaded += scene => scenes.Add(scene.Name);
        map.Click(map.View.OpenNodes.First());
        // The pupil is still on the way after 0.9 seconds. The arrival that falls due later finds
        // no map, and must not load the scene of the place over the title.
        map.Game.Run(0.9f);
        Manager.Saves.Map = null;
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.TitleScene);
        map.Game.Run(3);
        Assert.Equal([GameDataManager.TitleScene], scenes);
    }

    [Theory]
    [InlineData(NodeType.Enemy, "Enemy", "02_Battle", 0)]
    [InlineData(NodeType.EliteEnemy, "EliteEnemy", "02_Battle", 0)]
    [InlineData(NodeType.Boss, "Boss_2", "02_Battle", 1)]
    [InlineData(NodeType.RestSite, "RestSite", "03_RestSite", 0)]
    [InlineData(NodeType.Treasure, "Treasure", "04_TreasureRoom", 0)]
    [InlineData(NodeType.Merchant, "Merchant", "05_SchoolShop", 0)]
    [InlineData(NodeType.Event, "Event", "07_MysteryEvent", 0)]
    public void EveryPlaceHasItsScene(NodeType kind, string look, string scene, int lord)
    {
        using var map = new OpenedMap(new MapSetup { Steps = 1, Arrange = game =>
        {
            // The first open place is turned into the kind under test, so a row does not depend on
            // what the generator has put there.
            var next = game.Saves.Map!.nodes.First(game.Saves.Map.IsOpen);
            (next.nodeType, next.blueprintName) = (kind, look);
            // An event place draws its outcome by chance unless the map already holds one; with a
            // meeting set beforehand, the Event row cannot end in a battle or a shop.
            game.Saves.Map.preRandomEventIndex = (int)EventOutcome.Meeting;
        } });
        map.Click(map.View.OpenNodes.First());
        Assert.True(map.UntilScene(scene));
        Assert.Equal((kind, lord, 2), (Manager.Run.Node, Manager.Run.LordIndex, Manager.Saves.Run.currentNodeIndex));
    }

    [Fact]
    public void WhereNobodyIsTheRoadGoesOn()
    {
        // With no events in the catalogue there is nobody to meet, and the scene has to go back to
        // the map by itself. The node starts uncleared, so that preClearCheck below shows it was
        // cleared on the way.
        using var map = new OpenedMap(new MapSetup { Steps = 2, IsCleared = false, Arrange = static game => game.Catalogue.Events.Clear() });
        Scenes.Load(MysteryEventScene.Name);
        Assert.True(map.UntilScene(MysteryEventScene.Name));
        Assert.True(map.UntilScene(GameDataManager.MapScene));
        map.Game.Run(1);
        Assert.True(map.Map.preClearCheck);
        // The two steps made lie on layers 0 and 1, so a cleared node opens layer 2.
        Assert.All(map.View.OpenNodes, node => Assert.Equal(2, node.Node.point.y));
    }

    [Fact]
    public void WhoStopsInAPlaceFindsOnlyThatOneOpen()
    {
        // Both games use this folder, and the second learns of the first only through what was
        // stored there.
        using var folder = new StoreFolder();
        List<GridPoint> path;
        using (var map = new OpenedMap(new MapSetup { Steps = 2 }, folder.Path))
        {
            map.Click(map.View.OpenNodes.First());
            path = [.. map.Map.path];
            map.Game.Kill();
        }
        using var game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        Assert.True(Manager.Run.Resume());
        Scenes.Load(GameDataManager.MapScene);
        game.Run(1);
        var view = Manager.publicMapView.View;
        // The last place was entered but never cleared, so it is open itself and the places behind
        // it are not. Entering it again must not add it to the path a second time.
        Assert.Equal(path[^1], Assert.Single(view.OpenNodes).Node.point);
        game.Click(view.OpenNodes.Single().Object.Position);
        Assert.Equal(path, Manager.Saves.Map!.path);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void BehindALordLiesTheNextAct()
    {
        // Fifteen steps end on layer 14, right below the boss on 15.
        using var map = new OpenedMap(new MapSetup { Steps = 15 });
        var old = map.Map;
        // The fight is left out: entering the boss, ending the act and clearing the node are
        // called directly, in this order, before the map scene is loaded.
        Manager.Run.EnterNode(old.GetBossNode()!);
        Manager.Run.EndAct();
        Manager.Run.ClearNode();
        Scenes.Load(GameDataManager.MapScene);
        map.Game.Run(5);
        Assert.Equal((0, "FoxMarket", "FoxMarket"), (map.Map.path.Count, map.Map.configName, Manager.Run.Stage!.CodeName));
        Assert.Equal((Manager.Run.Stage.WeaklyCount, Manager.Run.Stage.NormalCount), (Manager.Saves.Run.weaklyEnemyCount, Manager.Saves.Run.normalEnemyCount));
        Assert.All(map.View.OpenNodes, node => Assert.Equal(0, node.Node.point.y));
    }

    [Fact]
    public void KeysReadEachRelic()
    {
        // Adds a relic that the pupil does not have yet, which makes two to be read with the one
        // already there.
        using var map = new OpenedMap(new MapSetup { Steps = 1, Arrange = static game => game.Satchel.Add(game.Catalogue.Relics.First(relic => !game.Satchel.Relics.Contains(relic))) });
        // Eight steps to the right may pass the same object more than once; the set counts it only
        // once.
        HashSet<SceneObject> read = [];
        map.Game.Tap(Key.Q);
        for (var step = 0; step < 8; step++)
        {
            read.Add(UIFocusManager.Instance!.CurrentFocus!.GetRectTransform()!.Object);
            map.Game.Tap(Key.Right);
        }
        Assert.Equal(2, read.Count(static seen => seen.Get<RelicItem>().Exists));
        Assert.Contains(Scenes.FindFirst<RelicCount>()!.relicBtn.Object, read);
    }

    /// <summary>Otherwise a fight would wear the mark, and the tooltip tell what a shop is.</summary>
    [Fact]
    public void TheMarkTakesTheTooltipAlong()
    {
        using var map = new OpenedMap();
        var tooltip = GameDataManager.instance.DescManager.Object;
        // Click takes a position in the world, while the bounds of a Rect are in pixels, hence the
        // conversion.
        map.Game.Click(Screen.ToWorld(Scenes.FindFirst<MapNodeInfoDescriptionManager>()!.Object.GetInChildren<DescriptionHandler>()!.Object.Rect!.PixelBounds.Center));
        Assert.True(tooltip.Active);
        map.Game.Tap(Key.Down);
        Assert.IsType<MapNode>(UIFocusManager.Instance!.CurrentFocus);
        Assert.False(tooltip.Active);
    }

    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void KeysAndPadScrollAndChoose(InputDevice device)
    {
        using var map = new OpenedMap(new MapSetup { Steps = 4 });
        var (scroller, home) = (map.Paper.ScrollNonUi, map.View.Home);
        var isPad = device == InputDevice.Pad;
        // A null key makes Hold press the pad button, so the same steps serve both devices.
        Hold(isPad ? null : Key.Right, PadButton.Right, 0.5f);
        // X falls as the view goes right, because the paper itself slides to the left.
        Assert.InRange(scroller.X - home, -1100, -900);
        Hold(isPad ? null : Key.Left, PadButton.LeftStickLeft, 0.5f);
        Assert.Equal(home, scroller.X, 60f);

        // What has been scrolled out of sight comes back before it is entered.
        Hold(isPad ? null : Key.Right, PadButton.Right, 1);
        Hold(isPad ? null : Key.Return, PadButton.South, 0);
        // The press has only fetched the open place back into sight, so no step was added to the
        // four.
        Assert.Equal(4, map.Map.path.Count);
        map.Game.Run(1);
        Assert.Equal(home, scroller.X, 5f);
        var focus = UIFocusManager.Instance!;
        // Where a single way is open, Down has nowhere to go and the focus may stay.
        if (map.View.OpenNodes.Count() > 1)
        {
            var first = focus.CurrentFocus;
            Hold(isPad ? null : Key.Down, PadButton.Down, 0);
            Assert.NotSame(first, focus.CurrentFocus);
        }
        var chosen = ((MapNode)focus.CurrentFocus!).Node.point;
        Hold(isPad ? Key.Return : null, PadButton.South, 0); // the other device means the same mark
        Assert.Equal(chosen, map.Map.path[^1]);

        void Hold(Key? key, PadButton button, float seconds)
        {
            if (key is { } known) map.Game.Input.Press(known);
            else map.Game.Input.Press(button);
            // Gives the press a frame of its own, so that it is seen even when seconds is 0.
            map.Game.RunFrames(1);
            map.Game.Run(seconds);
            if (key is { } pressed) map.Game.Input.Release(pressed);
            else map.Game.Input.Release(button);
            // Lets the scrolling come to rest before the caller measures it.
            map.Game.Run(0.7f);
        }
    }

    [Fact]
    public void HandAndWheelMoveTheMapAndNothingElse()
    {
        using var map = new OpenedMap(new MapSetup { Steps = 4 });
        var (scroller, home) = (map.Paper.ScrollNonUi, map.View.Home);
        var place = map.View.OpenNodes.First().Object.Position;
        // Pulling by 4 units in the world moves X by about 400. Although the hand goes down on an
        // open place, this counts as a drag and the path stays at 4.
        map.Game.Drag(place, place - new Vector2(4, 0), seconds: 0.3f); // begins on a place that is open
        Assert.InRange(scroller.X - home, -450, -350);
        Assert.Equal(4, map.Map.path.Count);
        map.Game.Run(1);
        var thrown = scroller.X;
        // Let go in motion, the map may glide on, but by no more than about 300.
        Assert.InRange(thrown - home, -700, -400);

        map.Game.Input.MovePointer(map.Paper.MapBackBtn.Object.Rect!.PixelBounds.Center);
        map.Game.Input.Controls.TurnWheel(-1);
        map.Game.Run(1);
        Assert.Equal(thrown - 250, scroller.X, 2f);
        // At 250 a notch, a hundred notches would carry it 25000 further, so it has to stop at the
        // lower bound.
        map.Game.Input.Controls.TurnWheel(-100);
        map.Game.Run(1);
        Assert.Equal(scroller.xConstraints.min, scroller.X, 2f);
        map.Game.Drag(new(0, 0), new(-3, 0));
        // The hand may pull the map past its bound; only when it lets go does the map spring back.
        Assert.True(scroller.X < scroller.xConstraints.min - 100);
        map.Game.Run(1);
        Assert.Equal(scroller.xConstraints.min, scroller.X, 2f);

        // Below a list it stands still, also when settings have lain over that.
        var strip = Scenes.FindFirst<BIP_RightManager>()!;
        foreach (var button in new[] { strip.Satchel.deckBtn, strip.bip_SettingBtn })
        {
            map.Game.Click(button.Object.Position);
            map.Game.Run(1);
        }
        // Closes the settings alone, so the list still lies over the map when the wheel turns.
        map.Game.Tap(Key.Escape);
        map.Game.Run(1);
        // This turn leads away from the bound, so a map that stands still is truly held and not
        // merely at its end.
        map.Game.Input.Controls.TurnWheel(1);
        map.Game.Run(1);
        Assert.Equal(scroller.xConstraints.min, scroller.X, 2f);
    }

    /// <summary>The act says its name and shows its way; whoever has seen enough goes on at once.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnActBeginsWithItsWholeWay(bool isImpatient)
    {
        using var map = new OpenedMap(new MapSetup());
        var scroller = map.Paper.ScrollNonUi;
        Assert.True(scroller.IsTravelling);
        Assert.All(map.View.OpenNodes, node => Assert.False(FocusFrame.IsInSight(node)));
        if (isImpatient) map.Game.Click(new(0, 0));
        // The journey gets three seconds to end by itself, but only one after a click. That click
        // must not choose a place either, hence the path of 0.
        map.Game.Run(isImpatient ? 1 : 3);
        Assert.Equal((false, 0), (scroller.IsTravelling, map.Map.path.Count));
        Assert.Equal(map.View.Home, scroller.X, 2f);
        map.Click(map.View.OpenNodes.Last());
        Assert.Single(map.Map.path);
    }

    /// <summary>As on the very first start, when the first slot is empty.</summary>
    [Fact]
    public void TheFirstLessonLeadsToTheMap()
    {
        using var game = new PlayedGame();
        Assert.True(game.ReachesTitle());
        Assert.True(Manager.Run.BeginFirst());
        Assert.True(game.RunUntil(() => Scenes.Active.Name == GameDataManager.TutorialScene, 5));
        Scenes.FindFirst<TutorialManager>()!.Skip();
        Assert.True(game.RunUntil(() => Scenes.Active.Name == GameDataManager.MapScene, 5));
        Assert.True(Manager.Saves.Slot.isClearTutorial);
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void TheMapCanBeReadInABattle(InputDevice device)
    {
        // The battle gets a generated map so that there is something to read. No step has been
        // made on it, which the path of 0 below relies on.
        using var battle = new PlayedBattle(new BattleSetup { Arrange = static game => game.Run.TakeMap(MapGenerator.GetMap(game.Catalogue.Maps[0])) });
        battle.UntilAim();
        battle.Game.Run(1);
        var map = Manager.publicMapView;
        battle.Game.Click(Scenes.FindFirst<BIP_RightManager>()!.bip_MapBtn.Object.Position);
        Assert.True(map.Object.Active);
        battle.Game.Run(1);
        // With an empty path the places on layer 0 would be open in the map scene, but during a
        // battle none is, so the click that follows leads nowhere.
        Assert.Empty(map.View.OpenNodes);
        battle.Game.Click(map.View.MapNodes.First(static place => place.Node.point.y == 0).Object.Position);
        battle.Game.Run(2);
        Assert.Equal((0, BattleScene.Name), (Manager.Saves.Map!.path.Count, Scenes.Active.Name));

        if (device == InputDevice.Keyboard) // the legend has the focus only when it is asked for
        {
            var home = map.ScrollNonUi.X;
            battle.Game.Input.Press(Key.Right);
            battle.Game.Run(0.5f);
            battle.Game.Input.Release(Key.Right);
            battle.Game.Run(0.5f);
            Assert.InRange(map.ScrollNonUi.X - home, -1100, -800);
            battle.Game.Tap(Key.Q);
            battle.Game.Tap(Key.Right);
            Assert.Same(map.FirstFocusItems[1], ListUIFocusManager.Instance!.CurrentFocus);
        }

        battle.Game.Tap(device, map.MapBackBtn.Object, Key.Backspace, PadButton.East);
        battle.Game.Run(0.2f);
        Assert.False(map.Object.Active);
        // Closing the map has to give the aim back, or the shot below could not be made.
        Assert.True(battle.Battle.Player.CanAim);
        battle.Shoot(angle: 60);

        // What follows the battle lies over everything.
        Manager.OnOpenPublicMap(true);
        foreach (var enemy in battle.Enemies) enemy.TakeDamage(999, battle.Player);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver));
        Assert.False(map.Object.Active);
    }

    /// <summary>As in the first lesson.</summary>
    [Fact]
    public void WithoutAMapThePaperIsEmpty()
    {
        using var battle = new PlayedBattle(new BattleSetup { Arrange = static game => game.Saves.Map = new Map() });
        battle.UntilAim();
        Manager.OnOpenPublicMap(true);
        battle.Game.Run(0.5f);
        Assert.Empty(Manager.publicMapView.View.MapNodes);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Whoever pressed once too often on the last screen has not chosen a way on this one.</summary>
    [Fact]
    public void NothingIsChosenInTheDark()
    {
        using var map = new OpenedMap();
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
        // The body runs before the condition is asked, so Return is tapped at least once, and then
        // again for as long as the screen is shut.
        do map.Game.Tap(Key.Return);
        while (FadeSceneManager.Instance.IsShut);
        Assert.Single(map.Map.path);

        // The same key now counts, which shows that the dark held it back and not something else
        // on the map.
        map.Game.Tap(Key.Return);
        Assert.Equal(2, map.Map.path.Count);
    }
}
