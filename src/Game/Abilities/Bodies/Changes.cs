namespace Game;

/// <summary>What it looks like when a foe becomes something else, comes apart or gets up again.</summary>
public static class Changes
{
    private static readonly Color fire = Color.Hex("#58c9b6");

    /// <summary>For three seconds paper and ghost fire are drawn into somebody.</summary>
    public static SceneObject Gathering() => new("Gathering")
    {
        Children =
        [
            Spray.Gather("fx-light", rate: 22, seconds: 3, new() { Color = fire, Glows = true, Area = new(5, 4), Size = (0.4f, 0.9f) }),
            Spray.GatherPaper(rate: 16, seconds: 3, area: new(5, 4)),
        ],
    };

    /// <summary>All of it flies apart again: somebody new stands there.</summary>
    public static SceneObject Burst() => new("Burst")
    {
        Children =
        [
            Flare.Light(Color.Hex("#d5efe8"), 2, 6, 0.5f),
            Flare.Light(fire, 0.25f, 0.9f, 0.8f, "fx-rays"),
            Spray.Scatter("fx-spark", fire, 24, 0.3f, 0.8f),
            Spray.Scatter("fx-scrap", Color.White, 26, 0.16f, 0.34f),
        ],
    };

    /// <summary>Cloth tears, and its threads float away.</summary>
    public static SceneObject Threads() => new("Threads")
    {
        Children =
        [
            Flare.Of("fx-halo", Color.Hex("#fff4d8"), 0.4f, 2.2f, 0.4f),
            Afloat("fx-straw", Color.Hex("#fff4d8"), 14, (0.3f, 0.6f)),
            Afloat("fx-scrap", Color.White, 10, (0.12f, 0.24f)),
        ],
    };

    /// <summary>Ghost fire comes out of the ground and into somebody.</summary>
    public static SceneObject Rising() => new("Rising")
    {
        Children =
        [
            Flare.Light(fire, 0.6f, 3.4f, 1),
            Spray.Stream("fx-light", rate: 30, seconds: 0.8f, new()
            {
                Color = fire, Glows = true, Area = new(1.6f, 0.3f), Center = new(0, -0.9f), Direction = 90, Speed = (1, 2.6f), Sway = 0.15f,
                Life = (0.6f, 1.1f), Size = (0.3f, 0.8f), Growth = 0.2f,
            }),
        ],
    };

    private static SceneObject Afloat(string picture, Color color, int count, Spread size) => Spray.Burst(picture, count, new()
    {
        Color = color, Area = new(0.8f, 1.2f), Speed = (1, 3), Pull = new(0, -0.8f), Drag = 2, Sway = 0.2f,
        Life = (0.8f, 1.5f), Size = size, Spin = (-160, 160), Angle = (0, 360),
    });
}
