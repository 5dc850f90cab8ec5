/*
 * Plays the treasure room with simulated mouse, keyboard and pad, and checks what the player owns,
 * what is saved and where the focus is. Both `Enter` overloads end in the one that opens the room
 * through `BattleSetup`; `preEnemyIndex` on the map picks which of the room's games is played. A
 * test then waits for the lever, acts, and lets the game run until a panel or the next scene
 * appears. `Manager`, `Room` and `Lever` look into the global state of the running game, so read
 * them only between `Enter` and the disposal of its `PlayedGame`. The relic odds are checked
 * directly, without the room.
 */
namespace Game.Tests;

public sealed class TreasureRoomTests
{
    private static GameDataManager Manager => GameDataManager.instance;
    private static TreasureRoomManager Room => Scenes.FindFirst<TreasureRoomManager>()!;
    /// <summary>
    /// Looked up again at each read, because the start button can change during a game: in game 1
    /// it later is the cylinder. Keep `Lever.Object` in a local to go on watching one object.
    /// </summary>
    private static Button Lever => Room.Played!.StartButton;

    /// <summary>A run that has this relic alone to find.</summary>
    private static PlayedGame Enter(BaseRelicEffect effect, int played = 0) => Enter(game =>
    {
        // Runs after the defaults of the other overload, so this index replaces the 0 set there.
        game.Saves.Map!.preEnemyIndex = played;
        var relics = game.Catalogue.Relics;
        // Keeps the first relic alone, which needs at least one in the catalogue. The new relic in
        // its place takes over ID and sprite, so lookups by ID such as `relicCollection` still
        // find an entry.
        relics.RemoveRange(1, relics.Count - 1);
        relics[0] = new RelicSO { ID = relics[0].ID, CodeName = "Find", Rarity = eObjectRarity.Rare, Effect = effect, SpawnSprite = relics[0].SpawnSprite };
    });

    private static PlayedGame Enter(Action<GameDataManager>? arrange = null, int seed = 1)
    {
        var game = new PlayedGame(new BattleSetup
        {
            Scene = TreasureRoomScene.Name,
            Node = NodeType.Treasure,
            Relics = "",
            Arrange = game =>
            {
                // Current health starts at 40, the number that `WhoGivesBackHasWhatTheyHadBefore`
                // expects to find in the save again.
                game.Saves.Run.saveStats = new SaveStats(80, 40);
                game.Saves.Map!.preEnemyIndex = 0;
                // Comes after the defaults, so that a test can overrule them.
                arrange?.Invoke(game);
                // An empty scene is enough for the map: tests wait for its name to become the
                // active one and look at nothing in it.
                Scenes.Define(GameDataManager.MapScene, () => []);
            },
        }.Open, seed);
        // Lets the room set itself up. `AGameThatDoesNotExistIsDrawnAnew` reads the save right
        // after this, so the correction has to be stored within these two frames.
        game.RunFrames(2);
        return game;
    }

    /// <summary>
    /// Reads the stored text and not the live run, so an assertion on it fails when something was
    /// changed but not saved.
    /// </summary>
    private static StageProgressData SavedRun(PlayedGame game) => RecordText.Read<StageProgressData>(game.Session.Store.Text("Progress_0"));

    /// <summary>The larger the treasure, the rarer the relics; late acts have larger ones.</summary>
    [Theory]
    [InlineData(0, 64, 1)]
    [InlineData(0, 65, 20)]
    [InlineData(0, 95, 40)]
    [InlineData(1, 50, 20)]
    [InlineData(2, 79, 20)]
    [InlineData(2, 80, 40)]
    public void LateActsHaveLargerTreasures(int act, int roll, int rareRelics) => Assert.Equal(rareRelics, RelicDraw.OddsOf(act, roll)[2]);

