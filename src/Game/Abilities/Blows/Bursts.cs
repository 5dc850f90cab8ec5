/*
 * Builds a new scene object on every call; Bowl and Fever only pick the colours and the flying
 * bit, while Make holds the shared counts, speeds and lifetimes, so a change there alters both.
 */
namespace Game;

/// <summary>What it looks like when a foe bursts: light, a ring that grows, what it was made of, and smoke.</summary>
public static class Bursts
{
    public static SceneObject Bowl() => Make(Color.Hex("#ffb45e"), "fx-shard", Color.Hex("#d07a52"), Color.Hex("#efe3cc"));
    public static SceneObject Fever() => Make(Color.Hex("#b6dc5a"), "fx-drop", Color.Hex("#86b03c"), Color.Hex("#b9cf7c"));

    /// <summary>
    /// Pull sets the two sprays apart: 12 puffs of smoke are drawn upwards by 0.8, while 26 bits
    /// are pulled down by 6. Smoke may last 1.4, bits at most 1.1.
    /// </summary>
    private static SceneObject Make(Color light, string bit, Color bitColor, Color smoke) => new("Burst")
    {
        Children =
        [
            Flare.Light(light, 3, 8, 0.6f),
            Flare.Light(light, 1, 6.5f, 0.5f, "fx-bounce", order: 1),
            Spray.Dust(12, new()
            {
                Color = smoke, Order = 1, Area = new(1.2f), Speed = (1, 4), Drag = 2.5f, Pull = new(0, 0.8f), Life = (0.8f, 1.4f), Size = (0.6f, 1.3f),
            }),
            Spray.Burst(bit, 26, new()
            {
                Color = bitColor, Order = 2, Area = new(0.3f), Speed = (4, 11), Drag = 2, Pull = new(0, -6),
                Life = (0.6f, 1.1f), Size = (0.2f, 0.5f), Growth = 0.5f, Spin = (-400, 400), Angle = (0, 360),
            }),
            Flare.Of("fx-burst", Color.White, 1.6f, 3.4f, 0.35f, order: 3),
        ],
    };
}
