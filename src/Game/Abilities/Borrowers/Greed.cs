namespace Game;

/// <summary>What is seen of lords who want wards.</summary>
public static class Greed
{
    /// <summary>A lord has set its eyes on something.</summary>
    public static SceneObject Wanted() => Flare.Of("fx-circle", Color.Hex("#ff8a6a"), 1.6f, 0.6f, 1.2f);

    /// <summary>The Hungry Gate draws a breath, and everything light comes flying.</summary>
    public static SceneObject Storm() => new("Storm")
    {
        Children =
        [
            Spray.Gather("fx-spark", rate: 130, seconds: 1.3f, new() { Color = Color.Hex("#d8d0ea"), Area = new(13, 7), Size = (0.5f, 1.4f), PointsAhead = true }),
            Spray.GatherPaper(rate: 40, seconds: 1.3f, area: new(13, 7)),
        ],
    };

    /// <summary>It eats with its mouth open.</summary>
    public static SceneObject Crumbs() => Spray.Scatter("fx-scrap", Color.White, 12, 0.12f, 0.26f);
}
