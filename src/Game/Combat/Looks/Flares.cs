namespace Game;

/// <summary>The short lights of shots and strikes.</summary>
public static class Flares
{
    public static readonly Color Mist = Color.Hex("#d5efe8");

    public static SceneObject Bounce() => Flare.Of("fx-bounce", Color.White, 0.4f, 1.3f, 0.3f);
    public static SceneObject Launch() => Flare.Of("fx-halo", Color.White, 0.1f, 0.5f, 0.3f);

    public static SceneObject Blast() => Flare.Of("fx-bounce", Color.Hex("#ffd26e"), 1.2f, 4.5f, 0.45f);
    public static SceneObject Venom() => Flare.Of("fx-bounce", Color.Hex("#86b03c"), 1, 3.2f, 0.45f);
    public static SceneObject Lightning() => Flare.Of("fx-bounce", Color.Hex("#a9d8ff"), 5, 1.5f, 0.3f);

    /// <summary>The dark closes in on somebody.</summary>
    public static SceneObject LightOut() => Flare.Of("fx-light", Color.Hex("#1c1a2b"), 7, 0.5f, 0.8f);

    /// <summary>Somebody has taken note of a ward.</summary>
    public static SceneObject Counted() => Flare.Of("fx-halo", Color.Hex("#d4432f"), 1.1f, 0.6f, 0.45f);

    public static SceneObject RedSplash() => Splash(Flasks.Red);
    public static SceneObject BlueSplash() => Splash(Flasks.Blue);
    public static SceneObject GoldSplash() => Splash(Flasks.Gold);

    /// <summary>A shot parts the clouds along the edge of the fog. It is a template of its own, because it takes the tint of the fog.</summary>
    public static SceneObject Parting() => Cloud();

    /// <summary>A puff of cloud or smoke.</summary>
    public static SceneObject Cloud() => Spray.Dust(7, new()
    {
        Color = Mist, SortingLayer = SortingLayers.Deck, Order = -1,
        Area = new(0.7f, 0.3f), Speed = (0.6f, 1.8f), Drag = 2, Life = (0.5f, 0.9f), Size = (0.3f, 0.6f),
    });

    /// <summary>Something appears on the field that nobody has expected.</summary>
    public static SceneObject Arrival() => new("Arrival")
    {
        Children =
        [
            Flare.Light(Color.Hex("#fff0cf"), 0.3f, 1, 0.5f), // many can come at once
            Spray.Burst("fx-spark", 7, new()
            {
                Color = Color.Hex("#ffe29a"), Glows = true, Area = new(0.4f), PointsAhead = true, Speed = (1.5f, 3), Drag = 4,
                Life = (0.3f, 0.55f), Size = (0.12f, 0.28f), Growth = 0.3f,
            }),
        ],
    };

    /// <summary>Somebody heavy lands.</summary>
    public static SceneObject Footfall() => Spray.Dust(8, new()
    {
        Color = Color.Hex("#e8dcc0"), Area = new(0.9f, 0.1f), Speed = (0.8f, 2), Drag = 3, Life = (0.3f, 0.6f), Size = (0.2f, 0.45f),
    });

    /// <summary>A flask breaks: light, brew and glass.</summary>
    private static SceneObject Splash(Color brew) => new("Splash")
    {
        Children = [Flare.Light(brew, 0.8f, 2.6f, 0.35f), Spray.Scatter("fx-drop", brew, 16, 0.1f, 0.3f), Spray.Scatter("fx-glass", Color.White, 7, 0.12f, 0.24f)],
    };
}
