/*
 * Builds the scene objects that are shown where a blow lands, a new tree of flares and sprays at
 * each call. Common blows go through Make, which adds a light and a mark to the bits it is given;
 * Venom and RedInk go through Drops, and the ends of foes and lords put their children together
 * themselves. Flare and Spray place these parts in the same sorting layer, so that Order decides
 * what covers what.
 */
namespace Game;

/// <summary>What blows look like where they land: a burst, light, and bits of what has struck.</summary>
public static class Blows
{
    private static readonly Color dust = Color.Hex("#efe3cc"), gold = Color.Hex("#ffd26e");

    /// <summary>Of a pupil's shot.</summary>
    public static SceneObject Shot() => Make("fx-burst", "#ffd26e", Sparks("#ffe9a8", 9));

    /// <summary>
    /// Bits takes the largest size, so 0.5 gives straws between 0.3 and 0.5.
    /// </summary>
    public static SceneObject Straw() => Make("fx-burst", "#ffe0a0", Bits("fx-straw", "#eec56e", 0.5f), Dust());
    public static SceneObject Clay() => Make("fx-burst", "#ffc48a", Bits("fx-shard", "#d07a52", 0.36f), Dust());
    public static SceneObject Slap() => Make("fx-burst", "#fff4d8", Sparks("#fff4d8", 7), Dust());
    public static SceneObject Wood() => Make("fx-burst", "#e6d29a", Bits("fx-shard", "#b07a4a", 0.36f), Bits("fx-straw", "#6fae86", 0.35f));
    public static SceneObject Iron() => Make("fx-burst", "#ffd08a", Bits("fx-shard", "#93a0b0", 0.34f), Sparks("#ffcf70", 8));
    /// <summary>
    /// The claw mark takes the place of the burst, and there is no dust.
    /// </summary>
    public static SceneObject Claws() => Make("fx-claw", "#ffb0a0", Sparks("#ff9a86", 6));
    public static SceneObject BurningClaws() => Make("fx-claw", "#58c9b6", Sparks("#dff8dd", 14));

    /// <summary>Poison at work.</summary>
    public static SceneObject Venom() => Drops(Color.Hex("#86b03c"));

    /// <summary>Somebody pays with HP.</summary>
    public static SceneObject RedInk() => Drops(Color.Hex("#d4432f"));

    /// <summary>
    /// The last blow is the strongest one. A tale that has lost its body goes back to being paper, and the fire that looked out of its eyes goes
    /// home.
    /// </summary>
    public static SceneObject Farewell() => new("Farewell")
    {
        Children =
        [
            Flare.Light(Color.Hex("#ffe0a0"), 1.8f, 4, 0.45f),
            Flare.Of("fx-bounce", Color.Hex("#fff4d8"), 0.8f, 3.4f, 0.4f, order: 1),
            Flare.Of("fx-burst", Color.White, 1.1f, 1.9f, 0.4f, order: 2, mostTurn: 40),
            Sparks("#ffe9a8", 14),
            Spray.Burst("fx-light", 7, new()
            {
                Color = Color.Hex("#58c9b6"), Glows = true, Delay = 0.5f, Area = new(0.5f), Speed = (0.2f, 0.6f), Pull = new(0, 1.8f), Sway = 0.15f,
                Life = (0.8f, 1.5f), Size = (0.25f, 0.7f), Growth = 0.3f,
            }),
            Spray.Burst("fx-scrap", 16, new()
            {
                Order = 1, Delay = 0.08f, Area = new(0.5f), Speed = (1.2f, 3.6f), Pull = new(0, 0.7f), Drag = 1.2f, Sway = 0.25f,
                Life = (0.9f, 1.7f), Size = (0.12f, 0.26f), Spin = (-160, 160), Angle = (0, 360),
            }),
        ],
    };