    /// <summary>Of ten relics of each rarity that are there, four are drawn; what the others would have got goes to one of these.</summary>
    [Theory]
    [InlineData("Common Uncommon", 95, "Uncommon")]
    [InlineData("Common Rare", 95, "Rare")]
    [InlineData("Common", 95, "Common")]
    [InlineData("Rare", 0, "Rare")]
    public void RaritiesThatAreMissingLeaveTheirOddsToOthers(string there, int roll, string drawn)
    {
        using var game = new PlayedGame(static () => { });
        var pool = there.Split(' ')
            .SelectMany(static rarity => Enumerable.Range(0, 10).Select(_ => new RelicSO { Rarity = Enum.Parse<eObjectRarity>(rarity), Effect = new Find() }))
            .ToList();
        pool.Add(new RelicSO { Rarity = eObjectRarity.Event, Effect = new Find() }); // belongs to strangers
        var draw = new RelicDraw(pool, RelicDraw.OddsOf(0, roll));
        Assert.All(draw.Take(4), relic => Assert.Equal(drawn, relic.Rarity.ToString()));
        // The second `Take` goes on where the first stopped. With "Common Uncommon" the pool has
        // 21 relics; less the four drawn and the Event one, 16 are left. Asking for 1000 exhausts
        // the draw and shows that the Event relic does not turn up at the end either.
        Assert.Equal(pool.Count - 5, draw.Take(1000).Distinct().Count());
    }

    /// <summary>The relic is saved with the room done while the capsules still roll. Whoever watches does not know yet.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void WhatComesOutIsThePlayersAtOnce(InputDevice device)
    {
        using var game = Enter();
        Assert.True(game.RunUntil(static () => Lever.CanInteract, limit: 5));
        game.Tap(device, Lever.Object, Key.Space, PadButton.South);
        // Long enough for the lever to turn and the save to be written, but too short for the
        // reward panel, which is awaited further down.
        game.Run(1.2f);
        Assert.Single(SavedRun(game).ownedRelicIDs);
        Assert.True(RecordText.Read<Map>(game.Session.Store.Text("Map_0")).preClearCheck);
        var row = Scenes.FindFirst<RelicRow>()!.Object;
        // The strip must not give the find away: its row stays empty until the relic is kept.
        Assert.Empty(row.Children.ToArray());
        Assert.True(Room.InfoPanel.Object.IsInFrontOf(Room.Played!.Object)); // the machine comes close when its lever turns

        Assert.True(game.RunUntil(static () => Room.RewardPanel.Object.Active, limit: 5));
        Assert.True(Room.InfoPanel.Object.IsInFrontOf(Room.RewardPanel.Dark.Object)); // the signs of its keys hang below it
        game.Run(1);
        game.Tap(device, Room.RewardPanel.KeepBtn.Object, Key.Return, PadButton.West);
        // Backspace is the key that gives the relic back. Once it is kept the key must do nothing,
        // which the saved relic count at the end confirms.
        game.Tap(Key.Backspace); // too late
        Assert.True(game.RunUntil(() => row.Children.Length == 1, limit: 1));
        Assert.True(game.RunUntil(static () => Scenes.Active.Name == GameDataManager.MapScene, limit: 5));
        Assert.Single(SavedRun(game).ownedRelicIDs);
        Assert.Empty(game.Faults);
    }

    /// <summary>It springs back when it is let go too early, and gives way while it is still held.</summary>
    [Fact]
    public void TheLeverResistsTheHand()
    {
        using var game = Enter();
        Assert.True(game.RunUntil(static () => Lever.CanInteract, limit: 5));
        // The middle is taken before anything moves, so both pulls are measured from the same
        // point.
        var (lever, middle) = (Lever.Object, Lever.Object.Position);
        // Grips the lever above its middle and drags it a little to the side. It must follow part
        // of the way without giving way.
        Hold(middle + new Vector2(0, 0.6f), middle + new Vector2(1, 1.5f));
        Assert.InRange(lever.LocalRotation, -38, -10);
        game.Input.Release();
        game.Run(0.5f);
        // Back at exactly 0 and ready for another try, half a second after the release.
        Assert.Equal((0, true), (lever.LocalRotation, Lever.CanInteract));
        // This pull ends below the middle, far enough for the lever to give way. There is no
        // release before the assertion, since the game has to start while the hand still holds.
        Hold(middle + new Vector2(0, 0.6f), middle + new Vector2(1, -0.5f));
        Assert.False(Lever.CanInteract);

        // Presses at the first place and drags to the second, with a frame after each step so that
        // the game sees the move before the press. It never releases; the caller does that before
        // the next pull.
        void Hold(Vector2 from, Vector2 to)
        {
            foreach (var place in new[] { from, to })
            {
                game.Input.MovePointer(Screen.ToPixels(place));
                game.RunFrames(1);
                game.Input.Press();
                game.RunFrames(1);
            }
        }
    }

