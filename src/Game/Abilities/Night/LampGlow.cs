/*
 * Builds a light and embers under one scene object through Make; each later call to Shine fades
 * and scales the light and starts or stops the embers to match the Hope passed in.
 */
namespace Game;

/// <summary>The light around the last lamp. There is none without Hope, and with more of it the light reaches farther.</summary>
public sealed class LampGlow : Component
{
    private const float Strength = 0.5f, FadeTime = 0.5f;
    /// <summary>
    /// One Hope gives 2.4 + 0.4 = 2.8, six give 4.8, and from seven on the cap of 5 holds.
    /// </summary>
    private const float Least = 2.4f, Most = 5, PerHope = 0.4f;

    private readonly Sprite light = new("fx-light") { Color = Color.Hex("#ffb04a").WithAlpha(0), Glows = true, SortingLayer = SortingLayers.Entity, Order = -100 };
    private readonly Particles embers = new()
    {
        PlaysAtOnce = false,
        Pictures = [Assets.Picture("fx-spark")],
        Color = Color.Hex("#ffd26e"),
        Glows = true,
        SortingLayer = SortingLayers.DeckProjectile,
        Loops = true,
        Rate = 7,
        Area = new(0.8f, 0.6f),
        Center = new(0, 0.5f),
        Direction = (70, 110),
        PointsAhead = true,
        Speed = (0.4f, 1.1f),
        Sway = 0.2f,
        Life = (0.8f, 1.6f),
        Size = (0.12f, 0.26f),
    };

    public static LampGlow Make()
    {
        var glow = new LampGlow();
        // The discarded object stays reachable as the component's Object, which the caller must
        // add to the scene.
        _ = new SceneObject("Glow") { Components = [glow], Children = [new("Light") { Components = [glow.light] }, new("Embers") { Components = [glow.embers] }] };
        return glow;
    }

    public void Shine(int hope)
    {
        light.FadeTo(hope > 0 ? Strength : 0, FadeTime);
        // Skipped at zero, so the light fades out at its last size.
        if (hope > 0) light.Object.ScaleTo(Math.Min(Most, Least + PerHope * hope), FadeTime).Ease(Ease.OutBack);
        if (hope == 0) embers.Stop();
        else if (!embers.IsPlaying) embers.Play();
    }
}
