/*
 * Builds the panel of three slot books and decides what a press on one of them leads to. Make
 * wires the books to the panel and leaves it inactive until TitleManager enters it. A press
 * selects the slot before anything else, because resuming a run and choosing a pupil both work on
 * the selected slot.
 */
namespace Game;

/// <summary>The three slots side by side. One with a run goes on with it, any other asks for a pupil.</summary>
public sealed class SlotPanelManager : TitlePanel
{
    public required SlotItemBtn[] slotItems { get; init; }
    public required UIConfirmPopup confirmPopup { get; init; }

    /// <summary>The book that has the focus of keys and pad, or none.</summary>
    public SlotItemBtn? CurrentSlotItem => UIFocusManager.Instance?.CurrentFocus as SlotItemBtn;

    public override float Shade => 0.42f;
    public override bool HasMoon => false;

    public static SlotPanelManager Make(UIConfirmPopup popup)
    {
        SlotItemBtn[] books = [SlotBook.Make(0), SlotBook.Make(1), SlotBook.Make(2)];
        var panel = new SlotPanelManager { slotItems = books, confirmPopup = popup };
        foreach (var book in books)
        {
            book.Clicked = () => panel.Choose(book);
            book.slotItemDeleteBtn.Clicked = () => panel.ShowDeleteConfirm(book);
        }
        // Takes the parent of each book as its child, so a book must already hang in an object of
        // its own when SlotBook.Make returns.
        _ = new SceneObject("Slots") { Active = false, Rect = UIRect.Fill(), Components = [panel], Children = [.. books.Select(static book => book.Object.Parent!)] };
        return panel;
    }

    public override void RefreshFocus()
    {
        foreach (var book in slotItems)
        {
            book.Refresh();
            // Has to be set before the base method, which registers the books and then asks for
            // the default focus.
            book.SetDefaultFocus(book.itemType == GameDataManager.instance.Saves.Selected);
        }
        base.RefreshFocus();
    }

    private void Choose(SlotItemBtn book)
    {
        var saves = GameDataManager.instance.Saves;
        saves.Select(book.itemType);
        if (!saves.Runs.ContainsKey(book.itemType))
        {
            AudioController.PlayUISound(AudioController.Sounds.uiMetalTap, 0.8f);
            Title.OpenPanel(Title.characterPanelManager);
        }
        else if (Title.Resume(book.Entrance))
        {
            book.Open();
        }
        else
        {
            // Resume has returned false, so the title is not leaving and this panel stays on top.
            book.Refuse();
        }
    }

    private void ShowDeleteConfirm(SlotItemBtn book)
    {
        AudioController.PlayUISound(AudioController.Sounds.uiPencilTap);
        confirmPopup.Open(Texts["Title/Slot_Confirm_Popup"], () =>
        {
            // Runs from the callback given to the popup, so opening the question empties nothing
            // yet.
            GameDataManager.instance.Saves.Empty(book.itemType);
            AudioController.PlayUISound(new("flame"));
            book.BurnDown();
        });
    }
}