    /// <summary>Also with the last relic that is left.</summary>
    [Theory]
    [InlineData(0, Key.Space)]
    [InlineData(1, Key.Space)]
    [InlineData(2, Key.Space)]
    [InlineData(0, PadButton.South)]
    [InlineData(1, PadButton.South)]
    [InlineData(2, PadButton.South)]
    public void OneButtonPlaysEveryGame(int played, Enum button)
    {
        using var game = Enter(new Find(), played);
        // At most 40 taps, half a second apart, so a game has 20 seconds. The panel is checked
        // before each tap, because the same button would keep the relic there.
        for (var i = 0; i < 40 && !Room.RewardPanel.Object.Active; i++)
        {
            // The theory passes keys and pad buttons through one `Enum` parameter, so the type
            // decides which device is tapped.
            if (button is Key key) game.Tap(key);
            else game.Tap((PadButton)button);
            game.Run(0.5f);
        }
        Assert.True(Room.RewardPanel.Object.Active);
        Assert.Equal(Manager.Catalogue.Relics[0], Assert.Single(Manager.Satchel.Relics));
        Assert.Empty(game.Faults);
    }

    /// <summary>The toys come out while somebody reads the strip.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void NobodyIsTakenAwayFromTheStrip(int played)
    {
        using var game = Enter(game => game.Saves.Map!.preEnemyIndex = played);
        game.Tap(Key.Q);
        Assert.Equal(eUIFocusType.Sub, UIFocusManager.Instance!.CurrentFocusType);
        // The pattern also fails while there is no start button yet, so the wait simply goes on
        // until one is there, visible and usable.
        Assert.True(game.RunUntil(static () => Room.Played!.StartButton is { CanInteract: true, Object.ActiveInTree: true }, limit: 10));
        // Gives anything that would still grab the focus two seconds to do so.
        game.Run(2);
        Assert.Equal(eUIFocusType.Sub, UIFocusManager.Instance.CurrentFocusType);
        Assert.Empty(game.Faults);
    }

    /// <summary>The key that keeps the relic opens what has the focus in the strip.</summary>
    [Fact]
    public void WhoLooksIntoTheSatchelHasNotDecidedYet()
    {
        using var game = Enter();
        Assert.True(game.RunUntil(static () => Lever.CanInteract, limit: 5));
        game.Tap(Key.Space);
        Assert.True(game.RunUntil(static () => Room.RewardPanel.Object.Active, limit: 5));
        game.Run(1);
        game.Tap(Key.E);
        // The focus is in the strip now, so Space opens the satchel there and must not reach the
        // reward panel behind it.
        game.Tap(Key.Space);
        game.Run(1);
        Assert.True(ListUIFocusManager.Instance is { CurrentListUIType: eListUIType.Deck });
        for (var back = 0; back < 2; back++) game.Tap(Key.Backspace); // from the satchel, and from the strip
        // Backspace on the reward panel would give the relic back. Here both taps are used up by
        // closing the satchel and the strip, and the choice is still open.
        Assert.False(Room.RewardPanel.IsKept);
        game.Tap(Key.Space);
        Assert.True(Room.RewardPanel.IsKept);
    }

    /// <summary>It opens before the button can be seen.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void TheFirstTooltipLeavesTheButtonFree(int played)
    {
        using var game = Enter(game => game.Saves.Map!.preEnemyIndex = played);
        game.Tap(Key.Right);
        Assert.True(game.RunUntil(static () => Lever.CanInteract, limit: 10));
        game.Run(0.5f);
        Assert.True(Manager.DescManager.Object.Active);
        var (tooltip, button) = (Manager.DescManager._descriptionParent.PixelBounds, Lever.Object.Rect!.PixelBounds);
        // The tooltip has to end at or before the button's left edge, or begin at or beyond its
        // largest y. Edges may touch. A place on the other two sides is not accepted.
        Assert.True(tooltip.Max.X <= button.Min.X || tooltip.Min.Y >= button.Max.Y, $"{tooltip} hides {button}");
    }

