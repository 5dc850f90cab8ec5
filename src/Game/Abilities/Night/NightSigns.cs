namespace Game;

/// <summary>What is seen when the Rising Dark takes the light, and when the last lamp gives it back.</summary>
public static class NightSigns
{
    private const int BeforeTheEclipse = 2;

    private static readonly Color gold = Color.Hex("#ffd26e"), ink = Color.Hex("#1c1a2b");

    /// <summary>Small lights fly into the dark.</summary>
    public static SceneObject Drinking() => Lights(rate: 45, area: new(7, 5));

    /// <summary>All lights of the world do, and nothing remains.</summary>
    public static SceneObject LastLights() => Lights(rate: 170, area: new(20, 11));

    /// <summary>The night goes out from it.</summary>
    public static SceneObject Wave() => new("Wave")
    {
        Children = [Flare.Of("fx-halo", ink, 1, 12, 0.9f), Flare.Of("fx-halo", ink, 0.5f, 8, 0.8f)],
    };

    /// <summary>The moment when the moon has covered the sun.</summary>
    public static SceneObject Corona() => new("Corona")
    {
        Children =
        [
            new("Head")
            {
                LocalPosition = new(-2.9f, 1.9f), // it bends down to the player
                Children =
                [
                    Flare.Light(gold, 0.4f, 1.5f, 2, "fx-rays", order: BeforeTheEclipse),
                    Flare.Light(gold, 3, 6, 2, order: BeforeTheEclipse),
                ],
            },
        ],
    };

    /// <summary>One small lamp, and it is day.</summary>
    public static SceneObject Daybreak() => new("Daybreak")
    {
        Children =
        [
            Flare.Light(Color.Hex("#ffe29a"), 2, 22, 1.6f, order: BeforeTheEclipse),
            Flare.Light(gold, 0.3f, 1.8f, 1.4f, "fx-rays", order: BeforeTheEclipse),
            Flare.Of("fx-halo", gold, 1, 14, 0.9f),
            Spray.Scatter("fx-spark", gold, 40, 0.2f, 0.6f),
        ],
    };

    private static SceneObject Lights(float rate, Vector2 area) => Spray.Gather("fx-spark", rate, seconds: 1.6f, new()
    {
        Color = gold, Glows = true, Order = BeforeTheEclipse, Area = area, Center = new(-0.9f, 2.2f), // its face
        Size = (0.3f, 0.9f), PointsAhead = true,
    });
}
