namespace Game;

/// <summary>Signs for what wards do out of sight. What is good for the player rises, what is bad sinks.</summary>
public static class WardSigns
{
    public static SceneObject Sooner() => Of("sym-cooldown", isGood: true);
    public static SceneObject Later() => Of("sym-cooldown", isGood: false);
    public static SceneObject MoreBounces() => Of("status-reflect", isGood: true);
    public static SceneObject FewerBounces() => Of("status-reflect", isGood: false);

    /// <summary>The shot has bounced often enough.</summary>
    public static SceneObject Confirmed() => Of("hud-check", isGood: true);

    public static SceneObject Coins() => new("Coins")
    {
        Components =
        [
            new Particles
            {
                Pictures = [Assets.Picture("hud-coin")],
                SortingLayer = SortingLayers.DeckProjectile,
                Duration = 0.3f,
                Rate = 30,
                Area = new(0.4f, 0.2f),
                Direction = (65, 115),
                Speed = (4, 6.5f),
                Pull = new(0, -12),
                Life = (0.7f, 0.9f),
                Size = (0.3f, 0.42f),
                Spin = (-300, 300),
            },
        ],
    };

    /// <summary>A ward has burnt away for nothing.</summary>
    public static SceneObject Nothing() => new("Nothing")
    {
        Components = [Falling("fx-dust", "#e9e4ee", count: 6, size: 0.75f, pull: 1.5f)],
        Children = [new("Scraps") { Components = [Falling("fx-scrap", "#4a4356", count: 9, size: 0.27f, pull: -5)] }],
    };

    private static Particles Falling(string picture, string color, int count, float size, float pull) => new()
    {
        Pictures = [Assets.Picture(picture)],
        Color = Color.Hex(color),
        SortingLayer = SortingLayers.DeckProjectile,
        Duration = 0.05f,
        Burst = count,
        Area = new(0.6f, 0.4f),
        FliesOutwards = true,
        Speed = (0.8f, 2.2f),
        Drag = 2,
        Pull = new(0, pull),
        Life = (0.5f, 0.9f),
        Size = (size * 0.7f, size),
        Growth = 1.3f,
        Spin = (-120, 120),
        Gradient = new(Color.White, Color.White.WithAlpha(0.8f), Color.Clear),
    };

    private static SceneObject Of(string picture, bool isGood) => StatusSign.Make(Assets.Picture(picture), isGood);
}
