namespace Game;

/// <summary>What is seen when the Rising Dark takes the light, and when the last lamp gives it back.</summary>
public static class NightSigns
{
    private static readonly Color gold = Color.Hex("#ffd26e"), ink = Color.Hex("#1c1a2b");

    /// <summary>Small lights fly into the dark.</summary>
    public static SceneObject Drinking() => new("Drinking") { Components = [Lights(rate: 45, area: new(7, 5))] };

    /// <summary>All lights of the world do, and nothing remains.</summary>
    public static SceneObject LastLights() => new("Last lights") { Components = [Lights(rate: 170, area: new(20, 11))] };

    /// <summary>The night goes out from it.</summary>
    public static SceneObject Wave() => new("Wave")
    {
        Children = [Ring(ink, 1, 12, 0.9f), Ring(ink, 0.5f, 8, 0.8f)],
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
                    new("Rays") { Components = [Light("fx-rays", gold), new Flare(0.4f, 1.5f, 2)] },
                    new("Light") { Components = [Light("fx-light", gold), new Flare(3, 6, 2)] },
                ],
            },
        ],
    };

    /// <summary>One small lamp, and it is day.</summary>
    public static SceneObject Daybreak() => new("Daybreak")
    {
        Children =
        [
            new("Light") { Components = [Light("fx-light", Color.Hex("#ffe29a")), new Flare(2, 22, 1.6f)] },
            new("Rays") { Components = [Light("fx-rays", gold), new Flare(0.3f, 1.8f, 1.4f)] },
            Ring(gold, 1, 14, 0.9f),
            new("Sparks") { Components = [Flares.Scatter("fx-spark", gold, 40, 0.2f, 0.6f)] },
        ],
    };

    private static SceneObject Ring(Color color, float from, float to, float time) => new("Ring")
    {
        Components = [new Sprite("fx-halo") { Color = color, SortingLayer = SortingLayers.DeckProjectile }, new Flare(from, to, time)],
    };

    private static Sprite Light(string picture, Color color) => new(picture) { Color = color, Glows = true, SortingLayer = SortingLayers.DeckProjectile, Order = 2 };

    private static Particles Lights(float rate, Vector2 area) => new()
    {
        Pictures = [Assets.Picture("fx-spark")],
        Color = gold,
        Glows = true,
        SortingLayer = SortingLayers.DeckProjectile,
        Order = 2,
        Duration = 1.6f,
        Rate = rate,
        Area = area,
        Center = new(-0.9f, 2.2f), // its face
        FliesOutwards = true,
        Speed = (-8, -4),
        Drag = -1,
        PointsAhead = true,
        Life = (0.5f, 0.9f),
        Size = (0.3f, 0.9f),
        Growth = 0.2f,
        Gradient = new(Color.Clear, Color.White.WithAlpha(0.8f), Color.White),
    };
}
