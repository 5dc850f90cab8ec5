/*
 * Lays out the strip on a page of 1920 by 80 and connects its pieces with the components that fill
 * and serve them. Make first builds the entries and buttons, then hands their labels, buttons and
 * tooltips to UIStageInfoPanel and BIP_RightManager, and returns the parts that others animate.
 * The HP stand beside the details and not among them, so that fading the details' group leaves
 * them alone. A speed button comes ready made from outside, or not at all.
 */
namespace Game;

/// <summary>The strip along the upper edge of every screen of a run: where the player is, and what the player has.</summary>
/// <param name="Ground">The eaves on which everything stands.</param>
/// <param name="Hp">The HP with their heart, which stay while the player aims.</param>
/// <param name="Details">Everything else.</param>
public sealed record InfoStrip(SceneObject Object, Image Ground, SceneObject Hp, CanvasGroup Details)
{
    /// <summary>How much of the page it covers, its fringe included.</summary>
    public const float Height = 82;

    private const float LineHeight = 48;

    /// <summary>
    /// The measure against which UIRect.Box reads positions. The numbers in Make are places on this
    /// page, not distances from a neighbour.
    /// </summary>
    private static readonly Vector2 page = new(1920, 80);

    /// <param name="speed">The button of those scenes that can run faster.</param>
    public static InfoStrip Make(RelicManager relics, GameSpeedBtn? speed = null)
    {
        // The ground fills from the top, so UIBattleInfoPanel can unroll it by raising its Fill
        // from 0 to 1.
        var (ground, details) = (new Image("hud-strip") { IsTiled = true, FillFrom = FillFrom.Top }, new CanvasGroup());
        var (place, placeText) = Entry("Place", 28, 164);
        var (watch, watchText) = Entry("Watch", 214, 250, "hud-watch", 190, 40);
        var (hp, hpText) = Entry("HP", 304, 416, "hud-heart", 276, 42);
        var (coins, coinText) = Entry("Coins", 476, 566, "hud-coin", 450, 38);
        // With its 98 units this button ends at 1436, and the satchel begins at 1548. The speed
        // button, from 1446 to 1538, fits into the gap between them.
        var relicCount = IconButton("hud-relics", 1370, width: 98);
        var satchel = IconButton("hud-satchel", 1580, width: 102);
        var codex = IconButton("hud-codex", 1686);
        var map = IconButton("hud-map", 1764);
        var settings = IconButton("hud-settings", 1846);
        // FigureOn puts the label on the button as a child, and the component keeps a reference to
        // it, so the count appears beside the icon.
        var satchelButton = satchel.Add(new UIShowOnlyDeck { deckBtn = satchel.Get<Button>()!, deckCountTxt = FigureOn(satchel) });
        var relicButton = relicCount.Add(new RelicCount { relicManager = relics, relicBtn = relicCount.Get<Button>()!, relicCountTxt = FigureOn(relicCount) });
        placeText.Color = TextStyles.PaleGold;
        // One shortcut sign hangs on the coins. The other hangs on the speed button, or on the
        // satchel in scenes without one.
        coins.Add(ShortcutIcon.Make(eControllerKey.LeftSoulder, eKeyboardKey.Q, new(96, -64)));
        (speed?.Object ?? satchel).Add(ShortcutIcon.Make(eControllerKey.RightSoulder, eKeyboardKey.E, new(0, -64)));

        // Both upper corners are anchors, so the strip follows the width of its parent while its
        // height stays at 80.
        var strip = new SceneObject("Strip")
        {
            Rect = new() { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top, SizeBeyondAnchors = new(0, page.Y) },
            Components =
            [
                ground,
                new UIStageInfoPanel
                {
                    stageTxt = placeText, stageDescObj = Tooltip(place),
                    difficultyTxt = watchText, abyssDescObj = Tooltip(watch),
                    goldTxt = coinText, goldDescObj = Tooltip(coins),
                    hpTxt = hpText, hpDescObj = Tooltip(hp),
                },
                new BIP_RightManager
                {
                    bip_MapBtn = map.Get<Button>()!, mapDescObj = Tooltip(map),
                    bip_SettingBtn = settings.Get<Button>()!, settingDescObj = Tooltip(settings),
                    bip_CollectionBtn = codex.Get<Button>()!, collectionDescObj = Tooltip(codex),
                    Satchel = satchelButton, Relics = relicButton, deckDescObj = Tooltip(satchel),
                    relicDescObj = Tooltip(relicCount), speedDescObj = speed?.Object.Get<DescriptionObject>(),
                },
            ],
            Children =
            [
                hp,
                new("Details")
                {
                    Rect = UIRect.Fill(),
                    Components = [details],
                    Children =
                    [
                        place, watch, coins,
                        new("Relics") { Rect = UIRect.Box(page, 569, 0, 46, LineHeight, Anchors.TopLeft), Components = [new RelicRow { relicManager = relics }] },
                        satchel, relicCount, codex, map, settings,
                    ],
                },
            ],
        };
        // Placed under the details, so that it fades and stops catching the pointer together with
        // them.
        if (speed.Exists) details.Object.Add(speed.Object);
        return new(strip, ground, hp, details);

        // Works only on objects that carry a DescriptionObject, as those from Entry and IconButton
        // do.
        static DescriptionObject Tooltip(SceneObject entry) => entry.Get<DescriptionObject>()!;
    }

