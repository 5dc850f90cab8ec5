/*
 * Builds the whole panel that UIDeckListPanel drives: a scrolling grid of cards, a bar below it
 * and a popup for the question. Make puts the parts together and hands the panel those it has to
 * switch or fill. The panel calls Entry later, whenever it needs one more card than it has. The
 * parts for both looking and choosing are made here, and the panel's Open picks among them by
 * mode.
 */
namespace Game;

/// <summary>The template of a list of wards: cards in rows under the strip, and below them a bar with what can be done.</summary>
public static class WardList
{
    private const float BarHeight = 144, CardScale = 0.86f;

    /// <summary>
    /// The frame in which the boxes of the bar are placed. Their offsets are fixed numbers that fit
    /// BarHeight: 32 + 80 + 32 = 144 centres the satchel and the upgrades, so a new height needs
    /// new offsets.
    /// </summary>
    private static readonly Vector2 cell = new(310, 455), bar = new(1920, BarHeight);

    public static UIDeckListPanel Make()
    {
        var question = UIConfirmPopup.Make();
        var choose = WordButton.Red("CommonUI/Panel_Select_Btn", UIRect.At(0, 0, 340, 100));
        var leave = WordButton.Quiet("CommonUI/DeckListPanel_Btn_Close", UIRect.At(0, 0, 340, 100));
        choose.Object.Add(ShortcutIcon.Make(eControllerKey.NorthButton, eKeyboardKey.R, new(-160, 50)));
        leave.Object.Add(ShortcutIcon.Make(eControllerKey.EastButton, eKeyboardKey.Backspace, new(-160, 50)));
        // Open switches this button on only for viewing. For a choice it stays hidden, and the
        // player has to choose, unless the opener calls ActiveCancelButton.
        leave.Object.Active = false;

        // Both labels get their text in Open. With 3 upgrades to give and 1 card ticked, the
        // second reads "2 / 3".
        var wards = new Label { Style = TextStyles.Figure with { Size = 38 }, Align = TextAlign.Left, Wraps = false };
        var left = new Label { Style = TextStyles.Figure with { Size = 38 }, Align = TextAlign.Left, Wraps = false };
        // Open switches this object through the label's Parent, so the label has to stay on a
        // direct child.
        var satchel = new SceneObject("Satchel")
        {
            Rect = UIRect.Box(bar, 600, 32, 160, 80),
            Children = [Icon("hud-satchel"), new("Wards") { Rect = UIRect.Fill(90, 0, 0, 0), Components = [wards] }],
        };
        // Of the 460 units of width, the icon takes the first 80, the caption runs from 96 to 330
        // and the number starts at 340.
        var upgrades = new SceneObject("Upgrades")
        {
            Rect = UIRect.Box(bar, 130, 32, 460, 80, Anchors.Left),
            Children =
            [
                Icon("sym-16004"),
                new("Caption")
                {
                    Rect = UIRect.Fill(96, 0, 130, 0),
                    Components = [new Label { Term = "CommonUI/UpgradePanel_AvailableUpgradesCount", Style = TextStyles.Caption with { Size = 28 }, Align = TextAlign.Left }],
                },
                new("Left") { Rect = UIRect.Fill(340, 0, 0, 0), Components = [left] },
            ],
        };

        var hint = DescriptionManager.UpgradeHint(UIRect.Box(bar, 1410, 46, 440, 60, Anchors.Right));

        var (group, list) = (new CanvasGroup(), Cards());
        // The order of these lines matters: Panel puts the list on its sheet, and only then does
        // list.Object have the Parent that panelRect reads. That sheet is what slides, while the
        // dark ground beside it only fades with the group.
        var panel = new UIDeckListPanel
        {
            panel = Panel(group, list, satchel, upgrades, hint, Choices(leave, choose)),
            canvasGroup = group,
            panelRect = list.Object.Parent!.Rect!,
            scrollRect = list,
            confirmPopup = question,
            selectedBtn = choose,
            selectedButtonText = choose.Object.GetInChildren<Label>()!,
            cancelBtn = leave,
            cancelButtonText = leave.Object.GetInChildren<Label>()!,
            deckCountTxt = wards,
            upgradeCountPanel = upgrades,
            upgradeCountText = left,
            UpgradeHint = hint,
        };
        // The popup stands beside the panel, not in it, so it does not slide, fade or switch off
        // with the list.
        _ = new SceneObject("List of wards") { Rect = UIRect.Fill(), Components = [panel], Children = [panel.panel, question.Object] };
        return panel;
    }

