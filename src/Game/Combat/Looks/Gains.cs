namespace Game;

/// <summary>What it looks like when shield, power and HP come, and when a shield holds or breaks.</summary>
public static class Gains
{
    public static SceneObject Shell() => Shell(1.3f, 0.95f, 0.55f);
    public static SceneObject ShellHit() => Shell(0.92f, 1.04f, 0.35f);
    public static SceneObject ShellBreak() => Shell(1, 1.25f, 0.25f, Flares.Scatter("fx-shard", Color.Hex("#8fb6f5"), 12, 0.2f, 0.42f));

    /// <summary>All the weight of a shield goes into one blow.</summary>
    public static SceneObject ShellToBlow() => Shell(1.3f, 0.1f, 0.4f, Flares.Scatter("fx-shard", Color.Hex("#8fb6f5"), 8, 0.15f, 0.3f));

    public static SceneObject Heal() => new("Healing")
    {
        Children =
        [
            Flare.Light(Color.Hex("#a9e08a"), 1.2f, 2, 0.8f),
            new("Petals")
            {
                Components =
                [
                    new Particles
                    {
                        Pictures = [Assets.Picture("fx-petal")],
                        SortingLayer = SortingLayers.DeckProjectile,
                        Duration = 0.4f,
                        Rate = 26,
                        Area = new(1.3f, 0.4f),
                        Center = new(0, -0.8f),
                        Direction = 90,
                        Speed = (1.2f, 2.4f),
                        Drag = 1,
                        Sway = 0.2f,
                        Life = (0.7f, 1.1f),
                        Size = (0.2f, 0.34f),
                        Spin = (-140, 140),
                        Angle = (0, 360),
                    },
                ],
            },
        ],
    };

    /// <summary>Somebody lends somebody strength: embers rise.</summary>
    public static SceneObject Power() => new("Power")
    {
        Children =
        [
            Flare.Light(Color.Hex("#8a3020"), 1.4f, 2.8f, 0.7f),
            new("Embers")
            {
                Components =
                [
                    new Particles
                    {
                        Pictures = [Assets.Picture("fx-spark")],
                        Color = Color.Hex("#e0602a"),
                        Glows = true,
                        SortingLayer = SortingLayers.DeckProjectile,
                        Duration = 0.35f,
                        Rate = 40,
                        Area = new(1.3f, 0.6f),
                        Center = new(0, -0.7f),
                        Direction = 90,
                        Speed = (2, 4),
                        Drag = 1.5f,
                        Life = (0.4f, 0.8f),
                        Size = (0.3f, 0.7f),
                        Growth = 0.4f,
                        PointsAhead = true,
                    },
                ],
            },
        ],
    };

    private static SceneObject Shell(float from, float to, float time, params Component[] bits) => new("Shell")
    {
        Components = bits,
        Children = [Flare.Of("fx-shell", Color.White, from, to, time, mostTurn: 0)],
    };
}
