/*
 * Builds the row of seven icons and names along the bottom of the map and gives each its
 * description. Make runs first: it pairs every kind with a picture and a stretch of the row, and
 * hands over the description objects in that same order. Setup then fills in the texts, on
 * enabling and at each change of language, and matches objects to kinds by index alone.
 */
namespace Game;

/// <summary>The legend of the map. A click on an entry tells what waits in such a place.</summary>
public sealed class MapNodeInfoDescriptionManager : Component
{
    private const float Middle = 1020, IconSize = 62, TextStart = 70, Gap = 16;

    /// <summary>Where the icons stand, and where the last name ends.</summary>
    private static readonly float[] places = [350, 570, 750, 1004, 1236, 1410, 1610, 1850];

    /// <summary>
    /// Kind i stands between places[i] and places[i + 1], so seven kinds need eight places. The
    /// names of the kinds are also the ends of the text keys.
    /// </summary>
    private static readonly NodeType[] kinds = [NodeType.Event, NodeType.Merchant, NodeType.Upgrade, NodeType.Treasure, NodeType.RestSite, NodeType.Enemy, NodeType.EliteEnemy];

    public required List<DescriptionObject> mniDescObjList { get; init; }

    public static SceneObject Make(IReadOnlyList<NodeBlueprint> looks)
    {
        // First throws when the looks have no blueprint for one of the kinds.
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
        // A change of language while this is disabled goes unheard, so the texts are fetched again
        // here.
        Setup();
    }

    protected override void OnDisable() => Texts.LanguageChanged -= Setup;

    private void Setup()
    {
        for (var i = 0; i < kinds.Length; i++)
        {
            var entry = mniDescObjList[i];
            entry.Setup(new(Texts[$"MapInfo/MLI_Name_{kinds[i]}"], Texts[$"InfoDesc/MapNode_{kinds[i]}"]));
            // The entry is as wide as its name in the current language: a text of 100 gives 170 by
            // 62.
            entry.Object.Rect!.Size = new(TextStart + entry.Object.GetInChildren<Label>()!.TextSize.X, IconSize);
        }
    }

    private static SceneObject Entry(NodeType kind, Picture icon, float x, float next)
    {
        var name = new Label { Term = $"MapInfo/MLI_Name_{kind}", Style = TextStyles.OnLacquer with { Size = 24, IsBold = true }, Align = TextAlign.Left };
        // For the first entry 570 - 350 - 70 - 16 = 134 is left, and the name's middle lies 70 +
        // 67 = 137 from the entry's left edge.
        var room = next - x - TextStart - Gap;
        return new(kind.ToString())
        {
            Rect = new() { Anchor = Anchors.Bottom, Pivot = Anchors.Left, AnchoredPosition = new(x - IconSize / 2 - 960, 1080 - Middle) },
            Components = [new DescriptionHandler(), new DescriptionObject(), new FocusableDescription(), new UIButtonAnimation { focusScale = 1.06f }],
            Children =
            [
                new("Icon") { Rect = new() { Anchor = Anchors.Left, AnchoredPosition = new(IconSize / 2, 0), SizeBeyondAnchors = new(IconSize) }, Components = [new Image(icon)] },
                new("Name")
                {
                    Rect = new() { Anchor = Anchors.Left, AnchoredPosition = new(TextStart + room / 2, 0), SizeBeyondAnchors = new(room, IconSize) },
                    Components = [name],
                },
            ],
        };
    }
}
