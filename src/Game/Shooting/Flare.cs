namespace Game;

/// <summary>Lets a picture flare up and go out, each time it is shown.</summary>
public sealed class Flare(float from, float to, float time) : Component
{
    /// <summary>It appears turned by up to so many degrees.</summary>
    public float MostTurn { get; init; } = 90;

    protected override void OnEnable()
    {
        var sprite = Object.Get<Sprite>()!;
        Object.LocalScale = new(from);
        Object.LocalRotation = Rng.Looks.Range(0, MostTurn);
        sprite.Color = sprite.Color.WithAlpha(1);
        Object.ScaleTo(to, time).Ease(Ease.OutCubic);
        sprite.FadeTo(0, time).Ease(Ease.InQuad);
    }
}
