namespace Game;

/// <summary>
/// What hangs on a combatant: HP with the badges of shield and power below its feet, statuses under them, plans and speech over its head.
/// </summary>
public sealed record CombatantHud(
    SceneObject Object,
    CanvasGroup Group,
    UIEntityStatPanel Stats,
    SceneObject Statuses,
    SceneObject Plans,
    CanvasGroup PlansGroup,
    EntityMessagePanel Speech,
    DescriptionHandler Tooltip)
{
    /// <summary>How far the HP bar reaches below the feet. It belongs to the figure: a click on it asks for the same tooltip.</summary>
    public const float BarDepth = 40;

    private const float BadgeSize = 46;

    /// <summary>From the end of the bar to the middle of a badge. Farther out, those of neighbours would touch.</summary>
    private const float BadgeDistance = 2;

    /// <summary>How far badges rise above the bar: on one line with the HP, their numbers would read as one.</summary>
    private const float BadgeRise = 15;

    /// <param name="bar">The size of the HP bar.</param>
    /// <param name="body">The size of the figure, which can be asked for its tooltip.</param>
    /// <param name="roomForStatuses">How many stand side by side. Who stands alone has room for more.</param>
    /// <param name="roomForPlans">How wide all plans may be together.</param>
    public static CombatantHud Make(Vector2 bar, Vector2 body, int roomForStatuses = 3, float roomForPlans = float.PositiveInfinity)
    {
        var (group, plansGroup, tooltip) = (new CanvasGroup(), new CanvasGroup(), new DescriptionHandler());
        var grid = new GridLayout(new(48, 40)) { Align = Anchors.TopLeft };
        var statuses = new SceneObject("Statuses") { Rect = new() { Pivot = Anchors.TopLeft, AnchoredPosition = new(-72, -42), SizeBeyondAnchors = new(144, 60) }, Components = [grid, new IconRow(StatusIcon, grid, roomForStatuses)] };
        var plans = new SceneObject("Plans") { Rect = UIRect.At(0, body.Y + 65, 0, 0), Components = [plansGroup, new RowLayout { FitsWidth = true }, new IconRow(PlanIcon) { Width = roomForPlans }] };
        var stats = MakeStats(bar);
        var speech = MakeBubble();
        speech.Object.LocalPosition = new(20, body.Y);
        var canvas = new SceneObject("Numbers")
        {
            Rect = UIRect.At(0, 0, 0, 0),
            Components = [new Canvas(CanvasKind.World) { SortingLayer = SortingLayers.UI }, group],
            Children =
            [
                new("Body") { Tag = Tags.Obj, Rect = UIRect.At(0, (body.Y - BarDepth) / 2, body.X, body.Y + BarDepth), Components = [new Selectable { Navigation = Navigation.None }, tooltip] },
                stats.Object, statuses, plans,
            ],
        };
        var voice = new SceneObject("Voice")
        {
            Rect = UIRect.At(0, 0, 0, 0),
            Components = [new Canvas(CanvasKind.World) { SortingLayer = SortingLayers.UI, Order = 1 }], // above the plans of neighbours
            Children = [speech.Object],
        };
        return new(new("HUD") { Children = [canvas, voice] }, group, stats, statuses, plans, plansGroup, speech, tooltip);
    }

    /// <summary>A status, with its number at the lower right corner.</summary>
    public static SceneObject StatusIcon() => MakeIcon(40, 48, TextStyles.Badge with { Size = 24 }, TextAlign.Right, new(25, -11), Vector2.Zero, 0);

    /// <summary>What an enemy intends, with its number beside it.</summary>
    public static SceneObject PlanIcon() => MakeIcon(50, 73, TextStyles.Figure with { Size = 32 }, TextAlign.Left, new(11, 0), new(12, 0), 20);

    private static SceneObject MakeIcon(float size, float width, TextStyle letters, TextAlign align, Vector2 numberPlace, Vector2 roomForNumber, float roomForDigit)
    {
        var (picture, flash, handler) = (new Image { KeepsShape = true }, new Image { KeepsShape = true }, new DescriptionHandler());

        // Neighbours may stand so close that they touch: the numbers lie above all pictures.
        var number = new Label { Style = letters, Align = align, Wraps = false, Order = 1 };
        var body = new SceneObject("Body")
        {
            Rect = UIRect.At(0, 0, size, size),
            Children =
            [
                new("Flash") { Rect = UIRect.At(0, 0, size, size), Components = [flash] },
                new("Picture") { Rect = UIRect.At(0, 0, size, size), Components = [picture] },
                new("Number") { Rect = UIRect.At(numberPlace.X, numberPlace.Y, 0, 0), Components = [number] },
            ],
        };
        return new("Icon")
        {
            Tag = Tags.Obj,
            Rect = UIRect.At(0, 0, width, size),
            Components = [new Selectable { Navigation = Navigation.None }, handler, new UIEntityBuffItem
            {
                entityBuffObj = body,
                entityBuffIconImg = picture,
                entityBuffEffImg = flash,
                entityBuffTxt = number,
                descHandler = handler,
                roomForNumber = roomForNumber,
                roomForDigit = roomForDigit,
            }],
            // The icon becomes wider where its digits are.
            Children = [new("Place") { Rect = new() { Anchor = Anchors.Left, AnchoredPosition = new(width / 2, 0), SizeBeyondAnchors = Vector2.Zero }, Children = [body] }],
        };
    }

    private static UIEntityStatPanel MakeStats(Vector2 size)
    {
        var bar = HealthBar.Make("Stats", UIRect.At(0, -25, size.X, size.Y), letters: 24, margin: BadgeSize / 2 - BadgeDistance);
        var (shield, shieldTooltip) = MakeBadge("hud-shield-badge", -size.X / 2 - BadgeDistance);
        var (power, powerTooltip) = MakeBadge("status-strength", size.X / 2 + BadgeDistance);
        var panel = new UIEntityStatPanel { StatHealthBar = bar, Shield = shield, descShieldHandler = shieldTooltip, Power = power, descPowerHandler = powerTooltip };
        bar.Object.Add(shield.Object);
        bar.Object.Add(power.Object);
        return bar.Object.Add(panel);
    }

    private static (StatBadge, DescriptionHandler) MakeBadge(string picture, float x)
    {
        var (icon, number, handler) = (new Image(picture), new Label { Style = TextStyles.Badge with { Size = 24 }, Wraps = false }, new DescriptionHandler());
        var badge = new SceneObject(picture)
        {
            Active = false,
            Tag = Tags.Obj,
            Rect = UIRect.At(x, BadgeRise, BadgeSize, BadgeSize),
            Components = [icon, new Selectable { Navigation = Navigation.None }, handler],
            Children = [new("Number") { Rect = UIRect.Fill(), Components = [number] }],
        };
        return (new(badge, icon, number), handler);
    }

    private static EntityMessagePanel MakeBubble()
    {
        var text = new Label { Style = TextStyles.OnPaper with { Size = 29, IsBold = true }, FitsText = true };
        var arrow = new Label("▼") { Style = TextStyles.OnPaper with { Size = 22 } };
        var bubble = new SceneObject("Bubble")
        {
            Active = false,
            Rect = new() { Pivot = Anchors.BottomLeft, SizeBeyondAnchors = new(340, 110) },
            Components = [new Image("hud-bubble"), new ColumnLayout { FitsHeight = true, Padding = new(34, 30) }],
            Children =
            [
                new("Text") { Rect = new() { SizeBeyondAnchors = new(272, 40) }, Components = [text] },
                new("Tail")
                {
                    Rect = new() { Anchor = Anchors.BottomLeft, AnchoredPosition = new(50, -22), SizeBeyondAnchors = new(72, 64), IgnoresLayout = true },
                    Components = [new Image("hud-bubble-tail")],
                },
                new("Arrow")
                {
                    Rect = new() { Anchor = Anchors.BottomRight, AnchoredPosition = new(-40, 26), SizeBeyondAnchors = Vector2.Zero, IgnoresLayout = true },
                    Components = [arrow],
                },
            ],
        };
        var panel = new EntityMessagePanel { messageObj = bubble, messageTxt = text, arrowTxt = arrow };
        _ = new SceneObject("Speech") { Rect = UIRect.At(0, 0, 0, 0), Components = [panel], Children = [bubble] };
        return panel;
    }
}