    /// <summary>They settle when the hand lets go too early, and otherwise go on by themselves.</summary>
    [Theory]
    [InlineData(2, false)]
    [InlineData(5, true)]
    public void SticksAreShakenByHand(int strokes, bool isEnough)
    {
        using var game = Enter(game => game.Saves.Map!.preEnemyIndex = 1);
        Assert.True(game.RunUntil(static () => Lever.CanInteract, limit: 5));
        game.Run(0.3f);
        game.Click(Lever.Object.Position);
        // The first button may still be usable just after the click, so the name is checked too:
        // the wait ends only when the cylinder has taken over as start button.
        Assert.True(game.RunUntil(static () => Lever.CanInteract && Lever.Object.Name == "Cylinder", limit: 3));
        var (cylinder, place) = (Lever.Object, Lever.Object.Position);
        game.Input.MovePointer(Screen.ToPixels(place + Vector2.UnitY));
        game.RunFrames(1);
        game.Input.Press();
        game.RunFrames(1);
        // Strokes go to +3, then -3, and so on. The first covers 3 units and each later one 6, so
        // two strokes make 9 units and do not suffice, while five make 27 and do.
        for (var i = 0; i < strokes; i++)
        {
            game.Input.MovePointer(Screen.ToPixels(place + new Vector2(i % 2 == 0 ? 3 : -3, 1)));
            game.RunFrames(4);
        }
        // Asked while the button is still pressed: enough shaking locks the cylinder before the
        // hand lets go.
        Assert.Equal(isEnough, !Lever.CanInteract);
        game.Input.Release();
        game.Run(2);
        // The cylinder returns to its place in both cases; only the relic count tells them apart.
        Assert.Equal((place, isEnough ? 1 : 0), (cylinder.Position, Manager.Satchel.Relics.Count));
    }

    /// <summary>The eye sees three cups that look the same, and knows where one of them was a moment ago and how it moved.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    public void AGoodEyeFollowsACup(int seed, int followed)
    {
        using var game = Enter(game => game.Saves.Map!.preEnemyIndex = 2, seed);
        Assert.True(game.RunUntil(static () => Lever.CanInteract, limit: 5));
        game.Run(0.3f);
        // Sorted once, from left to right, before the shuffle. The array keeps this order while
        // the cups move, so `followed` means the starting place.
        var cups = Scenes.FindAll<Cup>().OrderBy(static cup => cup.Place.Position.X).ToArray();
        var wanted = cups[followed].Relic;
        var (eye, movement) = (cups[followed].Place.Position, Vector2.Zero);
        game.Click(Lever.Object.Position);
        // The condition does the tracking as a side effect each time it is asked. It expects the
        // cup to move on as it just did and takes the nearest one: seen at 2 after a step of 0.5,
        // it is looked for at 2.5. It uses positions alone, never the identity of a cup.
        Assert.True(game.RunUntil(() =>
        {
            var next = cups.Select(static cup => cup.Place.Position).MinBy(place => Vector2.Distance(place, eye + movement));
            (eye, movement) = (next, next - eye);
            return cups[0].Button.CanInteract;
        }, limit: 10));
        game.Click(eye + Vector2.UnitY);
        game.Run(0.1f);
        Assert.Equal(wanted, Assert.Single(Manager.Satchel.Relics));
    }