    /// <summary>Light breaks out of a lord that has been beaten.</summary>
    public static SceneObject Tear() => new("Tear")
    {
        Children =
        [
            Flare.Light(gold, 0.5f, 2.4f, 0.5f),
            Flare.Light(gold, 0.1f, 0.45f, 0.6f, "fx-rays"),
            Sparks("#ffe9a8", 8),
            Spray.Burst("fx-scrap", 7, new()
            {
                Order = 1, Area = new(0.3f), Speed = (1.5f, 4), Pull = new(0, -3), Drag = 1.2f, Life = (0.6f, 1), Size = (0.12f, 0.26f), Spin = (-300, 300), Angle = (0, 360),
            }),
        ],
    };

    /// <summary>At last all of it does.</summary>
    public static SceneObject LordsFarewell() => new("Lord's farewell")
    {
        Children =
        [
            Flare.Light(gold, 2, 16, 1.2f),
            Flare.Light(gold, 0.3f, 1.5f, 1.3f, "fx-rays"),
            Flare.Of("fx-halo", gold, 1, 12, 0.8f),
        ],
    };

    /// <summary>
    /// There is no mark here, only 14 drops and a light. The light is gone after 0.35 seconds,
    /// while drops live for 0.4 to 0.8.
    /// </summary>
    private static SceneObject Drops(Color color) => new("Drops")
    {
        Children = [Spray.Scatter("fx-drop", color, 14, 0.14f, 0.36f), Flare.Light(color, 1, 2.6f, 0.35f)],
    };

    /// <summary>
    /// The light has order 0, the bits of Bits and Sparks 1 and the mark 2, so the mark stays
    /// readable on top. A turn of at most 40 degrees varies the mark but keeps the slant of a claw.
    /// The light's 0.25 seconds are just enough for full strength in Flare at normal speed; at a
    /// Time.Scale of 2 it starts at half, while the mark, which does not glow, always starts
    /// opaque.
    /// </summary>
    private static SceneObject Make(string mark, string light, params SceneObject[] bits) => new("Blow")
    {
        Children =
        [
            Flare.Light(Color.Hex(light), 0.9f, 1.7f, 0.25f),
            .. bits,
            Flare.Of(mark, Color.White, 0.55f, 1.05f, 0.28f, order: 2, mostTurn: 40),
        ],
    };

    /// <summary>
    /// Solid pieces: a strong pull downwards lets them drop, and three whites before the clear end
    /// keep them visible for most of their short life. The Particles must be new at each call,
    /// because Spray.Burst writes its count and duration into them.
    /// </summary>
    private static SceneObject Bits(string picture, string color, float size) => Spray.Burst(picture, 7, new()
    {
        Color = Color.Hex(color), Order = 1, Area = new(0.5f), Speed = (2.5f, 6), Pull = new(0, -11), Drag = 1,
        Life = (0.4f, 0.65f), Size = (size * 0.6f, size), Spin = (-500, 500), Angle = (0, 360),
        Gradient = new(Color.White, Color.White, Color.White, Color.Clear),
    });

    /// <summary>
    /// Sparks have no pull. They start faster than Bits, but a drag of 6 against 1 stops them soon,
    /// close to the blow.
    /// </summary>
    private static SceneObject Sparks(string color, int count) => Spray.Burst("fx-spark", count, new()
    {
        Color = Color.Hex(color), Glows = true, Order = 1, Area = new(0.5f), PointsAhead = true, Speed = (4, 9), Drag = 6,
        Life = (0.2f, 0.4f), Size = (0.3f, 0.7f), Growth = 0.3f, Gradient = new(Color.White, Color.White, Color.Clear),
    });

    /// <summary>
    /// Spray.Dust sets Growth, Angle and Gradient itself, so values given for them here would be
    /// overwritten.
    /// </summary>
    private static SceneObject Dust() =>
        Spray.Dust(4, new() { Color = dust, Area = new(0.5f), Speed = (0.8f, 2), Drag = 3, Life = (0.4f, 0.6f), Size = (0.35f, 0.6f) });
}
