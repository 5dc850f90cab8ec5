namespace Game;

/// <summary>The night over the landscape, deeper with every level; and the eclipse, when nothing is left to be seen but the dark itself.</summary>
public sealed class NightSky : Component
{
    private const float FallTime = 1, EclipseTime = 1.6f, ReturnTime = 0.25f, Eclipsed = 0.94f;

    /// <summary>Behind the wards and the figures, but before everything that stands in the landscape.</summary>
    private const int BehindTheWards = -30;

    /// <summary>By level: how dark it is, and how large the clouds are that come up.</summary>
    private static readonly float[] shades = [0, 0.3f, 0.5f, 0.68f], clouds = [0, 3, 5, 8];

    private static readonly Color ink = Color.Hex("#0d0b1c");

    private readonly Image shade = new() { Color = ink.WithAlpha(0) }, eclipse = new() { Color = ink.WithAlpha(0) };
    private readonly Particles fog = new()
    {
        Pictures = [Assets.Picture("fx-light")],
        Color = ink,
        Order = BehindTheWards + 1,
        Loops = true,
        Rate = 5,
        Area = new(16, 4.6f),
        Center = new(0, 2.4f),
        Direction = (170, 190),
        Speed = (0.1f, 0.4f),
        Life = (3, 6),
        Size = clouds[^1],
        LargestSize = 0,
        Gradient = new(Color.Clear, Color.White.WithAlpha(0.35f), Color.White.WithAlpha(0.35f), Color.Clear),
    };
    private readonly Particles stars = new()
    {
        PlaysAtOnce = false,
        Pictures = [Assets.Picture("fx-star")],
        Color = Color.Hex("#fff4d8"),
        Glows = true,
        Order = BehindTheWards + 2,
        Loops = true,
        Area = new(13.4f, 4.6f),
        Center = new(0, 2.7f),
        Life = (1.5f, 4),
        Size = (0.08f, 0.24f),
    };

    public static NightSky Make()
    {
        var sky = new NightSky();
        _ = new SceneObject("Night")
        {
            Components = [sky],
            Children =
            [
                Cover(sky.shade, SortingLayers.Default, BehindTheWards),
                new("Stars") { Components = [sky.stars] },
                new("Clouds") { Components = [sky.fog] },
                Cover(sky.eclipse, SortingLayers.DeckProjectile, 1),
            ],
        };
        return sky;
    }

    /// <summary>Shows a level of the night, from 0 to 3.</summary>
    public void Fall(int level)
    {
        shade.FadeTo(shades[level], FallTime);
        TweenKinds.Number(fog, FallTime, () => fog.LargestSize, size => fog.LargestSize = size, clouds[level]);
        stars.Rate = 12 * level;
        if (level > 0) stars.Play();
        else stars.Stop();
    }

    public Tween Eclipse(bool isComplete) => eclipse.FadeTo(isComplete ? Eclipsed : 0, isComplete ? EclipseTime : ReturnTime).Ease(Ease.InOutSine);

    /// <summary>Larger than any view.</summary>
    private static SceneObject Cover(Image color, int layer, int order) => new("Cover")
    {
        Rect = UIRect.At(0, 0, 6000, 4000),
        Components = [new Canvas(CanvasKind.World) { SortingLayer = layer, Order = order }, color],
    };
}
