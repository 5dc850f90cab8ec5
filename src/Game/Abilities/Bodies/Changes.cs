namespace Game;

/// <summary>What it looks like when a foe becomes something else, comes apart or gets up again.</summary>
public static class Changes
{
    private static readonly Color fire = Color.Hex("#58c9b6");

    /// <summary>For three seconds paper and ghost fire are drawn into somebody.</summary>
    public static SceneObject Gathering()
    {
        var flames = Flares.Gather(new()
        {
            Pictures = [Assets.Picture("fx-light")], Color = fire, Glows = true, Duration = 3, Rate = 22, Area = new(5, 4), Size = (0.4f, 0.9f),
        });
        return new("Gathering") { Components = [flames], Children = [Flares.GatherPaper(duration: 3, rate: 16, area: new(5, 4))] };
    }

    /// <summary>All of it flies apart again: somebody new stands there.</summary>
    public static SceneObject Burst() => new("Burst")
    {
        Children =
        [
            Flare.Light(Color.Hex("#d5efe8"), 2, 6, 0.5f),
            Flare.Light(fire, 0.25f, 0.9f, 0.8f, "fx-rays"),
            new("Fire") { Components = [Flares.Scatter("fx-spark", fire, 24, 0.3f, 0.8f)] },
            new("Paper") { Components = [Flares.Scatter("fx-scrap", Color.White, 26, 0.16f, 0.34f)] },
        ],
    };

    /// <summary>Cloth tears, and its threads float away.</summary>
    public static SceneObject Threads() => new("Threads")
    {
        Children =
        [
            Flare.Of("fx-halo", Color.Hex("#fff4d8"), 0.4f, 2.2f, 0.4f),
            new("Threads") { Components = [Afloat("fx-straw", Color.Hex("#fff4d8"), 14, (0.3f, 0.6f))] },
            new("Scraps") { Components = [Afloat("fx-scrap", Color.White, 10, (0.12f, 0.24f))] },
        ],
    };

    /// <summary>Ghost fire comes out of the ground and into somebody.</summary>
    public static SceneObject Rising() => new("Rising")
    {
        Children =
        [
            Flare.Light(fire, 0.6f, 3.4f, 1),
            new("Fire")
            {
                Components =
                [
                    new Particles
                    {
                        Pictures = [Assets.Picture("fx-light")],
                        Color = fire,
                        Glows = true,
                        SortingLayer = SortingLayers.DeckProjectile,
                        Duration = 0.8f,
                        Rate = 30,
                        Area = new(1.6f, 0.3f),
                        Center = new(0, -0.9f),
                        Direction = 90,
                        Speed = (1, 2.6f),
                        Sway = 0.15f,
                        Life = (0.6f, 1.1f),
                        Size = (0.3f, 0.8f),
                        Growth = 0.2f,
                    },
                ],
            },
        ],
    };

    private static Particles Afloat(string picture, Color color, int count, Spread size) => new()
    {
        Pictures = [Assets.Picture(picture)],
        Color = color,
        SortingLayer = SortingLayers.DeckProjectile,
        Duration = 0.05f,
        Burst = count,
        Area = new(0.8f, 1.2f),
        FliesOutwards = true,
        Speed = (1, 3),
        Pull = new(0, -0.8f),
        Drag = 2,
        Sway = 0.2f,
        Life = (0.8f, 1.5f),
        Size = size,
        Spin = (-160, 160),
        Angle = (0, 360),
    };
}
