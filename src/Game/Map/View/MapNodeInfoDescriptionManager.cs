namespace Game;

/// <summary>The legend of the map. A click on an entry tells what waits in such a place.</summary>
public sealed class MapNodeInfoDescriptionManager : Component
{
    private const float Middle = 1020, IconSize = 62, TextStart = 42;

    /// <summary>Where the icons stand, and where the last name ends.</summary>
    private static readonly float[] places = [270, 496, 680, 942, 1178, 1354, 1558, 1790];

    private static readonly NodeType[] kinds = [NodeType.Event, NodeType.Merchant, NodeType.Upgrade, NodeType.Treasure, NodeType.RestSite, NodeType.Enemy, NodeType.EliteEnemy];

    public required List<DescriptionObject> mniDescObjList { get; init; }

    public static SceneObject Make(IReadOnlyList<NodeBlueprint> looks)
    {
        SceneObject[] entries = [.. kinds.Select((kind, i) => Entry(kind, looks.First(look => look.nodeType == kind).sprite, places[i], places[i + 1]))];
        return new("Legend")
        {
            Rect = UIRect.Fill(),
            Components = [new MapNodeInfoDescriptionManager { mniDescObjList = [.. entries.Select(static entry => entry.Get<DescriptionObject>()!)] }],
            Children = entries,
        };
    }

    protected override void OnEnable()
    {
        Texts.LanguageChanged += Setup;
        Setup();
    }

    protected override void OnDisable() => Texts.LanguageChanged -= Setup;

    private void Setup()
    {
        for (var i = 0; i < kinds.Length; i++) mniDescObjList[i].Setup(new(Texts[$"MapInfo/MLI_Name_{kinds[i]}"], Texts[$"InfoDesc/MapNode_{kinds[i]}"]));
    }

    private static SceneObject Entry(NodeType kind, Picture icon, float x, float next)
    {
        var (handler, half) = (new DescriptionHandler(), IconSize / 2);
        return new(kind.ToString())
        {
            Rect = UIRect.Box(x - half, Middle - half, next - x - 12, IconSize, Anchors.Bottom),
            Components = [handler, new DescriptionObject { descHandler = handler }, new FocusableDescription { descHandler = handler }, new UIButtonAnimation { focusScale = 1.06f }],
            Children =
            [
                new("Icon") { Rect = new() { Anchor = Anchors.Left, AnchoredPosition = new(half, 0), SizeBeyondAnchors = new(IconSize) }, Components = [new Image(icon)] },
                new("Name") { Rect = UIRect.Fill(half + TextStart, 0, 0, 0), Components = [new Label { Term = $"MapInfo/MLI_Name_{kind}", Style = TextStyles.OnLacquer with { Size = 24, IsBold = true }, Align = TextAlign.Left }] },
            ],
        };
    }
}
