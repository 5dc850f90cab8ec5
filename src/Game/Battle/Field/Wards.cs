/*
 * Builds the scene trees of wards and the short lights that go with them, each call making a fresh
 * tree and keeping nothing. Plain wards and beacons both pass through Make, which creates the
 * parts first and then hands the same instances to the tree and to the Scroll component, so that
 * Scroll holds its parts directly. A beacon differs only by an amplifier, whose own object ends up
 * as a child of the ward. The light methods differ only in the colour they give to Light.
 */
namespace Game;

/// <summary>Wards as they hang in the fog, and the light of one that a shot has touched.</summary>
public static class Wards
{
    public static SceneObject Ward() => Make(null);

    /// <summary>A ward with a circle in which it strengthens others.</summary>
    public static SceneObject Beacon()
    {
        // The ring lies at order -2, one below the ward's halo at -1 on the same layer. At 0.02
        // turns per second a full turn takes 50 seconds.
        var ring = new SceneObject("Ring") { Components = [new Spin { TurnsPerSecond = 0.02f }, new Sprite("fx-range") { SortingLayer = SortingLayers.Deck, Order = -2 }] };
        var range = new CircleCollider(1) { IsTrigger = true };
        var amplifier = new ScrollRangeAmplifier { rangeCollider = range, detectorObejct = ring };
        // The new object is not kept in a variable because its components lead back to it: Make
        // hangs it under the ward as amplifier.Object. It must therefore be built before Make is
        // called. The range and the ring are also given to the amplifier, so both must be the very
        // instances used in this tree.
        _ = new SceneObject("Range") { Components = [range, amplifier], Children = [ring] };
        return Make(amplifier);
    }

    public static SceneObject BasicLight() => Light("#fff0cf");
    public static SceneObject CommonLight() => Light("#7fb2ff");
    public static SceneObject UncommonLight() => Light("#6fe0b4");
    public static SceneObject RareLight() => Light("#ffc457");
    public static SceneObject CurseLight() => Light("#c879dc");
    public static SceneObject EventLight() => Light("#ffab9c");

    /// <summary>The place of an item that answers to the pointer, to keys and to the pad. A press on it still starts to aim.</summary>
    /// <param name="order">Below 0 for what lies under wards: they answer first there.</param>
    internal static SceneObject FieldTooltip(DescriptionHandler handler, int order = 0) => new("Tooltip")
    {
        Tag = Tags.Obj,
        Rect = new UIRect(),
        Components = [new Canvas(CanvasKind.World) { Order = order }, new Selectable { Navigation = Navigation.None }, handler, new FocusableDescription { isInScene = true }],
    };

    /// <summary>
    /// Null makes a plain ward. With an amplifier its object must already exist, since it is added
    /// to the children here.
    /// </summary>
    private static SceneObject Make(ScrollRangeAmplifier? amplifier)
    {
        Sprite paper = new(), line = new(), sign = new();
        // The halo hangs beside the inner "Ward" object, not under it, so it belongs neither to
        // the sorting group nor to the animator there. Its own layer and order of -1 place it.
        var halo = new Sprite("fx-halo") { SortingLayer = SortingLayers.Deck, Order = -1 };
        var animator = new Animator();
        var overlays = new DeckDebuffManager();
        var seen = new SceneObject("Picture")
        {
            Children =
            [
                new("Halo") { LocalScale = new(0.5f), Components = [halo] },
                new("Ward")
                {
                    Components = [new SortingGroup { SortingLayer = SortingLayers.Deck }, animator],
                    Children =
                    [
                        new("Paper") { Components = [paper] },
                        new("Line") { Components = [line] },
                        new("Sign") { Components = [sign] },
                        new("Overlays") { Components = [overlays] },
                    ],
                },
            ],
        };
        // One handler serves two owners: it sits on the tooltip child, and Scroll gets it as
        // DescHandler. A second instance in either place would part the ward from the text that is
        // shown.
        var tooltip = new DescriptionHandler();
        var edge = new BoxCollider(Vector2.One) { IsTrigger = true, LetsPass = true };
        return new("Ward")
        {
            Tag = Tags.CollectableItem,
            Layer = Layers.Spawnable,
            Components =
            [
                new Body { Kind = BodyKind.Kinematic },
                edge,
                new Scroll
                {
                    picture = seen,
                    halo = halo,
                    BgSpriteRenderer = paper,
                    LineSpriteRenderer = line,
                    spawnSpriteRenderer = sign,
                    collider2d = edge,
                    animator = animator,
                    debuffParentObj = overlays,
                    DescHandler = tooltip,
                    scrollRangeAmplifier = amplifier,
                },
            ],
            Children = amplifier.Exists ? [seen, FieldTooltip(tooltip), amplifier.Object] : [seen, FieldTooltip(tooltip)],
        };
    }

    private static SceneObject Light(string hex)
    {
        // The colour reaches only the wide flare and the sparks. The small flare is white in each
        // light, and the scraps are given no colour, so they look the same whatever the hex is.
        // The scraps also have a downward pull and live up to 0.9 seconds, against 0.5 for the
        // sparks.
        var color = Color.Hex(hex);
        return new("Light")
        {
            Children =
            [
                Flare.Light(color, 0.6f, 1.7f, 0.35f),
                Flare.Light(Color.White, 0.9f, 0.3f, 0.25f),
                Spray.Burst("fx-spark", 9, new()
                {
                    Color = color, Glows = true, Area = new(0.5f), PointsAhead = true, Speed = (2.5f, 5), Drag = 5,
                    Life = (0.25f, 0.5f), Size = (0.15f, 0.35f), Growth = 0.3f,
                }),
                Spray.Burst("fx-scrap", 5, new()
                {
                    Area = new(0.5f, 0.8f), Speed = (0.8f, 2.2f), Drag = 2, Pull = new(0, -2),
                    Life = (0.5f, 0.9f), Size = (0.1f, 0.2f), Spin = (-300, 300), Angle = (0, 360),
                }),
            ],
        };
    }
}