    /// <summary>A place in the list with a card on it.</summary>
    public static SceneObject Entry()
    {
        var card = WardCard.Make();
        // Makes the card something that can be ticked and can take the focus; TakeFocus expects it
        // on the slot's own object.
        card.Add(new FocusableToggle());
        // The place is scaled, but the grid is given the full cell. A place 310 wide shows at
        // about 267, which leaves some 43 between neighbours.
        return new("Ward") { Rect = new() { SizeBeyondAnchors = cell }, LocalScale = new(CardScale), Children = [card] };
    }

    /// <summary>Rows of such places, down to the bar.</summary>
    public static ScrollView Cards()
    {
        // Anchored along the top edge with its pivot there, so the content grows downwards as
        // FitsHeight adds rows.
        var content = new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top };
        var view = new ScrollView { Content = content, RevealMargin = 60 };
        _ = new SceneObject("List")
        {
            Rect = UIRect.Fill(0, 0, 0, BarHeight),
            Components = [new Mask(), view],
            Children = [new("Wards") { Rect = content, Components = [new GridLayout(cell) { Columns = 5, FitsHeight = true, Padding = new(0, 14), Align = Anchors.Top }] }],
        };
        return view;
    }

    /// <summary>Darkens the scene under a sheet with the list, and with a bar for what can be done.</summary>
    public static SceneObject Panel(CanvasGroup group, ScrollView list, params ReadOnlySpan<SceneObject> inBar) => new("Panel")
    {
        Active = false,
        Rect = UIRect.Fill(0, InfoStrip.Height, 0, 0),
        Components = [group],
        Children =
        [
            new("Dark") { Rect = UIRect.Fill(), Components = [new Image { Color = TextStyles.Night.WithAlpha(0.74f) }, new Catcher()] },
            new("Sheet") { Rect = UIRect.Fill(), Children = [list.Object, ScrollRod.Make(list, right: 102, top: 48, bottom: 170), Bar(inBar)] },
        ],
    };

    /// <summary>Buttons side by side in the middle of the bar.</summary>
    public static SceneObject Choices(params ReadOnlySpan<Button> buttons)
    {
        var row = new SceneObject("Choices") { Rect = UIRect.Fill(), Components = [new RowLayout(40)] };
        foreach (var button in buttons) row.Add(button.Object);
        return row;
    }

    /// <summary>
    /// The lacquer comes first among the children, with the given things after it. It reaches 60
    /// past both sides, 6 above and 80 below the bar, so it is 144 + 6 + 80 = 230 high.
    /// </summary>
    private static SceneObject Bar(ReadOnlySpan<SceneObject> things) => new("Bar")
    {
        Rect = new() { AnchorMin = Anchors.BottomLeft, AnchorMax = Anchors.BottomRight, Pivot = Anchors.Bottom, SizeBeyondAnchors = new(0, BarHeight) },
        Children = [new("Lacquer") { Rect = UIRect.Fill(-60, -6, -60, -80), Components = [new Image("hud-panel-lacquer"), new Catcher()] }, .. things],
    };

    private static SceneObject Icon(string picture) =>
        new("Icon") { Rect = new() { Anchor = Anchors.Left, Pivot = Anchors.Left, SizeBeyondAnchors = new(80) }, Components = [new Image(picture) { KeepsShape = true }] };
}
