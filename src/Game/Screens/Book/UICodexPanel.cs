/*
 * Shows wards and relics on one scrolling page, by tab and by category. OnCreate makes a
 * CodexEntry for each item, still without a card, and OpenPanel brings their unlocked state up to
 * date from the save slot. TurnTo sets the tab and Choose the category, which fills the shown list
 * and activates just those entries. OnLateUpdate then makes or shows cards for the entries in
 * sight. A click on a tab or category ends in LeadFocus, which hands the new list to the focus.
 */
namespace Game;

/// <summary>The book of all wards and relics. What the player has never held in this slot is a locked card, and a promise.</summary>
public sealed class UICodexPanel : CardListPanel
{
    /// <summary>Making a card takes a while. So many a frame leave time for everything else.</summary>
    private const int CardsAFrame = 2;

    /// <summary>
    /// Seven entries serve six buttons. Places 0 to 4 mean the same on both tabs, while button 5
    /// reads entry 5, curses, for wards and the last entry, event, for relics. The order therefore
    /// matters, and a null rarity lets everything through.
    /// </summary>
    private static readonly (string Picture, string Term, eObjectRarity? Rarity)[] categories =
    [
        ("hud-deck", "CommonUI/Codex_Category_All", null),
        ("hud-orb-basic", "CommonUI/Codex_Category_Rarity_Basic", eObjectRarity.Basic),
        ("hud-orb-common", "CommonUI/Codex_Category_Rarity_Common", eObjectRarity.Common),
        ("hud-orb-uncommon", "CommonUI/Codex_Category_Rarity_Uncommon", eObjectRarity.Uncommon),
        ("hud-orb-rare", "CommonUI/Codex_Category_Rarity_Rare", eObjectRarity.Rare),
        ("hud-orb-curse", "CommonUI/Codex_Category_Rarity_Curse", eObjectRarity.Curses),
        ("hud-orb-event", "CommonUI/Codex_Category_Rarity_Event", eObjectRarity.Event),
    ];

    /// <summary>Everything there is, the common before the rare. Of equals, what all can find comes first, then what pupils open, and what is theirs alone.</summary>
    private List<CodexEntry> wards = [], relics = [];
    /// <summary>
    /// Replaced as a whole by Choose, in the order of wards or relics.
    /// </summary>
    private List<CodexEntry> shown = [];
    /// <summary>
    /// Index of the chosen button, 0 to 5.
    /// </summary>
    private int category;

    public required Button deckTabBtn { get; init; }
    public required Button relicTabBtn { get; init; }

    /// <summary>All, four rarities, and one that only wards or only relics have.</summary>
    public required CategoryButtonHover[] categoryButtons { get; init; }

    /// <summary>Lies beside the tabs of the wards: beside a card it would hide the next one.</summary>
    public required SceneObject UpgradeHint { get; init; }

    public bool ShowsRelics { get; private set; }

    /// <summary>What the chosen category holds.</summary>
    public IReadOnlyList<CodexEntry> Shown => shown;

    public static UICodexPanel Make()
    {
        var (group, cross, page) = (new CanvasGroup(), BookSheet.Cross(), BookPage.Make(UIRect.Box(470, 186, 1200, 856), columns: 4));
        // Each button is 88 high and the step is 106, which leaves 18 between them: tops at 212,
        // 318 and so on to 742.
        var buttons = Enumerable.Range(0, 6).Select(static i => CategoryButtonHover.Make(212 + 106 * i)).ToArray();
        var wardTab = Tab("CommonUI/Codex_Tab_Deck", 470, eControllerKey.LeftSoulder, eKeyboardKey.Q);
        var relicTab = Tab("CommonUI/Codex_Tab_Relic", 770, eControllerKey.RightSoulder, eKeyboardKey.E);
        var hint = DescriptionManager.UpgradeHint(UIRect.Box(1220, 90, 440, 60));
        var sheet = BookSheet.Make(page, cross, [wardTab.Object, relicTab.Object, hint, .. buttons.Select(static button => button.Object)]);
        var book = new UICodexPanel
        {
            panel = BookSheet.Panel(group, sheet),
            canvasGroup = group,
            panelRect = sheet.Rect!,
            scrollRect = page,
            cancelBtn = cross,
            deckTabBtn = wardTab,
            relicTabBtn = relicTab,
            UpgradeHint = hint,
            categoryButtons = buttons,
        };
        // These icons ask the book itself, so they can only be added once it is made. The
        // conditions match the limits in Step: at category 0 only the lower one holds, at 5 only
        // the upper one, between them both.
        buttons[0].Object.Add(ShortcutIcon.Make(eControllerKey.LeftTrigger, eKeyboardKey.A, new(100, 44), () => book.Focus.IsInFront && book.category > 0));
        buttons[^1].Object.Add(ShortcutIcon.Make(eControllerKey.RightTrigger, eKeyboardKey.D, new(100, -44), () => book.Focus.IsInFront && book.category < buttons.Length - 1));
        // The component sits on the object around the panel, not on the panel, which starts
        // inactive. OnLateUpdate therefore checks the panel itself.
        _ = new SceneObject("Codex") { Rect = UIRect.Fill(), Components = [book], Children = [book.panel] };
        return book;

        static Button Tab(string term, float left, eControllerKey pad, eKeyboardKey key)
        {
            var button = new Button();
            var tab = BookSheet.Tab(term, left);
            tab.Add(button);
            tab.Add(ShortcutIcon.Make(pad, key, new(0, 56)));
            return button;
        }
    }

