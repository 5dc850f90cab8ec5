namespace Game;

/// <summary>Lets a picture flare up and go out, each time it is shown.</summary>
public sealed class Flare(float from, float to, float time) : Component
{
    /// <summary>
    /// How long a light lasts, in real time, to shine with all its strength. In a quick game they are shorter, and follow one another so fast that
    /// at full strength they could harm those who look at them.
    /// </summary>
    private const float FullLight = 0.25f;

    /// <summary>It appears turned by up to so many degrees.</summary>
    public float MostTurn { get; init; } = 90;

    /// <summary>A picture that flares up over the field, by itself or as a part of something larger.</summary>
    public static SceneObject Of(string picture, Color color, float from, float to, float time, int order = 0, float mostTurn = 90) =>
        Make(new(picture) { Color = color, Order = order }, new(from, to, time) { MostTurn = mostTurn });

    /// <summary>The same as light: it brightens what lies behind it.</summary>
    public static SceneObject Light(Color color, float from, float to, float time, string picture = "fx-light", int order = 0) =>
        Make(new(picture) { Color = color, Glows = true, Order = order }, new(from, to, time));

    protected override void OnEnable()
    {
        var sprite = Object.Get<Sprite>()!;
        Object.LocalScale = new(from);
        Object.LocalRotation = Rng.Looks.Range(0, MostTurn);
        sprite.Color = sprite.Color.WithAlpha(sprite.Glows ? Math.Min(1, time / Time.Scale / FullLight) : 1);
        Object.ScaleTo(to, time).Ease(Ease.OutCubic);
        sprite.FadeTo(0, time).Ease(Ease.InQuad);
    }

    private static SceneObject Make(Sprite picture, Flare flare)
    {
        picture.SortingLayer = SortingLayers.DeckProjectile;
        return new("Flare") { Components = [picture, flare] };
    }
}
