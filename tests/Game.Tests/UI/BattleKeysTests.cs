/*
 * Plays a battle by keys and pad, with the mouse coming in between, and checks who gets each
 * press: the aim, the focus on things that can be read, an open list or a popup. xUnit makes the
 * class anew for each case, so the constructor brings a battle of its own to the point where the
 * player can aim, and Dispose fails if it has gathered faults. Game taps, drags and lets time
 * pass, while Hands presses a key or leans a stick and leaves it so until told otherwise. What
 * came of it is read from Aim, Focus, the angle and the power.
 */
namespace Game.Tests;

/// <summary>A battle led by keys and pad.</summary>
public sealed class BattleKeysTests : IDisposable
{
    private readonly PlayedBattle battle = new(new BattleSetup { Deck = "InkDart*5 PaperScreen*4 KnockingReed*2", Enemies = "JarImp SandalImp", Relics = "NotchedBracer PaperBulwark" });

    /// <summary>
    /// The last draw that the reticle has reported, where 1 is a full one. It changes by the event
    /// alone, so frames have to run before it is compared.
    /// </summary>
    private float power;

    public BattleKeysTests()
    {
        Assert.True(battle.UntilAim());
        battle.Player.reticle!.onSelectedReticle += drawn => power = drawn;
    }

    private PlayedGame Game => battle.Game;
    private ScriptedInput Hands => battle.Game.Input;
    private GlobalClickHandler Aim => battle.Player.GlobalClickHandler!;
    private static UIFocusManager Focus => UIFocusManager.Instance!;

    /// <summary>To where the aim has been drawn, in degrees.</summary>
    private int AimAngle => (int)MathF.Round((battle.Player.LaunchPoint!.Rotation + 360) % 360);

    public void Dispose()
    {
        Assert.Empty(battle.Faults);
        battle.Dispose();
    }

    /// <summary>
    /// The aim opens at 180. Up and Left add 15 degrees in the frames the key is held, Down and
    /// Right take them away.
    /// </summary>
    [Theory]
    [InlineData(Key.Up, 195)]
    [InlineData(Key.Left, 195)]
    [InlineData(Key.Down, 165)]
    [InlineData(Key.Right, 165)]
    public void AnArrowAimsStraightAheadAndTurns(Key arrow, int angle)
    {
        Hands.Press(arrow);
        Game.RunFrames(1);
        // After a single frame the aim is open, straight ahead and fully drawn; the turning comes
        // with the frames that follow.
        Assert.Equal((180, 1), (AimAngle, power));
        Game.RunFrames(10);
        Hands.Release(arrow);
        // Two seconds without a key show that the aim stays where it was let go and does not drift
        // on.
        Game.Run(2);
        Assert.Equal((angle, 1), (AimAngle, power));
        Game.Tap(Key.Space);
        Assert.Equal(1, battle.Player.PlayerShotCount);
    }

    /// <summary>A finger stays on a key for some frames, and wards are small.</summary>
    [Fact]
    public void ATapCorrectsTheAimALittle()
    {
        // Opens the aim, so that the key below does nothing but turn it.
        Game.Tap(Key.Up);
        Hands.Press(Key.Up);
        Game.RunFrames(6);
        Hands.Release(Key.Up);
        Game.Run(0.5f);
        // Six frames may turn the aim by half a degree to two and a half, although the longer
        // press in the test above makes 15. A turn at even speed would fail here, so it has to
        // begin slowly.
        Assert.InRange(battle.Player.LaunchPoint!.Rotation, 180.5f, 182.5f);
    }

    [Fact]
    public void ABeginWithDIsAlreadyWeaker()
    {
        Game.Tap(Key.D);
        // The key that opens the aim also acts on it: the draw begins at 0.95, one small step
        // below the full one.
        Assert.Equal(0.95f, power, 0.001f);
        Hands.Press(Key.A);
        Game.RunFrames(5);
        // Compared without tolerance, because a draw that grows has to stop at exactly 1.
        Assert.Equal(1, power);
    }