    /// <summary>Otherwise the same relic could be found, used and given back again and again.</summary>
    [Fact]
    public void WhoGivesBackHasWhatTheyHadBefore()
    {
        using var game = Enter(new Find());
        var before = Belongings();
        Assert.True(game.RunUntil(static () => Lever.CanInteract, limit: 5));
        game.Tap(Key.Space);
        Assert.True(game.RunUntil(static () => Room.RewardPanel.Object.Active, limit: 5));
        // The effect has already been applied when the panel opens, so giving back really has to
        // undo something.
        Assert.NotEqual(before, Belongings());
        game.Run(1);
        game.Tap(Key.Backspace);
        game.Tap(Key.Space); // too late
        Assert.True(game.RunUntil(static () => Scenes.Active.Name == GameDataManager.MapScene, limit: 5));
        Assert.Equal(before, Belongings());
        // The live state was compared above; this checks that the save was put back too.
        Assert.Equal((40, 100, 0), (SavedRun(game).saveStats!.CurrentHp, SavedRun(game).gold, SavedRun(game).ownedRelicIDs.Count));
        Assert.True(Manager.Saves.Slot.relicCollection[Manager.Catalogue.Relics[0].ID]); // the book remembers

        static string Belongings()
        {
            var (run, satchel) = (Manager.Saves.Run, Manager.Satchel);
            // Holds each value that `Find` changes. The wards are listed with ID and level, so a
            // wrong ward taken away shows even if the count is right.
            return $"{run.saveStats!.CurrentHp}/{run.saveStats.MaxHp} HP, {run.gold} coins, {satchel.Relics.Count} relics, {string.Join(' ', satchel.Wards.DeckList.Select(static ward => ward.InstanceId + ward.UpgradeLevel))}";
        }
    }

    [Fact]
    public void WardsThatARelicBringsAreShown()
    {
        using var game = Enter(new GainAndUpgradeScrollsEffect());
        Assert.True(game.RunUntil(static () => Lever.CanInteract, limit: 5));
        game.Tap(Key.Space);
        Assert.True(game.RunUntil(static () => Room.RewardPanel.Object.Active, limit: 5));
        game.Run(1);
        game.Tap(Key.Space);
        Assert.True(game.RunUntil(static () => Room.WardsPanel.leaveBtn.CanInteract, limit: 10));
        game.Run(0.5f);
        // The wards gained are in the save before the player has closed the panel that shows them.
        Assert.Equal(SavedRun(game).playerDecks.Count, Manager.Satchel.Wards.DeckList.Count);
        game.Tap(Key.Return);
        Assert.True(game.RunUntil(static () => Scenes.Active.Name == GameDataManager.MapScene, limit: 5));
    }

    /// <summary>
    /// With no relic left to find, the room hands over to the whetstones of the upgrade room. The
    /// node is not cleared by then, since that room is still to be played.
    /// </summary>
    [Fact]
    public void WhoOwnsEverythingFindsTheWhetstones()
    {
        using var game = Enter(static game =>
        {
            foreach (var relic in game.Finds.Relics) game.Satchel.Add(relic);
        });
        Assert.True(game.RunUntil(static () => Scenes.FindFirst<UpgradeSystem>() is { Player.CanAim: true }, limit: 20));
        Assert.False(Manager.Saves.Map!.preClearCheck);
    }

    /// <summary>Saves are text that anybody can edit.</summary>
    [Fact]
    public void AGameThatDoesNotExistIsDrawnAnew()
    {
        using var game = Enter(static game => game.Saves.Map!.preEnemyIndex = 99);
        Assert.InRange(RecordText.Read<Map>(game.Session.Store.Text("Map_0")).preEnemyIndex, 0, TreasureRoomManager.Games.Count - 1);
    }

    /// <summary>Gives once, to whoever takes it.</summary>
    private sealed class Find : BaseRelicEffect
    {
        public override RelicEffectUsageScope UsageScope => RelicEffectUsageScope.AcquireOnly;

        /// <summary>
        /// Changes health, coins, the level of one ward and the number of wards, so that giving
        /// back has each kind of gain to undo. It needs a ward in the deck and one among the finds.
        /// </summary>
        public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
        {
            Manager.Saves.Run.saveStats!.AddMaxHp(10);
            Manager.Purse.Add(50);
            Manager.Satchel.Wards.DeckList[0].Upgrade();
            Manager.Satchel.Add(Manager.Finds.Wards[0]);
        }
    }
}
