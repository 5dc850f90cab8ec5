/*
 * Builds the object trees of the waiting wards in code. Make puts together the button, the shade,
 * the list and the hover panel, hands their parts to one UIWaitingSpawnDeckManager and returns it.
 * Entry builds a single ward for the list; the manager calls it when it has fewer entries than
 * cards, and then fills the entry through Setup.
 */
namespace Game;

/// <summary>The satchel at the lower left of a battle, and the list of the wards that are in it.</summary>
public static class WaitingWards
{
    /// <summary>
    /// Five cells across are 590 wide, which fits the page of 660 from the left edge of 27; three
    /// rows of 138 make the 414 that are seen at once.
    /// </summary>
    private static readonly Vector2 page = new(660, 560), cell = new(118, 138);

    public static UIWaitingSpawnDeckManager Make(ScrollSpawner spawner)
    {
        var count = new Label { Style = TextStyles.Figure with { Size = 34 }, Align = TextAlign.Left };
        var (open, tooltip) = (new Button(), new DescriptionHandler { IsOnlyForKeys = true });
        var button = new SceneObject("Open")
        {
            Rect = UIRect.Box(36, 956, 160, 108, Anchors.BottomLeft),
            Components = [open, tooltip, new HoverTooltip(), new FocusableButton()],
            Children =
            [
                new("Satchel") { Rect = UIRect.At(-32, 2, 92, 92), Components = [new Image("hud-deck") { KeepsShape = true }] },
                new("Count") { Rect = new() { Size = Vector2.Zero, AnchoredPosition = new(20, -20) }, Components = [count] },
            ],
        };

        // ToggleDeckPanel switches only the child with the button on and off. The shade's own
        // object stays active, so that it can still fade out after the list has closed.
        var (shade, close) = (new Image { Color = TextStyles.Night.WithAlpha(0) }, new Button());
        var dim = new SceneObject("Dim")
        {
            Rect = UIRect.Fill(),
            Components = [shade],
            Children = [new("Anywhere") { Active = false, Rect = UIRect.Fill(), Components = [close] }],
        };

        // Stretched over the width of the view and held at its top, so the grid's fitted height
        // grows downwards. The scroll view and the "Wards" object must share this one rect, or the
        // list would scroll something else than the entries.
        var content = new UIRect { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(0.5f, 1), Size = new(0, 0) };
        var list = new ScrollView { Content = content };
        // Starts inactive because the manager reads Active as whether the list is open. The pivot
        // at the lower left makes the panel grow out of that corner when it is scaled up from
        // zero.
        var panel = new SceneObject("Waiting wards")
        {
            Active = false,
            Rect = new() { Anchor = Anchors.BottomLeft, Pivot = Vector2.Zero, Size = page, AnchoredPosition = new(36, 148) },
            Components = [new Image("hud-panel-lacquer"), new Catcher()],
            Children =
            [
                Line(53, "InfoDesc/WaitingSpawnDeck_Title", TextStyles.PanelHeading with { Size = 30 }),
                Line(93, "InfoDesc/WaitingSpawnDeck_Desc", TextStyles.OnLacquer with { Size = 21 }),
                new("List")
                {
                    Rect = UIRect.Box(page, 27, 119, 5 * cell.X, 3 * cell.Y),
                    Components = [list, new Mask()],
                    Children = [new("Wards") { Rect = content, Components = [new GridLayout(cell) { Columns = 5, FitsHeight = true, Align = Anchors.TopLeft }] }],
                },
                ScrollRod.Make(list, right: 34, top: 122, bottom: 46),
            ],
        };

        var name = new Label { Style = TextStyles.OnLacquer with { Size = 25, IsBold = true, Color = TextStyles.PaleGold }, Align = TextAlign.Left, FitsText = true };
        var text = new Label { Style = TextStyles.OnLacquer, Align = TextAlign.Left, FitsText = true };
        // The list ends at 36 + 660 = 696, so 706 leaves a gap of 10 beside it. The manager sets
        // only the height of this panel, to that of the ward under the pointer; the pivot on the
        // left edge keeps the side towards the list in place.
        var hover = new SceneObject("What it does")
        {
            Active = false,
            Rect = new() { Anchor = Anchors.BottomLeft, Pivot = Anchors.Left, Size = new(400, 100), AnchoredPosition = new(706, 500) },
            Components = [new Image("hud-tip"), new ColumnLayout(4) { Padding = new(26, 17), FitsHeight = true, Align = Anchors.TopLeft }],
            Children = [new("Name") { Rect = new() { Size = new(348, 30) }, Components = [name] }, new("Text") { Rect = new() { Size = new(348, 30) }, Components = [text] }],
        };

        var manager = new UIWaitingSpawnDeckManager
        {
            scrollSpawner = spawner,
            BSDPBtn = open,
            Tooltip = tooltip,
            waitingSpawnDeckCount_Txt = count,
            deckPanel = panel,
            Shade = shade,
            bgButton = close,
            list = list,
            hoverPanel = hover,
            hoverNameText = name,
            hoverDescText = text,
        };
        // The manager sits on the parent, which stays active while the list is closed, so it goes
        // on hearing of changes and keeps the count right. Being above the panel, it is also found
        // by the entries through their parents. The dim comes first so that the others lie over
        // it.
        _ = new SceneObject("Waiting wards") { Rect = UIRect.Fill(), Components = [manager], Children = [dim, button, panel, hover] };
        return manager;
    }

    public static SceneObject Entry()
    {
        Image ground = new(), line = new(), sign = new();
        var turns = new Label { Style = TextStyles.Badge };
        var corner = new SceneObject("Cooldown")
        {
            Rect = UIRect.At(34, -40, 42, 42),
            Components = [new Image("sym-cooldown")],
            Children = [new("Turns") { Rect = UIRect.Fill(), Components = [turns] }],
        };
        var tooltip = new DescriptionHandler();
        // The same tooltip is a component of the entry and the handler that UIWaitingSpawnDeck
        // fills and closes; two separate ones would leave the visible one without its text.
        return new("Waiting ward")
        {
            Rect = new() { Size = cell },
            Components =
            [
                tooltip,
                new FocusableDescription { opensWithFocus = false },
                new UIWaitingSpawnDeck { bgImg = ground, lineImg = line, deckImg = sign, cooldownTxt = turns, cooldownCorner = corner, descHandler = tooltip },
            ],
            Children = [Part("Paper", ground), Part("Line", line), Part("Sign", sign), corner],
        };

        // At 100 by 130 in a cell of 118 by 138, neighbours stay 18 apart sideways and 8 apart
        // downwards.
        static SceneObject Part(string name, Image image) => new(name) { Rect = new() { Size = new(100, 130) }, Components = [image] };
    }

    /// <summary>
    /// Takes the middle of the line, not its top: 53 gives 33 to 73 and 93 gives 73 to 113, so the
    /// two lines meet without overlapping and end 6 above the list at 119.
    /// </summary>
    private static SceneObject Line(float middle, string term, TextStyle style) => new(term)
    {
        Rect = UIRect.Box(page, 44, middle - 20, 572, 40),
        Components = [new Label { Term = term, Style = style, Align = TextAlign.Left, Wraps = false }],
    };
}