    /// <summary>Only to those who aim with keys, and only as long as a key does something.</summary>
    [Theory]
    [InlineData(false, eKeyboardKey.D, Key.D)]
    [InlineData(true, eKeyboardKey.A, Key.A)]
    public void TheKeysOfAnAimAreShown(bool isTurned, eKeyboardKey weaker, Key key)
    {
        battle.Player.SetBackwardControll(isTurned);
        Game.Tap(Key.Up);
        // A full draw cannot grow, so of A and D only the one that weakens has a sign.
        Assert.Equal([eKeyboardKey.Space, eKeyboardKey.Ctrl, weaker], Signs());
        Game.Tap(key);
        // Once the draw is below the full one, both directions do something and both signs are
        // there.
        Assert.Equal([eKeyboardKey.Space, eKeyboardKey.Ctrl, eKeyboardKey.A, eKeyboardKey.D], Signs());
        Hands.MovePointer(new(100, 100));
        Assert.Empty(Signs());

        IEnumerable<eKeyboardKey> Signs()
        {
            // Gives the signs time to follow the last input. It runs at the call, as this is no
            // iterator, and the query below is read when the assertion goes through it.
            Game.RunFrames(2);
            return battle.Player.reticle!.Object.GetAllInChildren<ShortcutIcon>().Where(static sign => sign.iconImage.Object.ActiveInTree).Select(static sign => sign.keyboardKey);
        }
    }

