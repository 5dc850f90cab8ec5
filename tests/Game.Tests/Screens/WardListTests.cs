/*
 * Looks at the lists of wards from outside: opening, scrolling, choosing, and the panel that shows
 * what became of the chosen ones. Tests of the satchel and the tooltip play a battle whose deck is
 * written out as text, such as "InkDart*30" for thirty equal wards. Tests of choosing mostly use
 * Open, which lays a bare list on an empty screen and hands back the game for the caller to
 * dispose of. The wards themselves are read from the satchel of the current run.
 */
namespace Game.Tests;

public sealed class WardListTests
{
    private static Satchel Satchel => GameDataManager.instance.Satchel;

    /// <summary>The satchel opens in the middle of a battle, tells what is in it, and nothing there can be ticked.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void TheSatchelCanBeLookedInto(InputDevice device)
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "InkDart*6 PaperScreen+" }, seed: 3);
        battle.UntilAim();
        var (game, satchel) = (battle.Game, Scenes.FindFirst<UIShowOnlyDeck>()!);
        game.Run(1);
        game.Tap(device, satchel.Object, Key.E, PadButton.RightShoulder);
        // A key or pad button first brings the focus to the satchel and needs a second press to
        // open it; a click does both.
        if (device != InputDevice.Mouse) game.Tap(device, satchel.Object, Key.Return, PadButton.South);
        game.Run(1);
        var list = Scenes.FindFirst<UIDeckListPanel>()!;
        Assert.True(list.IsOpen);
        var cards = list.Object.GetAllInChildren<UIDeckItemSlot>();
        // Six darts and one screen.
        Assert.Equal(7, cards.Count);
        // The focus starts on the first card, so one step to the right reaches the one that the
        // mouse clicks directly.
        if (device != InputDevice.Mouse) game.Tap(device, cards[1].Object, Key.Right, PadButton.Right);
        game.Tap(device, cards[1].Object, Key.Return, PadButton.South);
        Assert.DoesNotContain(cards, card => card.Toggle.IsOn);

        // Taken away behind the back of the open list: both counters have to go from 7 to 6 by
        // themselves.
        Satchel.Remove(Satchel.Wards.DeckList[0]);
        Assert.Equal(("6", "6"), (satchel.deckCountTxt.Text, list.deckCountTxt.Text));
        game.Tap(device, list.cancelBtn.Object, Key.Backspace, PadButton.East);
        Assert.Equal((false, true), (list.IsOpen, battle.Player.CanAim));
    }

    /// <summary>Also beside one that has yet to glide into sight.</summary>
    [Fact]
    public void ATooltipLiesBesideItsCard()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "InkDart*30" }, seed: 3);
        battle.UntilAim();
        battle.Game.Run(1);
        foreach (var key in new[] { Key.E, Key.Return }) battle.Game.Tap(key);
        battle.Game.Run(1);
        // Five cards lie in a row, so three steps down lead from card 0 to card 15. The taps
        // follow each other without a pause, while the list is still gliding.
        foreach (var key in new[] { Key.Down, Key.Down, Key.Down }) battle.Game.Tap(key);
        battle.Game.Run(1);
        var card = Scenes.FindFirst<UIDeckListPanel>()!.Object.GetAllInChildren<UIDeckItemSlot>()[15].Object;
        // The upper edge of the card is measured after the list has come to rest, so a tooltip
        // placed by where the card was before would miss it.
        Assert.Equal(card.Rect!.PixelBounds.Max.Y, GameDataManager.instance.DescManager._descriptionParent.Object.Position.Y, tolerance: 1f);
    }

    /// <summary>Unless it is asked something first.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheWheelMovesItWhereverTheMouseRests(bool isWaiting)
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "InkDart*30" }, seed: 3);
        battle.UntilAim();
        var (game, waiting) = (battle.Game, battle.Battle.UiWaitingSpawnDeckManager!);
        game.Run(1);
        game.Click(isWaiting ? waiting.BSDPBtn.Object.Position : Scenes.FindFirst<UIShowOnlyDeck>()!.Object.Position);
        game.Run(1);
        var list = isWaiting ? waiting.list : Scenes.FindFirst<UIDeckListPanel>()!.scrollRect;
        Turn();
        // 0 is the top, and a turn of -1 leads down.
        Assert.True(list.Position > 0);
        list.JumpToTop();
        // Now the settings lie over the list, and the same turn must leave it at the top.
        GameSettingManager.instance.OpenSettingMenu();
        game.Run(1);
        Turn();
        Assert.Equal(0, list.Position);

        void Turn()
        {
            game.Input.Controls.TurnWheel(-1);
            game.Run(0.5f);
        }
    }

    /// <summary>And not at the first ward, which has long been scrolled away.</summary>
    [Fact]
    public void KeysBeginWhereTheWheelHasLed()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "InkDart*30" }, seed: 3);
        battle.UntilAim();
        var game = battle.Game;
        game.Run(1);
        game.Click(Scenes.FindFirst<UIShowOnlyDeck>()!.Object.Position);
        game.Run(1);
        game.Input.Controls.TurnWheel(-20);
        game.Run(1);
        game.Tap(Key.Right);
        game.Run(0.5f);
        Assert.True(FocusFrame.IsInSight(ListUIFocusManager.Instance!.CurrentFocus!));
        // Being in sight is not enough: a list that jumped back to its first ward would pass that
        // too, so it must also still be scrolled.
        Assert.True(Scenes.FindFirst<UIDeckListPanel>()!.scrollRect.Position > 0);
    }

    [Fact]
    public void ATooltipLeavesTheWayOutFree()
    {
        using var battle = new PlayedBattle(new BattleSetup { Deck = "LowTide*15" }, seed: 3);
        battle.UntilAim();
        battle.Game.Run(1);
        foreach (var key in new[] { Key.E, Key.Return }) battle.Game.Tap(key);
        battle.Game.Run(1);
        var (close, tooltip) = (Scenes.FindFirst<UIDeckListPanel>()!.cancelBtn.Object.Rect!.PixelBounds, GameDataManager.instance.DescManager);
        // Down leads to the second row, and four steps to the right go along it to its last card,
        // so the tooltip is tried beside each card of that row.
        foreach (var key in new[] { Key.Down, Key.Right, Key.Right, Key.Right, Key.Right })
        {
            battle.Game.Tap(key);
            battle.Game.Run(0.5f);
            var shown = tooltip._descriptionParent.PixelBounds;
            // Left of the button, right of it or above it will do.
            Assert.True(tooltip.Object.Active && (shown.Min.X >= close.Max.X || shown.Max.X <= close.Min.X || shown.Min.Y >= close.Max.Y));
        }
    }

    /// <summary>A ward is removed when the player says yes, and not before. The next list begins with nothing chosen, also when the answer opens it.</summary>
    [Fact]
    public void OneWardIsChosen()
    {
        using var game = Open(out var list);
        List<DeckData> removed = [];
        Choose();
        var cards = list.Object.GetAllInChildren<UIDeckItemSlot>();
        Assert.False(list.selectedBtn.CanInteract);
        cards[0].Toggle.IsOn = true;
        cards[2].Toggle.IsOn = true;
        // Only one card can be ticked here, so the second tick takes the first away.
        Assert.Equal((false, true), (cards[0].Toggle.IsOn, list.selectedBtn.CanInteract));
        // Noted now, because the slot may show another ward once the list has been opened again.
        var (chosen, count) = (cards[2].GetDeckData(), Satchel.Wards.DeckList.Count);

        list.selectedBtn.Click();
        list.confirmPopup.cancelBtn.Click();
        // A no leaves the list open and the satchel as it was.
        Assert.Equal((true, count), (list.IsOpen, Satchel.Wards.DeckList.Count));
        list.selectedBtn.Click();
        list.confirmPopup.confirmBtn.Click();
        Assert.Equal([chosen], removed);
        // The answer below only notes the ward, so it is the list that takes it out of the
        // satchel.
        Assert.DoesNotContain(chosen, Satchel.Wards.DeckList);
        Assert.Equal((true, false, false), (list.IsOpen, list.selectedBtn.CanInteract, list.confirmPopup.panel.Active));
        Assert.DoesNotContain(cards, card => card.Toggle.IsOn);

        list.ActiveCancelButton();
        game.Run(1);
        Assert.DoesNotContain(cards, static card => card.selectedOutlineImage!.Color.A > 0);
        game.Click(list.cancelBtn.Object.Position);
        Assert.False(list.IsOpen);
        // Leaving by the cancel button gives no answer.
        Assert.Single(removed);

        void Choose() => list.OpenPanelSingle(Satchel.Wards.GetRemovableScrollDecks(), DeckListMode.Remove, "CommonUI/RemovePanel_Select_Btn_Remove", ward =>
        {
            // Opens the next list while the first one is still busy with its answer, which is
            // where an old tick or question could stay behind.
            removed.Add(ward);
            Choose();
        });
    }

    /// <summary>Who has just looked at an upgrade answers nothing that is not marked.</summary>
    [Fact]
    public void TheQuestionTakesTheMarkFromTheCard()
    {
        using var battle = new PlayedBattle(new BattleSetup()).AtAim();
        var (game, list) = (battle.Game, CardListPanel.Lay(WardList.Make()));
        game.Tap(Key.C);
        list.OpenPanelSingle([.. Satchel.Wards.DeckList], DeckListMode.Select, "CommonUI/Panel_Select_Btn", null);
        game.Run(1);
        game.Tap(Key.Return);
        game.Input.Press(Key.Tab);
        game.Run(0.5f);
        game.Input.Release(Key.Tab);
        game.RunFrames(1);
        game.Tap(Key.R);
        game.Run(1);
        // After the question has come up, Return has to meet its cancel button and not the card
        // that was marked before.
        Assert.Same(list.confirmPopup.cancelBtn.Object, Pointer.Selected);
    }

    /// <summary>Its seal would lie under the bar otherwise.</summary>
    [Fact]
    public void AChosenCardIsSeenWhole()
    {
        using var game = Open(out var list);
        list.OpenPanelSingle([.. Satchel.Wards.DeckList], DeckListMode.Select, "CommonUI/Panel_Select_Btn_Upgrade", null);
        game.Run(1);
        var card = list.Object.GetAllInChildren<UIDeckItemSlot>()[6];
        game.Click(card.Object.Position);
        game.Run(0.5f);
        Assert.True(card.Toggle.IsOn);
        // The lower edge of the card has to lie above that of the list, so a card cut off at the
        // bottom must have been scrolled up by the click.
        Assert.True(card.Object.Rect!.PixelBounds.Min.Y > list.scrollRect.Object.Rect!.PixelBounds.Min.Y);
    }

    /// <summary>One ward too many puts the first one back. More upgrades than wards leave no dead end.</summary>
    [Theory]
    [InlineData(2, 10, 2)]
    [InlineData(0, 10, 1)]
    [InlineData(5, 3, 3)]
    public void SoManyWardsAreChosenForAnUpgrade(int upgrades, int wards, int expected)
    {
        using var game = Open(out var list);
        // The number to choose is at least 1 and at most the number of wards: 0 upgrades ask for
        // 1, and 5 upgrades with 3 wards ask for 3.
        List<DeckData> offered = [.. Satchel.Wards.DeckList.Take(wards)], chosen = [];
        list.OpenPanelMultiForUpgrade(offered, upgrades, chosen.AddRange);
        var cards = list.Object.GetAllInChildren<UIDeckItemSlot>();
        foreach (var card in cards.AsEnumerable().Reverse())
        {
            card.Toggle.IsOn = true;
            // Ticked from the last card to the first. Of ten cards with 2 to choose, card 9 makes
            // one, card 8 two, and card 7 leaves it at two, as card 9 drops out.
            Assert.Equal(Math.Min(expected, cards.Count - cards.IndexOf(card)), cards.Count(static c => c.Toggle.IsOn));
        }
        // The text counts what is still to be chosen, so it is down to 0 when the choice is full.
        Assert.Equal($"0 / {expected}", list.upgradeCountText.Text);
        cards[0].Toggle.IsOn = false;
        Assert.Equal(($"1 / {expected}", false), (list.upgradeCountText.Text, list.selectedBtn.CanInteract));
        cards[0].Toggle.IsOn = true;
        list.selectedBtn.Click();
        list.confirmPopup.confirmBtn.Click();
        // The wards come in the order of the list, although they were ticked backwards.
        Assert.Equal(offered.Take(expected), chosen);
    }

    /// <summary>What is still to come does not come after the panel has gone, and the next thing begins with an empty one.</summary>
    [Fact]
    public void AHiddenResultIsOver()
    {
        using var game = Open(out _);
        var result = SatchelResult.Make();
        EmptyScreen.Show(result.Object);
        var (wards, ends) = (Satchel.Wards.DeckList, 0);
        result.ShowInstant([wards[0], wards[1], wards[2]], () => ends++);
        game.Run(0.7f);
        // They come one after another: two of three are there, and the third must not follow once
        // the panel is hidden.
        Assert.Equal(2, Shown());
        result.Hide();
        game.Run(2);
        // Hidden halfway, it never calls back, not even late.
        Assert.Equal((0, false), (ends, result.panelRoot.Active));

        // An upgrade and a removal of one event are seen together.
        wards[5].Upgrade();
        result.PlayUpgrade([wards[5]], () => ends++);
        result.SetupForRemoveResult(wards[0], () => ends++);
        game.RunFrames(2);
        // The second call adds to the first instead of clearing it, and each keeps its own
        // callback.
        Assert.Equal(2, Shown());
        game.Run(1.5f);
        Assert.Equal(1, ends);
        game.Run(1.2f);
        // Both have called back, and one of the two places still shows its ward.
        Assert.Equal((2, 1), (ends, Shown()));
        result.PlayMultipleRemoveResult([wards[1], wards[2]], () => ends++);
        game.RunFrames(2);
        // The first of the two new wards; one left over from before would make it 2.
        Assert.Equal(1, Shown());
        game.Run(1.9f);
        // Two wards removed together call back once.
        Assert.Equal((3, 0), (ends, Shown()));
        Assert.Empty(game.Faults);

        // A place exists before its ward appears, so the scale of its child tells whether there is
        // anything to see.
        int Shown() => result.container.Object.Children.ToArray().Count(static place => place.Children[0].LocalScale.X > 0);
    }

    /// <summary>A run that has just begun, and a list that nobody has opened yet.</summary>
    private static PlayedGame Open(out UIDeckListPanel list)
    {
        var game = EmptyScreen.Open();
        list = WardList.Make();
        EmptyScreen.Show(list.Object);
        return game;
    }
}
