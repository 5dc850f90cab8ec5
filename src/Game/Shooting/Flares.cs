/*
 * Builds the scene objects of short effects. The methods serve as templates: callers hand them to
 * Pools.Show with a place, as RockObstruction does with Bounce and Footfall. Simple lights are one
 * flare, which starts afresh whenever its object is enabled. Splashes add particles from Scatter,
 * which throws things apart, while Gather turns the same kind of particles round and draws them
 * together.
 */
namespace Game;

/// <summary>The short lights of shots and strikes.</summary>
public static class Flares
{
    /// <summary>
    /// Small and quick, as it marks a single touch; Blast and Venom below use the same picture, but
    /// larger, tinted and for longer.
    /// </summary>
    public static SceneObject Bounce() => Flare.Of("fx-bounce", Color.White, 0.4f, 1.3f, 0.3f);
    public static SceneObject Launch() => Flare.Of("fx-halo", Color.White, 0.1f, 0.5f, 0.3f);

    public static SceneObject Blast() => Flare.Of("fx-bounce", Color.Hex("#ffd26e"), 1.2f, 4.5f, 0.45f);
    public static SceneObject Venom() => Flare.Of("fx-bounce", Color.Hex("#86b03c"), 1, 3.2f, 0.45f);
    /// <summary>
    /// Runs from large to small, 5 down to 1.5, where Blast grows; LightOut and Counted shrink in
    /// the same way.
    /// </summary>
    public static SceneObject Lightning() => Flare.Of("fx-bounce", Color.Hex("#a9d8ff"), 5, 1.5f, 0.3f);

    /// <summary>The dark closes in on somebody.</summary>
    public static SceneObject LightOut() => Flare.Of("fx-light", Color.Hex("#1c1a2b"), 7, 0.5f, 0.8f);

    /// <summary>Somebody has taken note of a ward.</summary>
    public static SceneObject Counted() => Flare.Of("fx-halo", Color.Hex("#d4432f"), 1.1f, 0.6f, 0.45f);

    /// <summary>
    /// The three splashes differ in the colour of light and drops alone; the glass stays white.
    /// </summary>
    public static SceneObject RedSplash() => Splash(Flasks.Red);
    public static SceneObject BlueSplash() => Splash(Flasks.Blue);
    public static SceneObject GoldSplash() => Splash(Flasks.Gold);

    /// <summary>A shot parts the clouds along the edge of the fog.</summary>
    public static SceneObject Cloud() => new("Cloud")
    {
        Components =
        [
            new Particles
            {
                // All seven puffs come in one burst within 0.05 seconds. They fly outwards from a
                // flat area, are slowed by the drag and fade to clear by the end of their life.
                Pictures = [Assets.Picture("fx-dust")],
                Color = Color.Hex("#d5efe8"),
                SortingLayer = SortingLayers.Deck,
                Order = -1,
                Duration = 0.05f,
                Burst = 7,
                Area = new(0.7f, 0.3f),
                FliesOutwards = true,
                Speed = (0.6f, 1.8f),
                Drag = 2,
                Life = (0.5f, 0.9f),
                Size = (0.3f, 0.6f),
                Growth = 1.7f,
                Angle = (-25, 25),
                Gradient = new(Color.White, Color.White.WithAlpha(0.7f), Color.Clear),
            },
        ],
    };

    /// <summary>Somebody heavy lands.</summary>
    public static SceneObject Footfall() => new("Footfall")
    {
        Components =
        [
            new Particles
            {
                // Wider and flatter than the cloud, 0.9 by 0.1 against 0.7 by 0.3, with more
                // speed, more drag and a shorter life: the dust shoots out along the ground and
                // soon stops.
                Pictures = [Assets.Picture("fx-dust")],
                Color = Color.Hex("#e8dcc0"),
                SortingLayer = SortingLayers.DeckProjectile,
                Duration = 0.05f,
                Burst = 8,
                Area = new(0.9f, 0.1f),
                FliesOutwards = true,
                Speed = (0.8f, 2),
                Drag = 3,
                Life = (0.3f, 0.6f),
                Size = (0.2f, 0.45f),
                Growth = 1.6f,
                Angle = (-25, 25),
                Gradient = new(Color.White, Color.White.WithAlpha(0.6f), Color.Clear),
            },
        ],
    };

    /// <summary>A flask breaks: light, brew and glass.</summary>
    private static SceneObject Splash(Color brew) => new("Splash")
    {
        Children =
        [
            Flare.Light(brew, 0.8f, 2.6f, 0.35f),
            new("Brew") { Components = [Scatter("fx-drop", brew, 16, 0.1f, 0.3f)] },
            new("Glass") { Components = [Scatter("fx-glass", Color.White, 7, 0.12f, 0.24f)] },
        ],
    };

    /// <summary>Small things fly apart and fall.</summary>
    internal static Particles Scatter(string picture, Color color, int count, float smallest, float largest, bool playsAtOnce = true) => new()
    {
        PlaysAtOnce = playsAtOnce,
        Pictures = [Assets.Picture(picture)],
        Color = color,
        SortingLayer = SortingLayers.DeckProjectile,
        Duration = 0.05f,
        Burst = count,
        Area = new(0.3f),
        FliesOutwards = true,
        Speed = (1.5f, 4.5f),
        Drag = 2,
        Pull = new(0, -6),
        Life = (0.4f, 0.8f),
        Size = (smallest, largest),
        Growth = 0.5f,
        Spin = (-400, 400),
        Angle = (0, 360),
    };

    /// <summary>Completes small things that come together from all over their area, quicker and quicker.</summary>
    internal static Particles Gather(Particles things)
    {
        // Changes the particles it is given and returns the same instance. Whatever the caller has
        // set for the values below is overwritten; picture, size, rate, duration and spin stay as
        // they were.
        things.SortingLayer = SortingLayers.DeckProjectile;
        things.FliesOutwards = true;
        // A negative speed along the outward direction leads inwards. It grows with the area's
        // width, so that things from a wide area also get near the middle in their short life: a
        // width of 2 gives speeds from -1.4 to -0.8. The height plays no part.
        things.Speed = (-0.7f * things.Area.X, -0.4f * things.Area.X);
        // Negative drag adds speed instead of taking it, which makes them quicker and quicker.
        things.Drag = -1;
        things.Life = (0.4f, 0.8f);
        things.Growth = 0.3f;
        // The reverse of the cloud's: they appear out of nothing and are brightest when they
        // arrive.
        things.Gradient = new(Color.Clear, Color.White.WithAlpha(0.8f), Color.White);
        return things;
    }

    /// <summary>Scraps of paper, drawn in.</summary>
    internal static SceneObject GatherPaper(float duration, float rate, Vector2 area)
    {
        // Area has to be set here, before Gather, which works out the speed from it; with a width
        // of 0 the scraps would not move inwards at all.
        var scraps = new Particles { Pictures = [Assets.Picture("fx-scrap")], Duration = duration, Rate = rate, Area = area, Size = (0.14f, 0.3f), Spin = (-300, 300) };
        return new("Paper") { Components = [Gather(scraps)] };
    }
}
