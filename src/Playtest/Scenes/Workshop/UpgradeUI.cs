/*
 * Lets the player mark an exact number of wards and hands them over on a click. Make builds the
 * view; Setup has to follow, since it sets the number, fills the rows and connects the button.
 * Each change of a toggle recounts the choice, which decides whether the button works. The click
 * passes the wards to OnTryUpgrade; the upgrading itself is left to that listener.
 */
namespace Playtest;

/// <summary>The earlier choice of the upgrade room: as many wards as there are upgrades, from rows that tell what would become of them.</summary>
internal sealed class UpgradeUI : Component
{
    /// <summary>
    /// Holds the rows now shown, in the order of the wards given to Setup; Chosen takes its order
    /// from here.
    /// </summary>
    private readonly List<DeckSlot> slots = [];
    private int maxSelect;

    /// <summary>Hears the chosen wards, in the order of the list.</summary>
    public Action<List<DeckData>>? OnTryUpgrade { get; set; }
    public required ScrollView scrollRect { get; init; }
    public required Button upgradeButton { get; init; }
    public required Label upgradeCountTxt { get; init; }

    /// <summary>
    /// Evaluated anew at each use, so it reflects the toggles as they stand at that moment.
    /// </summary>
    private IEnumerable<DeckSlot> Chosen => slots.Where(static slot => slot.Toggle.IsOn);

    public static UpgradeUI Make()
    {
        var content = new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top };
        // The view's content and the rect of the "Wards" object below are one and the same
        // instance; that is how SetScrollView reaches the grid through scrollRect.Content.Object.
        var view = new ScrollView { Content = content };
        var upgrade = WordButton.Red("CommonUI/Panel_Select_Btn_Upgrade", UIRect.Box(1130, 930, 340, 100));
        var count = new Label { Style = TextStyles.Figure with { Size = 44 }, Wraps = false };
        var list = new UpgradeUI { scrollRect = view, upgradeButton = upgrade, upgradeCountTxt = count };
        _ = new SceneObject("Upgrades")
        {
            Rect = UIRect.Fill(),
            Components = [list],
            Children =
            [
                new("Lacquer") { Rect = UIRect.Box(390, 110, 1140, 790), Components = [new Image("hud-panel-lacquer"), new Catcher()] },
                new("List")
                {
                    Rect = UIRect.Box(430, 150, 1010, 710),
                    Components = [new Mask(), view],
                    Children =
                    [
                        new("Wards")
                        {
                            Rect = content,
                            Components = [new GridLayout(DeckSlot.Size, new(0, 32)) { Columns = 1, FitsHeight = true, Padding = new(0, 20), Align = Anchors.Top }],
                        },
                    ],
                },
                new("Rod") { Rect = UIRect.Box(1450, 150, 40, 710), Children = [ScrollRod.Make(view, right: 20, top: 0, bottom: 0)] },
                new("Sign") { Rect = UIRect.Box(450, 930, 100, 100), Components = [new Image("sym-16004") { KeepsShape = true }] },
                new("Count") { Rect = UIRect.Box(560, 930, 80, 100), Components = [count] },
                upgrade.Object,
            ],
        };
        return list;
    }

    public void Setup(int upgradeCount, IReadOnlyList<DeckData> playerDecks)
    {
        maxSelect = upgradeCount;
        upgradeCountTxt.Text = $"{upgradeCount}";
        SetScrollView(playerDecks);
        // Assigned, so repeated calls of Setup still leave a single handler.
        upgradeButton.Clicked = UpgradeButtonClickEvent;
        upgradeButton.IsInteractable = false;
    }

    private void SetScrollView(IReadOnlyList<DeckData> wards)
    {
        // Old rows leave both the scene and the list; if they stayed in the list, their toggles
        // would still count towards the choice.
        foreach (var slot in slots) slot.Object.Destroy();
        slots.Clear();
        foreach (var ward in wards)
        {
            var slot = DeckSlot.Make(ward);
            slot.Toggle.Changed += _ => OnToggleValueChanged();
            scrollRect.Content.Object.Add(slot.Object);
            slots.Add(slot);
        }
        // Otherwise a new list could open at the place to which the earlier one was scrolled.
        scrollRect.JumpToTop();
    }

    private void OnToggleValueChanged()
    {
        // With maxSelect 2, the first mark gives 1 and the button stays off; the second gives 2
        // and turns it on; taking one back turns it off again. All slots are told, not just the
        // changed one, because fullness concerns every row.
        var isFull = Chosen.Count() == maxSelect;
        foreach (var slot in slots) slot.ToggleInteractive(isFull);
        upgradeButton.IsInteractable = isFull;
    }

    private void UpgradeButtonClickEvent()
    {
        // Switched off before the listener runs, so a second click cannot hand over the same
        // choice.
        upgradeButton.IsInteractable = false;
        // The spread makes a new list, so the listener's wards remain even when a later Setup
        // clears the slots.
        OnTryUpgrade?.Invoke([.. Chosen.Select(static slot => slot.DeckData)]);
    }
}
