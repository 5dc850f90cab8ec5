namespace Game;

/// <summary>What is seen at the pupil when a ward gives something. Each kind of gain has its own answer.</summary>
public static class Answers
{
    private static readonly Gradient fading = new(Color.White, Color.White, Color.Clear);

    /// <summary>Paper unfolds around somebody.</summary>
    public static SceneObject Paper() => Around("fx-scrap", "#ffffff", 10, 0.36f);
    public static SceneObject Wood() => Around("fx-shard", "#b07a4a", 9, 0.36f);
    public static SceneObject Iron() => Of(Around("fx-spark", "#dfe8ff", 10, 0.6f, glows: true), Flare.Of("fx-ring", Color.Hex("#c9d6ee"), 0.9f, 1.35f, 0.4f));

    /// <summary>Something warm has been swallowed.</summary>
    public static SceneObject Steam() => Spray.Dust(5, new()
    {
        Color = Color.Hex("#fff4e4").WithAlpha(0.8f), Center = new(0.2f, 0.5f), Area = new(0.6f, 0.2f), Speed = (0.2f, 0.5f), Pull = new(0, 1.6f), Sway = 0.2f, Life = (0.6f, 0.9f), Size = (0.25f, 0.45f),
    });

    /// <summary>A red drum beats under the skin.</summary>
    public static SceneObject Drum() => Of(
        Flare.Light(Color.Hex("#d4432f"), 1.2f, 2.6f, 0.5f),
        Flare.Of("fx-ring", Color.Hex("#e2553a"), 0.35f, 1, 0.3f, order: 1),
        Flare.Of("fx-ring", Color.Hex("#ff9a6a"), 0.5f, 1.5f, 0.5f, order: 1));

    /// <summary>It bristles.</summary>
    public static SceneObject Bristles() => Spray.Burst("fx-spike", 14, new()
    {
        Order = 1, Area = new(0.9f, 1.2f), PointsAhead = true, Speed = (3, 5), Drag = 9, Life = (0.35f, 0.55f), Size = (0.4f, 0.65f), Gradient = fading,
    });

    /// <summary>An edge catches the light.</summary>
    public static SceneObject Edge() => Of(
        Flare.Light(Color.Hex("#dff0fb"), 0.6f, 1.8f, 0.35f),
        new("Glint") { LocalPosition = new(0.45f, 0.35f), Children = [Flare.Of("fx-star", Color.Hex("#fff4d8"), 0.6f, 2.4f, 0.4f, order: 1, mostTurn: 30)] });

    /// <summary>Ash falls off the incense that has burnt down sooner.</summary>
    public static SceneObject Incense() => Spray.Dust(4, new()
    {
        Color = Color.Hex("#c9c2dc"), Center = new(0, 0.4f), Area = new(0.5f, 0.2f), Speed = (0.2f, 0.6f), Pull = new(0, 1.2f), Sway = 0.3f, Life = (0.5f, 0.8f), Size = (0.18f, 0.32f),
    });

    /// <summary>A breath calls wards.</summary>
    public static SceneObject Breath() => Spray.Burst("shot-gust", 3, new()
    {
        FliesOutwards = false, Center = new(0.3f, 0.7f), Area = new(0.5f, 0.4f), Direction = (50, 90), Speed = (1.5f, 2.8f), Drag = 1, Life = (0.45f, 0.65f), Size = (0.4f, 0.65f), Growth = 1.4f, Angle = (20, 60), Gradient = fading,
    });

    /// <summary>A star of wet ink.</summary>
    public static SceneObject Star() => Of(
        Flare.Light(Color.Hex("#ffd26e"), 0.8f, 2, 0.45f),
        Flare.Of("fx-burst", Color.Hex("#eeb145"), 0.3f, 0.8f, 0.45f, order: 1, mostTurn: 60),
        Spray.Scatter("fx-drop", Color.Hex("#2c3566"), 7, 0.12f, 0.24f));

    /// <summary>Something burns at one corner, and is gone for good.</summary>
    public static SceneObject Burnt() => Of(
        Flare.Light(Color.Hex("#ff9a4a"), 0.8f, 1.8f, 0.5f),
        Spray.Stream("fx-flame", rate: 20, seconds: 0.25f, new() { Order = 1, Area = new(0.7f, 0.2f), Direction = 90, Speed = (0.6f, 1.6f), Life = (0.3f, 0.5f), Size = (0.3f, 0.5f), Growth = 0.3f, Angle = (-20, 20) }),
        Spray.Scatter("fx-scrap", Color.Hex("#4a4356"), 7, 0.14f, 0.24f));

    /// <summary>Lights of the lanterns.</summary>
    public static SceneObject Glow() => Of(
        Flare.Light(Color.Hex("#a87838"), 1, 2.6f, 0.5f),
        Spray.Burst("shot-moth", 3, new() { Order = 1, Area = new(0.6f), Speed = (0.8f, 1.6f), Drag = 1, Pull = new(0, 1.8f), Sway = 0.25f, Life = (0.6f, 0.8f), Size = (0.2f, 0.32f), Angle = (10, 70), Gradient = fading }));

    /// <summary>Clean water runs off.</summary>
    public static SceneObject Water() => Of(
        Flare.Of("fx-splash", Color.Hex("#a8e0e0"), 0.7f, 1.25f, 0.45f, mostTurn: 0),
        Spray.Scatter("fx-drop", Color.Hex("#7fc8d8"), 10, 0.12f, 0.26f));

    /// <summary>A cork, and what comes out behind it.</summary>
    public static SceneObject Brew() => Landings.Bubbles("#b8dc6a");

    /// <summary>Big flakes, and everybody is quiet.</summary>
    public static SceneObject Snow() => Spray.Burst("fx-frost-flower", 7, new()
    {
        FliesOutwards = false, Order = 1, Center = new(0, 1), Area = new(1.8f, 0.4f), Direction = 270, Speed = (1, 2), Sway = 0.2f, Life = (0.6f, 0.9f), Size = (0.2f, 0.38f), Spin = (-90, 90), Angle = (0, 60), Gradient = fading,
    });

    /// <summary>Something is written against somebody.</summary>
    public static SceneObject Brush() => Spray.Scatter("fx-drop", Color.Hex("#5f2f66"), 8, 0.12f, 0.24f);

    /// <summary>A curse does what the others do, but backwards: it all goes in.</summary>
    public static SceneObject Curse() => Spray.Gather("fx-drop", rate: 40, seconds: 0.25f, new() { Color = Color.Hex("#7a3f74"), Area = new(2.4f), Size = (0.14f, 0.3f), Order = 1 });

    private static SceneObject Of(params SceneObject[] parts) => new("Answer") { Children = parts };

    private static SceneObject Around(string picture, string color, int count, float size, bool glows = false) => Spray.Burst(picture, count, new()
    {
        Color = Color.Hex(color), Glows = glows, Order = 1, Area = new(1.3f, 1.7f), Speed = (0.5f, 1.4f), Drag = 2, Life = (0.4f, 0.65f), Size = (size * 0.6f, size), Growth = 1.2f, Spin = (-90, 90), Angle = (0, 360), Gradient = fading,
    });
}
