/*
 * Checks what the title does with saved slots: deleting by mouse and by keys, and opening a slot
 * whose text is torn or whose run belongs to an unknown pupil. Store keys count from zero, Slot_1
 * and Progress_1, while the objects to click count from one, so "Slot 2" is index 1. Where damaged
 * or foreign data is needed, it is first written into a StoreFolder, and a new game is then
 * started on that folder.
 */
namespace Game.Tests;

public sealed class SlotTests
{
    [Theory]
    [InlineData("CommonUI/Btn_Yes", false)]
    [InlineData("CommonUI/Btn_No", true)]
    public void ASlotIsDeletedOnlyByYes(string answer, bool remains)
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Slot, Runs = "- Wren Flint" });
        title.Click(title.Title.slotPanelManager.slotItems[1].slotItemDeleteBtn.Object);
        title.Click(title.Title.Object.FindChild(answer)!, wait: 2);
        var store = title.Game.Session.Store;
        // Wren lies at index 1 and Flint at 2. Yes removes both keys of index 1, No keeps both,
        // and Flint's progress stays either way.
        Assert.Equal((remains, remains, true), (store.Has("Slot_1"), store.Has("Progress_1"), store.Has("Progress_2")));
        title.Click("Slot 2");
        if (remains) Assert.True(title.UntilScene(GameDataManager.TutorialScene));
        else Assert.Same(title.Title.characterPanelManager, title.Title.Top);
    }

    [Fact]
    public void KeysDeleteTheSlotInFocus()
    {
        using var title = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Slot, Runs = "- Wren -" });
        title.Game.Tap(Key.Delete); // nothing to delete in the first one
        title.Game.Tap(Key.Right);
        title.Game.Tap(Key.Delete);
        title.Game.Run(0.5f);
        // Left and Return answer the question that Delete has opened; the half second before them
        // lets it come in.
        title.Game.Tap(Key.Left);
        title.Game.Tap(Key.Return);
        title.Game.Run(1);
        Assert.Empty(title.Saves.Runs);
    }

    /// <summary>What cannot be read may still be mended: looking at it changes nothing.</summary>
    [Fact]
    public void ADamagedSlotLooksEmptyAndStays()
    {
        using var folder = new StoreFolder();
        folder.Write(("Slot_0", "{ torn"));
        using var game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        GameDataManager.instance.Saves.Shared.isViewIntro = true;
        game.Run(1);
        game.Tap(Key.Return);
        game.Run(1);
        var title = Scenes.FindFirst<TitleManager>()!;
        Assert.True(title.slotPanelManager.slotItems[0].slotItemEmptyPanel.ActiveInTree);
        Assert.Equal("{ torn", game.Session.Store.Text("Slot_0"));
        game.Tap(Key.Return);
        game.Run(1);
        Assert.Same(title.characterPanelManager, title.Top);
        // Choosing the slot, not looking at it, puts the torn text aside under a key of its own.
        Assert.Equal("{ torn", game.Session.Store.Text("Slot_0.unreadable"));
    }

    /// <summary>A run of a pupil whom this game does not have stays as it is, and can be seen.</summary>
    [Fact]
    public void ARunOfAnUnknownPupilIsKept()
    {
        using var folder = new StoreFolder();
        // The block ends this game before the next one opens the same folder.
        using (var before = new OpenedTitle(new TitleSetup { Panel = eReturnTitleType.Slot, Runs = "Wren - -" }, folder.Path))
        {
            before.Saves.Run.selectCharacter = 9;
            before.Saves.WriteRun();
        }
        using var game = new PlayedGame(storeFolder: folder.Path);
        Assert.True(game.ReachesTitle());
        var title = Scenes.FindFirst<TitleManager>()!;
        game.Run(1);
        title.OpenPanel(title.slotPanelManager);
        game.Run(1);
        var book = title.slotPanelManager.slotItems[0];
        Assert.Equal("???", book.slotItemCharacterNameTxt.Text);
        var record = game.Session.Store.Text("Progress_0");
        // A click on the unknown run neither leaves the title nor rewrites the record, so both are
        // compared afterwards.
        game.Click(book.Object.Rect!.WorldBounds.Center);
        game.Run(1);
        Assert.Equal((false, record), (title.IsLeaving, game.Session.Store.Text("Progress_0")));
        game.Click(Scenes.Find("Slot 2")!.Rect!.WorldBounds.Center);
        game.Run(1);
        Assert.Same(title.characterPanelManager, title.Top);
    }
}