    public void OpenPanel()
    {
        // Read at each opening, since the collections may have grown since the last one.
        var slot = GameDataManager.instance.Saves.Slot;
        // Basic wards are open from the start. An id that the collection lacks counts as not held.
        // Where the state changes, the entry drops its old card, and a fitting one is made when it
        // is next in sight.
        foreach (var ward in wards) ward.IsUnlocked = ward.Item.Rarity == eObjectRarity.Basic || slot.deckCollection.GetValueOrDefault(ward.Item.Id);
        foreach (var relic in relics) relic.IsUnlocked = slot.relicCollection.GetValueOrDefault(relic.Item.Id);
        // Must come before Show, which is handed the shown list that this fills.
        TurnTo(showsRelics: false);
        Show(eListUIType.CodexDeck, shown, panelRect.Object.Get<ScrollUnrollAnimator>()!.Open());
        GuideKeys();
        AudioController.PlayUISound(AudioController.Sounds.uiSwish);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        var catalogue = GameDataManager.instance.Catalogue;
        // Wards that are no character's own get null as key, and null sorts first; the own ones
        // follow, grouped by character ID. Enter sorts by rarity afterwards, and as that sort is
        // stable, this order survives within each rarity.
        wards = Enter(catalogue.LastingWards.OrderBy(static ward => ward.Pool == ScrollPool.Own ? ward.Character?.ID : null).ThenBy(static ward => ward.Pool));
        relics = Enter(catalogue.Relics.OrderBy(static relic => relic.Pool));
        deckTabBtn.Clicked = () => ClickTab(showsRelics: false);
        relicTabBtn.Clicked = () => ClickTab(showsRelics: true);
        for (var i = 0; i < categoryButtons.Length; i++)
        {
            // A copy for each turn of the loop. The handlers would otherwise share i and all
            // choose 6, its value after the loop.
            var place = i;
            categoryButtons[i].Button.Clicked = () => ClickCategory(place);
        }
    }

    /// <summary>Shows the cards that are in sight, and makes those that are missing.</summary>
    protected override void OnLateUpdate()
    {
        if (!panel.Active) return;
        // The allowance starts anew each frame.
        var (window, toMake) = (scrollRect.Object.Rect!.PixelBounds, CardsAFrame);
        foreach (var entry in shown)
        {
            var place = entry.Object.Rect!.PixelBounds;
            // A quarter of the place's height: one 320 pixels high counts as in sight until it is
            // more than 80 outside the window.
            var reach = place.Size.Y / 4; // bows and corners look out of the place
            // Entries out of reach only hide their card and keep it. The allowance is touched only
            // where a card is missing, so finished cards come back at once, while a third missing
            // one waits for the next frame.
            if (place.Max.Y + reach < window.Min.Y || place.Min.Y - reach > window.Max.Y) entry.Vanish();
            else if (entry.Card.Exists || toMake-- > 0) entry.Appear();
        }
    }