    /// <summary>Lets a shade cover the scene without the strip, and without the signs of its keys, which hang below it.</summary>
    public static void Behind(Image shade) =>
        _ = new SceneObject("Dark") { Active = false, Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera) { Order = -2 }, shade] };

    /// <summary>A figure with its icon. All measures are those of the page.</summary>
    private static (SceneObject, Label) Entry(string name, float textX, float right, string? icon = null, float iconX = 0, float iconSize = 0)
    {
        // The left edge lies 6 before the icon, or 12 before the text when there is no icon. For
        // the watch that is 190 - 20 - 6 = 164, just where the place ends.
        var left = icon is null ? textX - 12 : iconX - iconSize / 2 - 6;
        var figure = new Label { Style = TextStyles.Figure, Align = TextAlign.Left, Wraps = false };
        // An entry that begins left of 960 keeps to the left corner when the window is wider than
        // the page, any other to the right one.
        var entry = new SceneObject(name)
        {
            Rect = UIRect.Box(page, left, 0, right - left, LineHeight, left < page.X / 2 ? Anchors.TopLeft : Anchors.TopRight),
            Components = [new DescriptionHandler(), new DescriptionObject(), new FocusableDescription(), new UIButtonAnimation { focusScale = 1.06f }],
            Children = [new("Figure") { Rect = UIRect.Fill(textX - left, 0, 0, 0), Components = [figure] }],
        };
        // The icon's place on the page is turned into one within the entry: for the watch 190 -
        // 164 = 26.
        if (icon is not null) entry.Add(Icon(icon, iconX - left, iconSize));
        return (entry, figure);
    }

    /// <summary>
    /// The box begins 32 before iconX and the icon sits 32 inside it, so iconX stays the icon's
    /// place on the page. Extra width is added on the right, where FigureOn writes.
    /// </summary>
    private static SceneObject IconButton(string icon, float iconX, float width = 64) => new(icon)
    {
        Rect = UIRect.Box(page, iconX - 32, 0, width, LineHeight, Anchors.TopRight),
        Components = [new Button(), new DescriptionHandler { IsOnlyForKeys = true }, new HoverTooltip(), new DescriptionObject(), new FocusableButton(), new UIButtonAnimation()],
        Children = [Icon(icon, 32, 46)],
    };

    /// <summary>
    /// The figure begins 58 into the button, past the icon. That leaves it 40 on the relic button
    /// and 44 on the satchel, so a button of the default width would have almost no room for it.
    /// </summary>
    private static Label FigureOn(SceneObject button)
    {
        var figure = new Label { Style = TextStyles.Figure, Align = TextAlign.Left, Wraps = false };
        button.Add(new SceneObject("Figure") { Rect = UIRect.Fill(58, 0, 0, 0), Components = [figure] });
        return figure;
    }

    private static SceneObject Icon(string icon, float x, float size) => new("Icon")
    {
        Rect = new() { Anchor = Anchors.Left, AnchoredPosition = new(x, 0), SizeBeyondAnchors = new(size) },
        Components = [new Image(icon) { KeepsShape = true }],
    };
}
