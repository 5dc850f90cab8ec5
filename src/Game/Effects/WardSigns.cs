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

    private static SceneObject Of(string picture, bool isGood) => StatusSign.Make(Assets.Picture(picture), isGood);
}
