namespace Game;

/// <summary>What is seen of lords who want wards.</summary>
public static class Greed
{
    /// <summary>A lord has set its eyes on something.</summary>
    public static SceneObject Wanted() => Flare.Of("fx-circle", Color.Hex("#ff8a6a"), 1.6f, 0.6f, 1.2f);

    /// <summary>The Hungry Gate draws a breath, and everything light comes flying.</summary>
    public static SceneObject Storm()
    {
        var air = Flares.Gather(new()
        {
            Pictures = [Assets.Picture("fx-spark")], Color = Color.Hex("#d8d0ea"), Duration = 1.3f, Rate = 130, Area = new(13, 7), Size = (0.5f, 1.4f), PointsAhead = true,
        });
        return new("Storm") { Components = [air], Children = [Flares.GatherPaper(duration: 1.3f, rate: 40, area: new(13, 7))] };
    }

    /// <summary>It eats with its mouth open.</summary>
    public static SceneObject Crumbs() => new("Crumbs") { Components = [Flares.Scatter("fx-scrap", Color.White, 12, 0.12f, 0.26f)] };
}
