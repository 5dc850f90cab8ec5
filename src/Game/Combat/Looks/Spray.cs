namespace Game;

/// <summary>
/// Small things in the air over the field: sparks, drops, scraps of paper. Whoever lets them fly says how they do it; what is the same for all
/// stands here.
/// </summary>
public static class Spray
{
    private static readonly Gradient thinning = new(Color.White, Color.White.WithAlpha(0.7f), Color.Clear);

    /// <summary>All at once, away from their middle.</summary>
    public static SceneObject Burst(string picture, int count, Particles flight)
    {
        (flight.Burst, flight.Duration, flight.FliesOutwards) = (count, 0.05f, true);
        return Make(picture, flight);
    }

    /// <summary>So many in a second, for some seconds.</summary>
    public static SceneObject Stream(string picture, float rate, float seconds, Particles flight)
    {
        (flight.Rate, flight.Duration) = (rate, seconds);
        return Make(picture, flight);
    }

    /// <summary>They fly apart and fall.</summary>
    public static SceneObject Scatter(string picture, Color color, int count, float smallest, float largest, bool playsAtOnce = true) => Burst(picture, count, new()
    {
        PlaysAtOnce = playsAtOnce, Color = color, Area = new(0.3f), Speed = (1.5f, 4.5f), Drag = 2, Pull = new(0, -6),
        Life = (0.4f, 0.8f), Size = (smallest, largest), Growth = 0.5f, Spin = (-400, 400), Angle = (0, 360),
    });

    /// <summary>They come together from all over their area, quicker and quicker.</summary>
    public static SceneObject Gather(string picture, float rate, float seconds, Particles flight)
    {
        (flight.FliesOutwards, flight.Speed, flight.Drag) = (true, (-0.7f * flight.Area.X, -0.4f * flight.Area.X), -1);
        (flight.Life, flight.Growth, flight.Gradient) = ((0.4f, 0.8f), 0.3f, new(Color.Clear, Color.White.WithAlpha(0.8f), Color.White));
        return Stream(picture, rate, seconds, flight);
    }

    /// <summary>Scraps of paper are drawn in.</summary>
    public static SceneObject GatherPaper(float rate, float seconds, Vector2 area) =>
        Gather("fx-scrap", rate, seconds, new() { Area = area, Size = (0.14f, 0.3f), Spin = (-300, 300) });

    /// <summary>It spreads and thins out.</summary>
    public static SceneObject Dust(int count, Particles flight)
    {
        (flight.Growth, flight.Angle, flight.Gradient) = (1.7f, (-25, 25), thinning);
        return Burst("fx-dust", count, flight);
    }

    private static SceneObject Make(string picture, Particles flight)
    {
        flight.Pictures = [Assets.Picture(picture)];
        if (flight.SortingLayer == SortingLayers.Default) flight.SortingLayer = SortingLayers.DeckProjectile;
        return new("Spray") { Components = [flight] };
    }
}
