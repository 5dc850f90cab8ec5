/*
 * Builds the short effects seen where a ward's strike lands. Each public method takes no
 * arguments, chooses flares and sprays, and lets Of gather them under one new root. Bits, Rays,
 * Peck, Dust and Bubbles hold spray settings that the looks share or repeat, so a change there
 * shows in each look that calls them. Parts that belong on the floor hang from OnGround or add
 * Ground themselves; the others are placed around the hit. Nothing is started or kept here, and
 * the shared data are the constant and one gradient.
 */
namespace Game;

/// <summary>What it looks like where a ward's <see cref="Strikes">strike</see> lands.</summary>
public static class Landings
{
    /// <summary>How far below the place of a hit the ground is.</summary>
    internal const float Ground = -0.95f;

    /// <summary>
    /// Three white stops stand before the single clear one, so a particle keeps its full strength
    /// at first and fades only in the last stretch. The same gradient serves Fire, Gust, Moth and
    /// the helpers Bubbles, Peck, Bits and Rays, so changing it alters them together.
    /// </summary>
    private static readonly Gradient fading = new(Color.White, Color.White, Color.White, Color.Clear);

    /// <summary>A blot that runs down.</summary>
    public static SceneObject Ink() => Of(
        Flare.Light(Color.Hex("#6f86a8"), 1, 1.8f, 0.3f),
        Spray.Scatter("fx-drop", Color.Hex("#2c3566"), 9, 0.14f, 0.32f),
        Flare.Of("fx-blot", Color.White, 0.6f, 1.05f, 0.55f, order: 2, mostTurn: 12));

    /// <summary>The sign is stamped on whoever is struck, and peels off.</summary>
    public static SceneObject Letters() => Of(
        Flare.Light(Color.Hex("#ff9a86"), 1.2f, 1.8f, 0.3f),
        Spray.Scatter("fx-scrap", Color.White, 8, 0.14f, 0.26f),
        Flare.Of("fx-seal", Color.White, 1.9f, 1.05f, 0.6f, order: 2, mostTurn: 14));

    /// <summary>The thread pulls tight, then tears.</summary>
    public static SceneObject Needle() => Of(
        Flare.Light(Color.Hex("#dff0fb"), 0.8f, 1.5f, 0.25f),
        Rays("fx-straw", "#e2553a", 6, 0.3f),
        Flare.Of("fx-stitch", Color.White, 1.5f, 0.95f, 0.45f, order: 2, mostTurn: 24));

    /// <summary>They peck, one after another, and unfold.</summary>
    public static SceneObject Birds() => Of(
        Peck(-0.25f, 0.3f, delay: 0), Peck(0.2f, 0, delay: 0.07f), Peck(-0.1f, -0.35f, delay: 0.14f),
        Spray.Burst("fx-scrap", 9, new()
        {
            Order = 1, Area = new(0.5f), Speed = (1, 3), Drag = 2.5f, Pull = new(0, -0.8f), Sway = 0.3f,
            Life = (0.5f, 0.7f), Size = (0.16f, 0.3f), Spin = (-200, 200), Angle = (0, 360),
        }));

    /// <summary>A knock: splinters, and a ring of dust.</summary>
    public static SceneObject Reed() => Of(
        Flare.Of("fx-ring", Color.Hex("#d9f0d0"), 0.3f, 1.25f, 0.35f, order: 1),
        Bits("fx-straw", "#7cc49a", 8, 0.42f), Bits("fx-shard", "#b07a4a", 4, 0.26f),
        Flare.Of("fx-burst", Color.Hex("#e6f5c9"), 0.5f, 0.95f, 0.28f, order: 2, mostTurn: 40));

    /// <summary>The ground cracks, crumbs jump.</summary>
    public static SceneObject Stone() => Of(
        OnGround(Flare.Of("fx-crack", Color.White, 0.7f, 1.35f, 0.6f, mostTurn: 0), Dust(7, 0.9f)),
        Bits("fx-crumb", "#ffffff", 12, 0.3f),
        Flare.Of("fx-burst", Color.Hex("#d6d2e0"), 0.6f, 1.05f, 0.28f, order: 2, mostTurn: 40));

    /// <summary>It comes down on whoever is struck.</summary>
    public static SceneObject Weight() => Of(
        OnGround(Flare.Of("fx-shadow", Color.White, 0.9f, 1.9f, 0.45f, mostTurn: 0), Dust(11, 1.3f)),
        Flare.Of("fx-weight", Color.White, 1.25f, 1.1f, 0.5f, order: 2, mostTurn: 0));

