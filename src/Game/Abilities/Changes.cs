/*
 * Builds the two effects of a transformation as fresh scene objects: Gathering pulls particles
 * inwards for three seconds, and Burst throws light, a ring, sparks and scraps out again. Callers
 * have to show them in that order, as neither starts the other.
 */
namespace Game;

/// <summary>What it looks like when a foe becomes something else.</summary>
public static class Changes
{
    /// <summary>
    /// Shared by both effects, so that the fire that bursts out has the colour of the fire drawn
    /// in.
    /// </summary>
    private static readonly Color fire = Color.Hex("#58c9b6");

    /// <summary>For three seconds paper and ghost fire are drawn into somebody.</summary>
    public static SceneObject Gathering() => new("Gathering")
    {
        Children =
        [
            new("Fire") { Components = [Drawn("fx-light", fire, rate: 22, (0.4f, 0.9f), glows: true)] },
            new("Paper") { Components = [Drawn("fx-scrap", Color.White, rate: 16, (0.14f, 0.3f))] },
        ],
    };

    /// <summary>All of it flies apart again: somebody new stands there.</summary>
    public static SceneObject Burst() => new("Burst")
    {
        Children =
        [
            new("Light") { Components = [Picture("fx-light", Color.Hex("#d5efe8"), isLight: true), new Flare(2, 6, 0.5f)] },
            new("Ring") { Components = [Picture("fx-bounce", Color.Hex("#fff4d8")), new Flare(1, 5, 0.5f)] },
            new("Fire") { Components = [Flares.Scatter("fx-spark", fire, 24, 0.3f, 0.8f)] },
            new("Paper") { Components = [Flares.Scatter("fx-scrap", Color.White, 26, 0.16f, 0.34f)] },
        ],
    };

    /// <summary>
    /// A still picture; the Flare beside it in the same object brings the movement.
    /// </summary>
    private static Sprite Picture(string name, Color color, bool isLight = false) =>
        new(name) { Color = color, Glows = isLight, SortingLayer = SortingLayers.DeckProjectile };

    /// <summary>
    /// The negative speed turns FliesOutwards round, so particles move towards the middle. At 2 to
    /// 4 units a second for 0.5 to 0.8 seconds, each covers about 1 to 3.2 units.
    /// </summary>
    private static Particles Drawn(string picture, Color color, float rate, Spread size, bool glows = false) => new()
    {
        Pictures = [Assets.Picture(picture)],
        Color = color,
        Glows = glows,
        SortingLayer = SortingLayers.DeckProjectile,
        Duration = 3,
        Rate = rate,
        Area = new(5, 4),
        FliesOutwards = true,
        Speed = (-4, -2),
        Life = (0.5f, 0.8f),
        Size = size,
        Growth = 0.3f,
        Spin = (-300, 300),
        Angle = (0, 360),
    };
}