    private List<CodexEntry> Enter(IEnumerable<IItemData> items)
    {
        // Of items with the same id the first is kept. The array fixes the entries, so those put
        // on the page are the very ones returned.
        CodexEntry[] entries = [.. items.DistinctBy(static item => item.Id).OrderBy(static item => item.Rarity).Select(static item => new CodexEntry(item))];
        // Wards and relics share one grid, and Choose decides which of them take up room in it.
        foreach (var entry in entries) scrollRect.Content.Object.Add(BookPage.Entry(entry));
        return [.. entries];
    }

    /// <summary>
    /// The turn comes first, because LeadFocus reads the tab and the list that it sets.
    /// </summary>
    private void ClickTab(bool showsRelics)
    {
        TurnTo(showsRelics);
        LeadFocus();
    }

    private void ClickCategory(int place)
    {
        AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap);
        Choose(place);
        LeadFocus();
    }

    private void TurnTo(bool showsRelics)
    {
        AudioController.PlayUISound(AudioController.Sounds.messageOpen);
        // Set before the loop and Choose, as both go through CategoryAt, which depends on it.
        ShowsRelics = showsRelics;
        ShowTab(deckTabBtn, !showsRelics);
        ShowTab(relicTabBtn, showsRelics);
        for (var i = 0; i < categoryButtons.Length; i++)
        {
            var (picture, term, _) = CategoryAt(i);
            categoryButtons[i].Show(picture, term);
        }
        // A new tab starts with all its cards, whatever category was chosen before.
        Choose(0);
    }

    /// <summary>The last place is for curses among wards, and for what strangers give among relics.</summary>
    private (string Picture, string Term, eObjectRarity? Rarity) CategoryAt(int place) => categories[ShowsRelics && place == categoryButtons.Length - 1 ? ^1 : place];

    private void Choose(int place)
    {
        category = place;
        for (var i = 0; i < categoryButtons.Length; i++) categoryButtons[i].SetSelected(i == place);
        var rarity = CategoryAt(place).Rarity;
        shown = (ShowsRelics ? relics : wards).FindAll(entry => rarity is null || entry.Item.Rarity == rarity);
        // One unlocked ward that can be upgraded is enough; locked ones do not count.
        UpgradeHint.Active = shown.Exists(static entry => entry is { IsUnlocked: true, Item: SpawnableSO ward } && ward.MaxLevel() > 0);
        // Clears both lists, since the entries shown before may belong to the other tab. Cards are
        // hidden too, so that they return only through OnLateUpdate and only where they are in
        // sight.
        foreach (var entry in wards.Concat(relics))
        {
            entry.Vanish();
            entry.Object.Active = false;
        }
        foreach (var entry in shown) entry.Object.Active = true;
        // The old scroll position belongs to another list, which may have been longer.
        scrollRect.JumpToTop();
    }

    /// <summary>
    /// For changes while the book is open. OpenPanel passes its list to Show instead, and both set
    /// the keys afterwards.
    /// </summary>
    private void LeadFocus()
    {
        TakeFocus(ShowsRelics ? eListUIType.CodexRelic : eListUIType.CodexDeck, shown);
        GuideKeys();
        Focus.SetDefaultFocus();
    }

    private void GuideKeys()
    {
        Focus.SetSelectDeckListButton(deckTabBtn);
        Focus.SetSelectRelicListButton(relicTabBtn);
        // The steps read the category when the key is pressed, so they need no renewal when it
        // changes.
        Focus.SetCategoryUpAction(() => Step(-1));
        Focus.SetCategoryDownAction(() => Step(1));
    }

    private void Step(int by)
    {
        // Stops at both ends and does not wrap round: from 5, a step down would give 6 and is
        // dropped. Clicking the button brings the same sound, choice and focus as a click by the
        // player.
        if (category + by >= 0 && category + by < categoryButtons.Length) categoryButtons[category + by].Button.Click();
    }

    private static void ShowTab(Button tab, bool isOpen)
    {
        // The open tab cannot be clicked again, which would throw the chosen category back to the
        // first.
        tab.IsInteractable = !isOpen;
        tab.Object.Get<Image>()!.Picture = Assets.Picture(isOpen ? "hud-tab-on" : "hud-tab-off");
        tab.Object.GetInChildren<Label>()!.Color = isOpen ? TextStyles.Red : Color.Hex("#6b5842");
    }
}