    [Fact]
    public void AnArrowThatIsHeldWhenTheAimOpensAims()
    {
        // With the turn over there is no aim to open, so the key goes down too early and is still
        // held when the next aim becomes possible.
        battle.EndTurn();
        Game.Run(1);
        Hands.Press(Key.Up);
        Assert.True(battle.UntilAim());
        Game.RunFrames(2);
        Assert.True(Aim.IsAiming);
        Game.Tap(Key.LeftControl);
        Game.RunFrames(5);
        // The arrow is still down here. Having taken the aim back, a key that is merely held must
        // not open it again.
        Assert.False(Aim.IsAiming);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatTheKeysHaveMarkedThePadOpensAndTheOtherWayRound(bool isPadFirst)
    {
        // One device sets the mark and the other opens what is marked, so both have to work on the
        // same focus.
        if (isPadFirst) Game.Tap(PadButton.RightShoulder);
        else Game.Tap(Key.E);
        Assert.NotNull(Focus.CurrentFocus);
        if (isPadFirst) Game.Tap(Key.Return);
        else Game.Tap(PadButton.South);
        Game.Run(1);
        // Something else has to stand at the top of the order now, which shows that the marked
        // thing has opened.
        Assert.NotSame(Focus, FocusOrder.Current.Top);
    }

    [Fact]
    public void ControlTakesTheAimBack()
    {
        Game.Tap(Key.Up);
        Game.Tap(Key.Backspace); // whoever wants to go back does not want to end the turn
        Assert.True(Aim.IsAiming);
        Game.Tap(Key.LeftControl);
        Assert.False(Aim.IsAiming);
        // Taking the aim back costs neither the shot nor the turn.
        Assert.True(battle.Player.CanAim);
        Assert.Equal(0, battle.Player.PlayerShotCount);
        Game.Tap(Key.Up);
        Assert.True(Aim.IsAiming);
        Game.Tap(Key.LeftControl);
        Game.Tap(Key.Backspace); // the first one was in vain: this is no second one
        Assert.False(battle.Player.CanAim);
    }

    [Fact]
    public void NoKeyActsWhileTheShotFlies()
    {
        Game.Tap(Key.Up);
        Game.Tap(Key.Space);
        // Asked first, because keys that fall after the flight would prove nothing.
        Assert.False(battle.Player.IsShootingActionFinished);
        // At other times these keys mark something, open a list, aim or end the turn, so each of
        // them would leave a trace below.
        foreach (var key in new[] { Key.Tab, Key.Q, Key.E, Key.Z, Key.Up, Key.Backspace }) Game.Tap(key);
        Assert.Null(Focus.CurrentFocus);
        Assert.False(Focus.isOpenListUI);
        Assert.False(Aim.IsAiming);
    }

    /// <summary>One press acts in one place.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BackspaceLeavesTheListBeforeItEndsTheTurn(bool byMouse)
    {
        var list = battle.Battle.UiWaitingSpawnDeckManager!;
        if (byMouse) Game.Click(list.BSDPBtn.Object.Position);
        else Game.Tap(Key.Z);
        Game.Run(0.5f);
        Assert.True(list.deckPanel.Active);

        // Closes the list and leaves the turn alone, also when a click has opened the list. The
        // next press finds nothing open and ends the turn.
        Game.Tap(Key.Backspace);
        Game.Run(0.5f);
        Assert.False(list.deckPanel.Active);
        Assert.True(battle.Player.CanAim);
        Game.Tap(Key.Backspace);
        Assert.False(battle.Player.CanAim);
    }

    /// <summary>Also when the mouse was in hand until then.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APopupComesBeforeTheListBelowIt(bool byMouse)
    {
        var popup = UIConfirmPopup.Make();
        // Hangs the popup into the scene under a canvas of its own, so that it can lie above the
        // list.
        Scenes.Add(new SceneObject("Popups") { Rect = new(), Components = [new Canvas(CanvasKind.Camera) { Order = 2 }], Children = [popup.Object] });
        var list = battle.Battle.UiWaitingSpawnDeckManager!.deckPanel;
        Game.Tap(Key.Z);
        Game.Run(0.5f);
        // The pointer takes the mark out of the list, so the popup opens above a list that has no
        // focus.
        if (byMouse) Hands.MovePointer(new(100, 100));
        Game.RunFrames(1);
        popup.Open("?", onConfirm: null);
        Game.Run(0.5f);

        // Three presses take away three things, one each: the popup, then the list, then the turn.
        Game.Tap(Key.Escape);
        Game.RunFrames(5);
        Assert.Equal((false, true, true), (popup.panel.Active, list.Active, battle.Player.CanAim));
        Game.Tap(Key.Backspace);
        Game.Run(0.5f);
        Assert.Equal((false, true), (list.Active, battle.Player.CanAim));
        Game.Tap(Key.Backspace);
        Assert.False(battle.Player.CanAim);
    }

    [Theory]
    [InlineData(3, 0.1f)]
    [InlineData(12, 0.5f)]
    [InlineData(25, 1)]
    public void ThePadShakesAsHardAsTheHit(int damage, float strength)
    {
        // Puts the pad in hand before the hit. The motors are read right after it, before any
        // frame has run, and have to rest again 0.2 seconds later.
        Game.Tap(PadButton.Select);
        battle.Player.TakeDamage(damage, battle.Enemies[0]);
        Assert.Equal(strength, Hands.Motors.High);
        Game.Run(0.2f);
        Assert.Equal((0, 0), Hands.Motors);
    }

    [Fact]
    public void ThePlayerAndTheFirstEnemyAreNeighbours()
    {
        Game.Tap(Key.Tab);
        Assert.Same(battle.Player.entityFocusDesc, Focus.CurrentFocus);
        Game.Tap(Key.Right);
        Assert.Same(battle.Enemies[0].entityFocusDesc, Focus.CurrentFocus);
        Game.Tap(Key.Left);
        Assert.Same(battle.Player.entityFocusDesc, Focus.CurrentFocus);

        // With the first enemy gone, the next one alive has to become the neighbour on the right.
        battle.Enemies[0].ConsumeHP(999, null);
        Game.Run(0.1f);
        Game.Tap(Key.Right);
        Assert.Same(battle.Enemies[1].entityFocusDesc, Focus.CurrentFocus);
    }

    [Fact]
    public void TheFocusIsMarkedAndExplained()
    {
        Game.Tap(Key.Q);
        Game.RunFrames(1);
        // Kept before the pointer moves, because the focus is gone after that. The focus and the
        // pointer's selection have to name the same object, or the explanation would belong to
        // another thing than the mark.
        var relic = Focus.CurrentFocus!.GetRectTransform()!.Object;
        Assert.Same(relic, Pointer.Selected);
        Assert.True(GameDataManager.instance.DescManager.Object.Active);
        Assert.True(Scenes.FindFirst<FocusFrame>()!.Mark.IsWanted);

        Hands.MovePointer(new(100, 100));
        Game.RunFrames(2);
        // The move of the mouse has to clear all three together: focus, explanation and frame.
        Assert.Null(Focus.CurrentFocus);
        Assert.False(GameDataManager.instance.DescManager.Object.Active);
        Assert.False(Scenes.FindFirst<FocusFrame>()!.Mark.IsWanted);
    }

    /// <summary>Nobody has to remember which key closes the strip.</summary>
    [Theory]
    [InlineData(Key.Q, Key.Up)]
    [InlineData(Key.Q, Key.A)]
    [InlineData(Key.E, Key.Up)]
    [InlineData(Key.Q, Key.Space)]
    [InlineData(Key.Tab, Key.D)]
    public void TheKeysThatAimLetGoOfTheFocus(Key focus, Key aim)
    {
        Game.Tap(focus);
        Assert.NotNull(Focus.CurrentFocus);
        Game.Tap(aim);
        // One press does both: it lets go of the focus and opens the aim.
        Assert.Equal((null, true), (Focus.CurrentFocus, Aim.IsAiming));
        // Where Space has opened the aim, this second Space is the one that shoots, so the count
        // is 1 and not 2.
        Game.Tap(Key.Space);
        Assert.Equal(1, battle.Player.PlayerShotCount);
    }

    /// <summary>As on every other screen. A shot that nobody wanted would cost the turn.</summary>
    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Return)]
    public void AMarkedButtonOfTheStripIsPressed(Key press)
    {
        Game.Tap(Key.E);
        // Steps from the thing that E has marked to the button for the speed.
        Game.Tap(Key.Left);
        Assert.IsType<GameSpeedBtn>(Focus.CurrentFocus!.GetRectTransform()!.Object.Get<GameSpeedBtn>());
        Game.Tap(press);
        // On a relic Space begins an aim, as the test above shows. On a button it has to press, so
        // the speed goes to 2 and no aim opens.
        Assert.Equal((2, false), (GameSpeedBtn.Chosen, Aim.IsAiming));
    }

    [Fact]
    public void WhoeverReadAWardThatIsGoneMayAimAtOnce()
    {
        Game.Tap(Key.Tab);
        // Sets the focus on an enemy who is gone a moment later. The arrow must not be spent on a
        // focus whose object no longer exists, but has to aim at once.
        Focus.RequestFocus(battle.Enemies[1].entityFocusDesc);
        battle.Enemies[1].ConsumeHP(999, null);
        Game.RunFrames(2);
        Game.Tap(Key.Left);
        Assert.True(Aim.IsAiming);
    }

    [Fact]
    public void AHintIsThereOnlyWhileItsKeyDoesSomething()
    {
        var (endTurn, wards) = (Hint(battle.Battle.turnoverBtn!.Object), Hint(battle.Player.Object));
        // Puts the keyboard in hand, since signs for keys are not shown to the mouse.
        Game.Tap(Key.C);
        Assert.Equal((true, true), Shown());
        Game.Tap(Key.Q);
        Game.RunFrames(1);
        Assert.Equal((false, true), Shown()); // going back closes the strip first
        Game.Tap(Key.Up);
        Game.RunFrames(1);
        // While an aim is open, going back does not end the turn and the wards cannot be marked,
        // so both hints are away until Control takes the aim back.
        Assert.Equal((false, false), Shown());
        Game.Tap(Key.LeftControl);
        Game.RunFrames(1);
        Assert.Equal((true, true), Shown());
        Game.Tap(Key.Z);
        Game.RunFrames(1);
        Assert.Equal((false, false), Shown());
        Assert.True(Hint(battle.Battle.UiWaitingSpawnDeckManager!.BSDPBtn.Object).Object.Active); // it closes the list too

        (bool, bool) Shown() => (endTurn.Object.Active, wards.Object.Active);
        static Image Hint(SceneObject beside) => beside.GetInChildren<ShortcutIcon>()!.iconImage;
    }

    /// <summary>Keys have the same places everywhere, but not the same letters.</summary>
    [Fact]
    public void ASignShowsWhatIsPrintedOnTheKey()
    {
        // Changes what is printed and not the place: the key is still Key.Z, as on a keyboard
        // where Y and Z are swapped.
        Hands.Letters[Key.Z] = 'Y';
        Game.Tap(Key.C);
        Assert.Equal("Y", battle.Battle.UiWaitingSpawnDeckManager!.BSDPBtn.Object.GetInChildren<ShortcutIcon>()!.letter.Text);
    }

    /// <summary>The list goes with the battle, and takes no key along: neither into the tale behind a lord, nor to the rewards.</summary>
    [Theory]
    [InlineData(NodeType.Enemy, 'z')]
    [InlineData(NodeType.Boss, 'z')]
    [InlineData(NodeType.Boss, 'e')]
    public void AListThatIsOpenWhenTheBattleEndsGivesTheKeysBack(NodeType node, char list)
    {
        // Leaves the battle from the constructor for one with a single enemy, so that one blow
        // ends it while the list is open.
        battle.LeaveFor(new BattleSetup { Node = node, Enemies = "BroomImp" });
        Assert.True(battle.UntilAim());
        Game.Run(1);
        Game.Tap(list == 'z' ? Key.Z : Key.E);
        // E only marks something in the strip, and Return opens its list.
        if (list == 'e') Game.Tap(Key.Return);
        Game.Run(0.5f);
        // Makes sure that the open list has taken the keys, since otherwise the last check would
        // pass without proving anything.
        Assert.False(UIFocusManager.IsHeard);
        battle.Enemies[0].ConsumeHP(999, null);
        Assert.True(Game.RunUntil(() =>
        {
            // The condition itself taps Space each time it is asked, which leads on through
            // whatever comes after the blow until the battle is over.
            Game.Tap(Key.Space);
            return battle.IsOver;
        }, limit: 20));
        Game.RunFrames(2);
        Assert.True(UIFocusManager.IsHeard);
    }

    /// <summary>The ward under the mark may leave the list, and so may the last one. Whoever then presses two keys at once only closes it.</summary>
    [Fact]
    public void TheMarkStaysInTheWaitingWards()
    {
        // Thirty wards are more than the list can show at once, so it has to scroll.
        battle.LeaveFor(new BattleSetup { Deck = "InkDart*30", Enemies = "BroomImp" });
        Assert.True(battle.UntilAim());
        Game.Run(1);
        Game.Tap(Key.Z);
        Game.Run(0.5f);
        var (waiting, list) = (ScrollSpawner.instance!.WaitingSpawnList, battle.Battle.UiWaitingSpawnDeckManager!);
        Assert.True(list.deckPanel.GetInChildren<ScrollBar>()!.Object.Children[0].Active); // the rows that are seen are whole, and yet there are more
        Game.Tap(Key.Left);
        while (waiting.Count > 0)
        {
            battle.Battle.RemoveDeckInBattle(waiting[^1].deckData);
            Game.RunFrames(1);
            // Wards leave from the end, one per frame, and after each of them the mark has to lie
            // on something that is still in view.
            Assert.True(Pointer.Selected is { ActiveInTree: true });
        }
        // With no ward left the mark falls back to the button that opens the list.
        Assert.Same(list.BSDPBtn.Object, Pointer.Selected);
        // Both keys go down before a frame runs. Backspace closes the list, and Q must not mark a
        // relic in the same moment.
        Hands.Press(Key.Backspace);
        Hands.Press(Key.Q);
        Game.RunFrames(2);
        Assert.Equal((false, null), (list.deckPanel.Active, Focus.CurrentFocus));
    }

    /// <summary>What the battle wants to be read next waits behind whatever the player looks at.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NothingComesOutFromUnderAList(bool isQuestion)
    {
        var popup = UIConfirmPopup.Make();
        Scenes.Add(new SceneObject("Popups") { Rect = new(), Components = [new Canvas(CanvasKind.Camera) { Order = 2 }], Children = [popup.Object] });
        Game.Tap(Key.C);
        if (isQuestion) popup.Open("?", onConfirm: null);
        else Game.Tap(Key.Z);
        Game.Run(0.5f);
        var (foe, marked) = (battle.Enemies[0].entityFocusDesc!, Pointer.Selected);
        Assert.NotNull(marked);
        // Stands for the battle, which asks for a foe to be read while a list or a question lies
        // above it.
        Focus.RequestFocus(foe);
        Game.Run(0.5f);
        // Neither the mark nor the explanation may move as long as something lies on top.
        Assert.Equal((marked, false), (Pointer.Selected, GameDataManager.instance.DescManager.Object.Active));
        Game.Tap(Key.Backspace);
        Game.RunFrames(2);
        // The request was kept and not dropped: as soon as the way is free, the foe is marked and
        // explained.
        Assert.Equal((foe.GetRectTransform()!.Object, true), (Pointer.Selected, GameDataManager.instance.DescManager.Object.Active));
    }

    [Fact]
    public void ALanternCanBeReadWithoutTheMouse()
    {
        battle.Player.DeckEffectManager!.SummonWisp(battle.Player, duration: 2, damage: 3);
        Game.Tap(Key.Tab);
        // The lantern lies to the left of the player, on the other side from the enemies.
        Game.Tap(Key.Left);
        Assert.Same(battle.Player.DeckEffectManager.ActiveSummons[0].descHandler!.Object, Focus.CurrentFocus!.GetRectTransform()!.Object);
        Assert.True(GameDataManager.instance.DescManager.Object.Active);
    }

    /// <summary>Wards, foes and the strip alike; what the pointer only passes over stays as it is.</summary>
    [Fact]
    public void WhatCanBeReadWearsTheMarkUnderARestingPointer()
    {
        var mark = Scenes.FindFirst<FocusFrame>()!.Mark;
        var ward = ScrollSpawner.instance!.SpawnedList[0].CurrentItem!.DescHandler!.Object;
        foreach (var thing in new[] { ward, battle.Enemies[0]._descHandler!.Object, Scenes.Find("Coins")! })
        {
            Hands.MovePointer(thing.Rect!.PixelBounds.Center);
            Game.RunFrames(3);
            // Three frames are too short for the mark, the 0.3 seconds that follow are enough. So
            // a pointer on its way across the screen marks nothing.
            Assert.Null(mark.Hinted);
            Game.Run(0.3f);
            Assert.Same(thing, mark.Hinted);
        }
        // A spot with nothing to read, where the mark has to go away again.
        Hands.MovePointer(Screen.ToPixels(new(0, -3.5f)));
        Game.Run(0.3f);
        Assert.Null(mark.Hinted);
    }

    [Fact]
    public void AClickOnAnHpBarAsksAboutWhoseItIs()
    {
        foreach (var asked in new Entity[] { battle.Enemies[0], battle.Player })
        {
            // The bar gives its bounds in pixels, while Click wants a place in the world.
            Game.Click(Screen.ToWorld(asked.UiEntityStatPanel!.Object.Rect!.PixelBounds.Center));
            Assert.Equal((asked._descHandler!.Object, true), (Pointer.Selected, GameDataManager.instance.DescManager.Object.Active));
            // Closed before the next bar is clicked, so that the second check cannot pass on the
            // explanation left open by the first.
            GameDataManager.instance.DescManager.ClosePopup();
        }
    }

    [Fact]
    public void EachDeviceSeesItsOwnKeys()
    {
        var icon = battle.Battle.turnoverBtn!.Object.GetInChildren<ShortcutIcon>()!.iconImage;
        Hands.MovePointer(new(100, 100));
        Game.RunFrames(1);
        Assert.False(icon.Object.Active);
        Game.Tap(Key.C);
        Assert.Equal((true, "hud-key-back"), (icon.Object.Active, icon.Picture!.Name));
        // The same sign changes its picture with the device in hand, without being hidden in
        // between.
        Game.Tap(PadButton.Select);
        Assert.Equal((true, "hud-pad-north"), (icon.Object.Active, icon.Picture.Name));
    }

    /// <summary>The stick draws, a button shoots; the stick back in the middle takes the aim back.</summary>
    [Fact]
    public void AStickAimsAndAButtonShoots()
    {
        // The direction of the stick gives the angle and its length the draw: (-0.8, 0) is 180
        // degrees and 0.8, and (-0.6, -0.6) points to 225.
        Hands.Lean(new(-0.8f, 0));
        Game.Run(1);
        Assert.Equal((180, 0.8f), (AimAngle, power));
        Hands.Lean(new(-0.6f, -0.6f));
        Game.Run(2);
        Assert.Equal(225, AimAngle);
        Hands.Lean(default);
        Game.RunFrames(2);
        Assert.False(Aim.IsAiming);
        Assert.Equal(0, battle.Player.PlayerShotCount);

        // This lean has a length of 1, as 0.8² + 0.6² = 1, so it is a full draw. The button has to
        // shoot while the stick is still out.
        Hands.Lean(new(-0.8f, -0.6f));
        Game.Run(0.5f);
        Game.Tap(PadButton.South);
        Assert.Equal(1, battle.Player.PlayerShotCount);
        Hands.Lean(default);
    }

    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void ALostPadCostsNoShot(InputDevice next)
    {
        Hands.Lean(new(-0.8f, -0.6f));
        Game.Run(0.5f);
        Assert.True(Aim.IsAiming);
        // A drawn aim can be felt in the pad, so there is something that has to stop when the pad
        // is gone.
        Assert.NotEqual((0, 0), Hands.Motors);

        Hands.Controls.Pad = PadKind.None;
        Game.RunFrames(3);
        Assert.Equal((0, 0), Hands.Motors);
        // A stick that vanishes counts as an aim taken back and not as one let fly.
        Assert.Equal((true, 0), (battle.Player.CanAim, battle.Player.PlayerShotCount));
        Hands.Controls.Pad = PadKind.Other;
        Game.RunFrames(3);

        // Whatever device comes next has to get exactly one shot, so nothing of the lost aim may
        // be left to block it or to add another.
        if (next == InputDevice.Mouse) Game.Drag(new(0, -1), new(-2, -3));
        if (next == InputDevice.Keyboard)
        {
            Game.Tap(Key.Up);
            Game.Tap(Key.Space);
        }
        if (next == InputDevice.Pad)
        {
            Hands.Lean(new(-0.8f, -0.6f));
            Game.Run(0.5f);
            Game.Tap(PadButton.RightTrigger);
        }
        Assert.Equal(1, battle.Player.PlayerShotCount);
    }

    /// <summary>An aim can change hands.</summary>
    [Fact]
    public void ThePointerTakesOverWhereTheKeysAimed()
    {
        // Turns the aim away from 180, so that the angle at the end can only come from the drag,
        // which goes straight to the left.
        Hands.Press(Key.Up);
        Game.RunFrames(10);
        Hands.Release(Key.Up);
        Game.Drag(new(0, -1), new(-3, -1), seconds: 1);
        Assert.Equal(1, battle.Player.PlayerShotCount);
        Assert.Equal(180, AimAngle);
    }

    /// <summary>What was not marked yet cannot have been meant.</summary>
    [Fact]
    public void TheFirstKeyAfterTheMouseOnlyWakesAFocus()
    {
        Hands.MovePointer(new(100, 100));
        Game.Tap(Key.Z);
        Game.Run(0.5f);
        // The list opens with an entry marked although the mouse was in hand, because a key has
        // opened it.
        var entry = ListUIFocusManager.Instance!.CurrentFocus;
        Assert.NotNull(entry);
        // A single pixel is enough to put the mark away.
        Hands.MovePointer(new(101, 100));
        Game.RunFrames(2);
        Assert.Null(ListUIFocusManager.Instance.CurrentFocus);
        // Brings the mark back to the entry where it was, without a step. The second press is the
        // one that moves it.
        Game.Tap(Key.Right);
        Assert.Same(entry, ListUIFocusManager.Instance.CurrentFocus);
        Game.Tap(Key.Right);
        Assert.NotSame(entry, ListUIFocusManager.Instance.CurrentFocus);
    }
}
