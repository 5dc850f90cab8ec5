namespace Game;

/// <summary>What is seen of lords who want wards.</summary>
public static class Greed
{
    /// <summary>A lord has set its eyes on something.</summary>
    public static SceneObject Wanted() => new("Wanted")
    {
        Components = [new Sprite("fx-circle") { Color = Color.Hex("#ff8a6a"), SortingLayer = SortingLayers.DeckProjectile }, new Flare(1.6f, 0.6f, 1.2f)],
    };

    /// <summary>The Hungry Gate draws a breath, and everything light comes flying.</summary>
    public static SceneObject Storm() => new("Storm")
    {
        Children =
        [
            new("Air") { Components = [Drawn("fx-spark", Color.Hex("#d8d0ea"), rate: 130, size: (0.5f, 1.4f), pointsAhead: true)] },
            new("Scraps") { Components = [Drawn("fx-scrap", Color.White, rate: 40, size: (0.14f, 0.3f))] },
        ],
    };

    /// <summary>It eats with its mouth open.</summary>
    public static SceneObject Crumbs() => new("Crumbs") { Components = [Flares.Scatter("fx-scrap", Color.White, 12, 0.12f, 0.26f)] };

    private static Particles Drawn(string picture, Color color, float rate, Spread size, bool pointsAhead = false) => new()
    {
        Pictures = [Assets.Picture(picture)],
        Color = color,
        SortingLayer = SortingLayers.DeckProjectile,
        Duration = 1.3f,
        Rate = rate,
        Area = new(13, 7),
        FliesOutwards = true,
        Speed = (-9, -5),
        Drag = -1,
        Life = (0.4f, 0.7f),
        Size = size,
        Growth = 0.3f,
        PointsAhead = pointsAhead,
        Spin = pointsAhead ? 0 : (-300, 300),
        Gradient = new(Color.Clear, Color.White.WithAlpha(0.7f), Color.White),
    };
}
