namespace Game;

/// <summary>What it looks like when a foe bursts: light, a ring that grows, what it was made of, and smoke.</summary>
public static class Bursts
{
    public static SceneObject Bowl() => Make(Color.Hex("#ffb45e"), "fx-shard", Color.Hex("#d07a52"), Color.Hex("#efe3cc"));
    public static SceneObject Fever() => Make(Color.Hex("#b6dc5a"), "fx-drop", Color.Hex("#86b03c"), Color.Hex("#b9cf7c"));

    private static SceneObject Make(Color light, string bit, Color bitColor, Color smoke)
    {
        var bits = Flares.Scatter(bit, bitColor, 26, 0.2f, 0.5f);
        (bits.Speed, bits.Life, bits.Order) = ((4, 11), (0.6f, 1.1f), 2);
        return new("Burst")
        {
            Children =
            [
                Flare.Light(light, 3, 8, 0.6f),
                Flare.Light(light, 1, 6.5f, 0.5f, "fx-bounce", order: 1),
                new("Smoke") { Components = [Smoke(smoke)] },
                new("Bits") { Components = [bits] },
                Flare.Of("fx-burst", Color.White, 1.6f, 3.4f, 0.35f, order: 3),
            ],
        };
    }

    private static Particles Smoke(Color color) => new()
    {
        Pictures = [Assets.Picture("fx-dust")],
        Color = color,
        SortingLayer = SortingLayers.DeckProjectile,
        Order = 1,
        Duration = 0.15f,
        Burst = 12,
        Area = new(1.2f),
        FliesOutwards = true,
        Speed = (1, 4),
        Drag = 2.5f,
        Pull = new(0, 0.8f),
        Life = (0.8f, 1.4f),
        Size = (0.6f, 1.3f),
        Growth = 1.8f,
        Angle = (-25, 25),
        Gradient = new(Color.White, Color.White.WithAlpha(0.7f), Color.Clear),
    };
}
