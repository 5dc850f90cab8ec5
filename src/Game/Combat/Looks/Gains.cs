/*
 * Builds the short looks for shield, power and HP out of flares and sprays, anew at each call. The
 * shield looks share the private Shell and differ in the sizes it runs between, its time and its
 * shards. A shell that shrinks closes around its bearer or gathers into a blow; one that grows
 * gives way outwards.
 */
namespace Game;

/// <summary>What it looks like when shield, power and HP come, and when a shield holds or breaks.</summary>
public static class Gains
{
    private static readonly Color ice = Color.Hex("#8fb6f5");

    /// <summary>
    /// From 1.3 down to 0.95 the shell closes in.
    /// </summary>
    public static SceneObject Shell() => Shell(1.3f, 0.95f, 0.55f);
    public static SceneObject ShellHit() => Shell(0.92f, 1.04f, 0.35f);
    public static SceneObject ShellBreak() => Shell(1, 1.25f, 0.25f, Spray.Scatter("fx-shard", ice, 12, 0.2f, 0.42f));

    /// <summary>All the weight of a shield goes into one blow.</summary>
    public static SceneObject ShellToBlow() => Shell(1.3f, 0.1f, 0.4f, Spray.Scatter("fx-shard", ice, 8, 0.15f, 0.3f));

    /// <summary>
    /// The stream gives 26 petals a second for 0.4 seconds, about 10 in all. They start below the
    /// middle and rise, and the last can outlive the light, which is gone after 0.8 seconds.
    /// </summary>
    public static SceneObject Heal() => new("Healing")
    {
        Children =
        [
            Flare.Light(Color.Hex("#a9e08a"), 1.2f, 2, 0.8f),
            Spray.Stream("fx-petal", rate: 26, seconds: 0.4f, new()
            {
                Area = new(1.3f, 0.4f), Center = new(0, -0.8f), Direction = 90, Speed = (1.2f, 2.4f), Drag = 1, Sway = 0.2f,
                Life = (0.7f, 1.1f), Size = (0.2f, 0.34f), Spin = (-140, 140), Angle = (0, 360),
            }),
        ],
    };

    /// <summary>Somebody lends somebody strength: embers rise.</summary>
    public static SceneObject Power() => new("Power")
    {
        Children =
        [
            Flare.Light(Color.Hex("#8a3020"), 1.4f, 2.8f, 0.7f),
            Spray.Stream("fx-spark", rate: 40, seconds: 0.35f, new()
            {
                Color = Color.Hex("#e0602a"), Glows = true, Area = new(1.3f, 0.6f), Center = new(0, -0.7f), Direction = 90, PointsAhead = true,
                Speed = (2, 4), Drag = 1.5f, Life = (0.4f, 0.8f), Size = (0.3f, 0.7f), Growth = 0.4f,
            }),
        ],
    };

    /// <summary>
    /// A mostTurn of 0 keeps the shell upright; by default Flare would turn it at random by up to
    /// 90 degrees.
    /// </summary>
    private static SceneObject Shell(float from, float to, float time, params ReadOnlySpan<SceneObject> bits) => new("Shell")
    {
        Children = [.. bits, Flare.Of("fx-shell", Color.White, from, to, time, mostTurn: 0)],
    };
}