    /// <summary>Petals of fire, and smoke that curls.</summary>
    public static SceneObject Fire() => Of(
        Flare.Light(Color.Hex("#ff9a4a"), 1.2f, 3, 0.4f),
        Spray.Dust(6, new() { Color = Color.Hex("#5a5068"), Delay = 0.08f, Area = new(0.6f), Speed = (0.6f, 1.6f), Drag = 2, Pull = new(0, 1.6f), Life = (0.4f, 0.6f), Size = (0.35f, 0.6f) }),
        Spray.Burst("fx-flame", 9, new()
        {
            Order = 2, Area = new(0.4f), Speed = (1.8f, 4.2f), Drag = 4, Pull = new(0, 3), Life = (0.3f, 0.5f), Size = (0.4f, 0.75f), Growth = 0.35f, Angle = (-28, 28),
            Gradient = fading,
        }));

    /// <summary>It splashes, and bubbles rise.</summary>
    public static SceneObject Poison() => Of(
        Flare.Light(Color.Hex("#86b03c"), 1, 2.2f, 0.35f),
        Flare.Of("fx-splash", Color.Hex("#9ccb48"), 0.5f, 1.05f, 0.45f, order: 1, mostTurn: 0),
        Spray.Scatter("fx-drop", Color.Hex("#86b03c"), 8, 0.14f, 0.3f),
        Bubbles("#b8dc6a"));

    /// <summary>A flower grows, and cracks.</summary>
    public static SceneObject Frost() => Of(
        Flare.Light(Color.Hex("#6f94b4"), 1, 2.2f, 0.4f),
        Spray.Burst("fx-glass", 9, new()
        {
            Order = 1, Delay = 0.16f, Area = new(0.6f), Speed = (1.2f, 3), Pull = new(0, -5), Drag = 1, Life = (0.35f, 0.5f), Size = (0.14f, 0.28f), Spin = (-300, 300), Angle = (0, 360),
        }),
        Flare.Of("fx-frost-flower", Color.White, 0.35f, 1.2f, 0.55f, order: 2, mostTurn: 30));

    /// <summary>It lifts whoever is struck, and drops run off.</summary>
    public static SceneObject Gust() => Of(
        Flare.Of("fx-splash", Color.Hex("#a8e0e0"), 0.5f, 1.2f, 0.5f, mostTurn: 0),
        Spray.Burst("shot-gust", 3, new()
        {
            Order = 1, Area = new(0.8f, 0.6f), Speed = (0.8f, 1.4f), Drag = 2, Pull = new(0, 2), Life = (0.4f, 0.6f), Size = (0.6f, 0.95f), Growth = 1.3f, Angle = (10, 70), Gradient = fading,
        }),
        Spray.Scatter("fx-drop", Color.Hex("#7fc8d8"), 9, 0.12f, 0.26f));

    /// <summary>Rings that widen.</summary>
    public static SceneObject Toll() => Of(
        Flare.Light(Color.Hex("#ffd26e"), 0.8f, 2, 0.4f),
        Flare.Of("fx-ring", Color.Hex("#ffe29a"), 0.5f, 1.9f, 0.5f, order: 1),
        Flare.Of("fx-ring", Color.Hex("#eeb145"), 0.3f, 1.25f, 0.45f, order: 2),
        Flare.Of("fx-ring", Color.Hex("#e0a33f"), 0.1f, 0.7f, 0.4f, order: 3));

    /// <summary>They come out of the ground, hook, and let go.</summary>
    public static SceneObject Thorns() => Of(
        OnGround(Dust(5, 0.9f)),
        new("Hedge") { LocalPosition = new(0.2f, Ground + 0.35f), Children = [Flare.Of("fx-thorns", Color.White, 0.6f, 1.45f, 0.55f, order: 2, mostTurn: 0)] },
        Bits("fx-straw", "#9a5f94", 7, 0.3f));

    /// <summary>A warm light, and wings in it.</summary>
    public static SceneObject Moth() => Of(
        Flare.Light(Color.Hex("#c9954a"), 1, 2.4f, 0.45f),
        Flare.Of("fx-ring", Color.Hex("#ffe29a"), 0.3f, 1, 0.35f, order: 1),
        Spray.Burst("shot-moth", 4, new()
        {
            Order = 2, Area = new(0.4f), Speed = (1.4f, 2.6f), Drag = 2, Pull = new(0, 1.5f), Sway = 0.2f, Life = (0.45f, 0.65f), Size = (0.3f, 0.5f), Angle = (0, 60), Gradient = fading,
        }));

