/*
 * Opens the codex during a battle and checks what it lists, what is unlocked, and how keys, pad
 * and pointer move through it. The constructor plays until the player may aim, so a test starts
 * from a battle that waits; Open then clicks the door button and gives the panel time to come.
 * Book.Shown holds an entry for everything in the chosen category, while the cards of these
 * entries are made only when they are needed. What is unlocked comes from the slot's collections,
 * which the tests change directly before opening the book. Dispose fails a test whose battle has
 * gathered faults.
 */
namespace Game.Tests;

public sealed class CodexTests : IDisposable
{
    private readonly PlayedBattle battle = new(new BattleSetup { Deck = "InkDart*6", Relics = "WellWornGrip" }, seed: 3);

    public CodexTests()
    {
        battle.UntilAim();
        Game.Run(1);
    }

    private PlayedGame Game => battle.Game;
    private static UICodexPanel Book => Scenes.FindFirst<UICodexPanel>()!;
    private static SlotSaveData Slot => GameDataManager.instance.Saves.Slot;
    private static Button Door => Scenes.FindFirst<BIP_RightManager>()!.bip_CollectionBtn;

    public void Dispose()
    {
        Assert.Empty(battle.Faults);
        battle.Dispose();
    }

    /// <summary>Basic wards are known to everybody, basic relics are not. What is found later is there at the next opening.</summary>
    [Fact]
    public void WhatTheSlotHasHeldIsOpen()
    {
        var catalogue = GameDataManager.instance.Catalogue;
        var (ward, relic) = (catalogue.LastingWards.First(w => w.Rarity == eObjectRarity.Rare), catalogue.Relics.First(r => r.Rarity == eObjectRarity.Basic));
        (Slot.deckCollection[ward.ID], Slot.relicCollection[relic.ID]) = (false, false);
        // The basic wards are closed in the slot as well, so that their being unlocked below can
        // come only from their rarity.
        foreach (var basic in catalogue.LastingWards.Where(w => w.Rarity == eObjectRarity.Basic)) Slot.deckCollection[basic.ID] = false;
        Open();
        Assert.Equal(catalogue.LastingWards.Count, Book.Shown.Count);
        Assert.All(Book.Shown.Where(entry => entry.Item.Rarity == eObjectRarity.Basic), entry => Assert.True(entry.IsUnlocked));
        // OrderBy is stable, so this holds exactly when the list already rises by rarity; entries
        // of equal rarity may stand in whatever order they have.
        Assert.Equal(Book.Shown.OrderBy(entry => entry.Item.Rarity), Book.Shown);
        Assert.Equal((false, false), (Knows(ward.ID, relics: false), Knows(relic.ID, relics: true)));
        // The same button closes the book. What is recorded while it is closed must be there when
        // it opens again.
        Door.Click();
        Game.Run(1);
        Assert.False(Book.IsOpen);

        Slot.SaveCollectionByDeckId(ward.ID);
        Slot.SaveCollectionByRelicId(relic.ID);
        Open();
        Assert.Equal((true, true), (Knows(ward.ID, relics: false), Knows(relic.ID, relics: true)));
        // The last call of Knows has left the relic tab open, and the cast to RelicSO relies on
        // that.
        Assert.Equal(RelicPool.Ordinary, Book.Shown.Select(static entry => (RelicSO)entry.Item).First(static relic => relic.Rarity == eObjectRarity.Rare).Pool);

        // Shown holds either wards or relics, so the right tab is clicked before the search;
        // Single would throw on the wrong one.
        static bool Knows(int id, bool relics)
        {
            (relics ? Book.relicTabBtn : Book.deckTabBtn).Click();
            return Book.Shown.Single(entry => entry.Item.Id == id).IsUnlocked;
        }
    }

    /// <summary>Keys and pad reach every page and category, and stop at the ends.</summary>
    [Theory]
    [InlineData(Key.Q, Key.E, Key.A, Key.D, Key.Backspace)]
    [InlineData(PadButton.LeftShoulder, PadButton.RightShoulder, PadButton.LeftTrigger, PadButton.RightTrigger, PadButton.East)]
    public void HandsTurnThePages(object wards, object relics, object up, object down, object back)
    {
        Open();
        // The book opens on its first category, so this press has nowhere to go and the whole list
        // of wards stays.
        Press(up);
        Assert.Equal(GameDataManager.instance.Catalogue.LastingWards.Count, Book.Shown.Count);
        // Presses that are left over at the last category must do nothing; wrapping round would
        // show other rarities than Curses.
        for (var i = 0; i < 7; i++) Press(down);
        Assert.All(Book.Shown, entry => Assert.Equal(eObjectRarity.Curses, entry.Item.Rarity));
        Press(relics);
        Assert.Equal(GameDataManager.instance.Catalogue.Relics.Count, Book.Shown.Count);
        for (var i = 0; i < 7; i++) Press(down);
        Assert.All(Book.Shown, entry => Assert.Equal(eObjectRarity.Event, entry.Item.Rarity));
        Press(wards);
        Assert.False(Book.ShowsRelics);
        Assert.Equal(Book.Shown[0], ListUIFocusManager.Instance!.CurrentFocus);
        Press(back);
        // Closing must also give the battle its input back, which CanAim shows.
        Assert.Equal((false, true), (Book.IsOpen, battle.Player.CanAim));
    }

