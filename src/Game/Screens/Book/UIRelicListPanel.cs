/*
 * Shows the player's relics as cards on a book page, which slides in and closes as CardListPanel
 * has it. Make builds the page once; OpenPanel can then be called again and again. It adds cards
 * only when the relics outnumber those made before, fills them anew and hands the ones in use to
 * Show, which gives them the focus.
 */
namespace Game;

/// <summary>The player's relics on a sheet of the book, each with what it does.</summary>
public sealed class UIRelicListPanel : CardListPanel
{
    /// <summary>Every card ever made. The first ones show the player's relics, in their order.</summary>
    private readonly List<UIRelicItemSlot> relicItemPool = [];

    public required RelicManager relicManager { get; init; }

    public static UIRelicListPanel Make(RelicManager relics)
    {
        var (group, cross, page) = (new CanvasGroup(), BookSheet.Cross(), BookPage.Make(UIRect.Box(220, 176, 1430, 868), columns: 5));
        var sheet = BookSheet.Make(page, cross, BookSheet.Tab("CommonUI/Codex_Tab_Relic", 240));
        var list = new UIRelicListPanel
        {
            relicManager = relics,
            panel = BookSheet.Panel(group, sheet),
            canvasGroup = group,
            panelRect = sheet.Rect!,
            scrollRect = page,
            cancelBtn = cross,
        };
        _ = new SceneObject("List of relics") { Rect = UIRect.Fill(), Components = [list], Children = [list.panel] };
        return list;
    }

    public void OpenPanel()
    {
        var relics = relicManager.relics;
        while (relicItemPool.Count < relics.Count) relicItemPool.Add(MakeCard());
        for (var i = 0; i < relicItemPool.Count; i++)
        {
            // Switches the whole place, not just the card in it. With 7 cards made and 5 relics,
            // places 0 to 4 show and 5 and 6 are hidden.
            relicItemPool[i].Object.Parent!.Active = i < relics.Count;
            if (i < relics.Count) relicItemPool[i].Setup(relics[i].RelicSO);
        }
        Show(eListUIType.Relic, relicItemPool.Take(relics.Count));
        AudioController.PlayUISound(AudioController.Sounds.deckBag);
    }

    private UIRelicItemSlot MakeCard()
    {
        var card = BookPage.Readable(RelicCard.Make());
        // TakeFocus looks for an IFocusable on the slot's own object, so a card needs this before
        // it is shown.
        card.Add(new FocusableToggle());
        scrollRect.Content.Object.Add(BookPage.Entry()).Add(card);
        return card.Get<UIRelicItemSlot>()!;
    }
}