    /// <summary>
    /// A stream instead of a burst, so the bubbles appear one after another: 34 a second for 0.25
    /// seconds makes eight or nine. One born at the very end may live 0.5 seconds more, so the
    /// whole takes up to about 0.75 seconds. Order 3 puts them above the splash of Poison, which
    /// has order 1.
    /// </summary>
    internal static SceneObject Bubbles(string color) => Spray.Stream("fx-bubble", rate: 34, seconds: 0.25f, new()
    {
        Color = Color.Hex(color), Order = 3, Area = new(0.9f, 0.5f), Direction = 90, Speed = (0.8f, 2), Sway = 0.1f, Life = (0.3f, 0.5f), Size = (0.1f, 0.24f), Growth = 1.3f,
        Gradient = fading,
    });

    /// <summary>
    /// The parts become children of one root and move and vanish with it. No lifetime is set here,
    /// so the root has to be kept until its slowest part is over: in Poison the bubbles need about
    /// 0.75 seconds, in Birds the scraps up to 0.7.
    /// </summary>
    private static SceneObject Of(params SceneObject[] parts) => new("Landing") { Children = parts };

    /// <summary>
    /// Children are placed relative to this lowered object, so they must not add Ground again. The
    /// floor is not looked up; the drop is a fixed 0.95 below the hit. Thorns places its hedge
    /// without this helper because it sits higher, at -0.95 + 0.35 = -0.6.
    /// </summary>
    private static SceneObject OnGround(params SceneObject[] parts) => new("Ground") { LocalPosition = new(0, Ground), Children = parts };

    /// <summary>
    /// One particle for each call, put at an exact Center instead of scattered over an Area, so
    /// that Birds can choose place and moment. With delays of 0, 0.07 and 0.14 and a life of 0.24
    /// the pecks overlap, and the last is gone after 0.38 seconds. The random angle keeps the three
    /// from looking alike.
    /// </summary>
    private static SceneObject Peck(float x, float y, float delay) => Spray.Burst("fx-burst", 1, new()
    {
        Order = 2, Delay = delay, Center = new(x, y), Life = 0.24f, Size = 0.7f, Growth = 1.5f, Angle = (0, 90), Gradient = fading,
    });

    /// <summary>
    /// The size given is the largest; the smallest is 60 percent of it, so 0.3 gives bits from 0.18
    /// to 0.3. The strong downward pull makes them arc: leaving drag aside, one thrown straight up
    /// at 5.5 turns after 5.5 / 11 = 0.5 seconds, within the longest life of 0.65.
    /// </summary>
    private static SceneObject Bits(string picture, string color, int count, float size) => Spray.Burst(picture, count, new()
    {
        Color = Color.Hex(color), Order = 1, Area = new(0.5f), Speed = (2, 5.5f), Pull = new(0, -11), Drag = 1,
        Life = (0.4f, 0.65f), Size = (size * 0.6f, size), Spin = (-500, 500), Angle = (0, 360), Gradient = fading,
    });

    /// <summary>
    /// Unlike Bits, these have neither pull nor spin: each picture looks along its flight, so a
    /// random angle would spoil the star. They start fast, and the high drag stops them close to
    /// the hit. Size works as in Bits.
    /// </summary>
    private static SceneObject Rays(string picture, string color, int count, float size) => Spray.Burst(picture, count, new()
    {
        Color = Color.Hex(color), Order = 1, Area = new(0.3f), PointsAhead = true, Speed = (3, 6), Drag = 6, Life = (0.2f, 0.4f), Size = (size * 0.6f, size), Gradient = fading,
    });

    /// <summary>
    /// The width goes into the area while its height stays at 0.1, which makes a flat strip. It
    /// therefore belongs inside OnGround, where Stone, Weight and Thorns put it; at the height of
    /// the hit it would hang in the air.
    /// </summary>
    private static SceneObject Dust(int count, float width) =>
        Spray.Dust(count, new() { Color = Color.Hex("#e8dcc0"), Area = new(width, 0.1f), Speed = (0.8f, 2.2f), Drag = 3, Life = (0.35f, 0.6f), Size = (0.25f, 0.5f) });
}