    /// <summary>The mouse opens it, chooses by rarity, holds a card to see its upgrade, and leaves.</summary>
    [Fact]
    public void ThePointerReadsTheBook()
    {
        Click(Door);
        Game.Run(2);
        Click(Book.categoryButtons[4].Button);
        Assert.False(Book.UpgradeHint.Active); // nobody can hold a locked card
        Click(Book.categoryButtons[1].Button);
        Assert.All(Book.Shown, entry => Assert.Equal(eObjectRarity.Basic, entry.Item.Rarity));
        Assert.True(Book.UpgradeHint.Active);
        var card = Book.Shown[1].Card!.Get<UIDeckItemSlot>()!;
        var name = card.nameText.Text;
        Game.Input.MovePointer(Screen.ToPixels(card.Object.Position));
        // The button stays down for a second, since the upgrade is shown to whoever holds the
        // card.
        Game.Input.Press();
        Game.Run(1);
        Assert.True(card.IsPreviewingUpgrade);
        Game.Input.Release();
        Game.Run(0.1f);
        Click(Book.relicTabBtn);
        // After the release and the change of tab no preview may be left; when the wards come
        // back, the card bears its plain name again.
        Assert.Equal((true, false), (Book.ShowsRelics, card.IsPreviewingUpgrade));
        Click(Book.deckTabBtn);
        Assert.Equal(name, card.nameText.Text);
        var dart = Book.Shown[0].Card!.Get<UIDeckItemSlot>()!;
        Assert.Equal(CardText.Of(dart.GetDeckData().SO.GetStaticEffectDesc(0)), dart.descText.Text); // whatever the run adds to it
        Click(Book.cancelBtn);
        Assert.Equal((false, true), (Book.IsOpen, battle.Player.CanAim));

        void Click(Button button)
        {
            Game.Click(button.Object.Position);
            Game.Run(0.5f);
        }
    }

    /// <summary>Quick hands turn the page and lead the mark to its end while the book still opens.</summary>
    [Fact]
    public void TheMarkStaysInSightWhileTheBookOpens()
    {
        Game.Tap(Key.Tab);
        Door.Click();
        // Five frames instead of the two seconds in Open, so that the keys arrive while the book
        // is still moving.
        Game.RunFrames(5);
        Game.Tap(Key.E);
        Game.RunFrames(5);
        Game.Tap(Key.Up);
        Game.Run(1);
        Assert.True(FocusFrame.IsInSight(ListUIFocusManager.Instance!.CurrentFocus!));
    }

    /// <summary>From the first card to the last and back, as quickly as one can press.</summary>
    [Fact]
    public void TheMarkStaysInSightBetweenTheEndsOfTheBook()
    {
        Game.Tap(Key.Tab);
        Open();
        // Up from the first card leads to the last and Down leads back, so each press crosses the
        // whole list, and five frames must be enough to bring the mark into sight.
        foreach (var way in new[] { Key.Up, Key.Down, Key.Up, Key.Down })
        {
            Game.Tap(way);
            Game.RunFrames(5);
            Assert.True(FocusFrame.IsInSight(ListUIFocusManager.Instance!.CurrentFocus!));
        }
    }

    /// <summary>Holding a key shows what an upgrade would change; a locked card keeps its secret.</summary>
    [Fact]
    public void AKnownWardShowsItsUpgrade()
    {
        Open();
        Press(Key.Right);
        // The focus rests on the entry and not on its card, so the card is reached through the
        // entry.
        var card = ((CodexEntry)ListUIFocusManager.Instance!.CurrentFocus!).Card!.Get<UIDeckItemSlot>()!;
        var name = card.nameText.Text;
        Game.Input.Press(Key.Tab);
        Game.Run(1);
        Assert.Equal((true, name + " +"), (card.IsPreviewingUpgrade, card.nameText.Text));
        Game.Input.Release(Key.Tab);
        Game.Run(1);
        Assert.Equal((false, name), (card.IsPreviewingUpgrade, card.nameText.Text));

        foreach (var id in Slot.deckCollection.Keys) Slot.deckCollection[id] = false;
        // Closed and opened once more, because the book takes over a changed slot when it opens.
        Door.Click();
        Game.Run(1);
        Open();
        // Two steps lead past the basic wards, which are unlocked whatever the slot says.
        for (var i = 0; i < 2; i++) Press(Key.D);
        Assert.Null(Book.Shown[0].Card!.Get<UIDeckItemSlot>());
        // A locked card has no slot component to preview. Nothing is asserted after this press,
        // but a fault from it would show in Dispose.
        Game.Tap(Key.Tab);
    }

    /// <summary>Only cards that are seen are made, and few of them in a frame; also at the end of the longest list.</summary>
    [Fact]
    public void ALongBookOpensPageByPage()
    {
        Open();
        var made = Book.Shown.Count(entry => entry.Card.Exists);
        Assert.InRange(made, 8, 16);
        Book.scrollRect.Position = 1;
        Game.Run(1);
        Assert.True(Book.Shown[^1].Card is { Active: true });
        Assert.False(Book.Shown[0].Card!.Active);
        // The first card still exists, only hidden, so the count must grow. Growing by no more
        // than 16 shows that the jump to the end does not make all the cards it passes in a long
        // list.
        Assert.InRange(Book.Shown.Count(entry => entry.Card.Exists), made + 1, made + 16);
    }

    private void Open()
    {
        Door.Click();
        Game.Run(2);
        Assert.True(Book.IsOpen);
    }

    private void Press(object button)
    {
        // The theory hands over keys and pad buttons as object; whatever is no Key must be a
        // PadButton, or the cast throws.
        if (button is Key key) Game.Tap(key);
        else Game.Tap((PadButton)button);
        Game.Run(0.5f);
    }
}
