namespace Game;

/// <summary>One of the King's side heads. On its neck it is a part of his drawing; when it strikes, it flies.</summary>
public sealed class GiantTyrantHead(Enemy king, int number)
{
    private const float UnitsInPixel = 0.01f;

    private static readonly string[] voices = ["voice-1", "voice-2", "voice-3"];

    private readonly FigureSprite figure = (FigureSprite)king.chracterRenderer!;

    private string Flame => $"lit-{number}";
    private Picture Picture => Assets.Picture($"{figure.Drawing}/head-{number}");

    /// <summary>From the point on which the King stands.</summary>
    private Vector2 Center => Picture.Area.Center * UnitsInPixel;

    /// <summary>By how much a head turns so that its neck points back at the King. On him they stand like a fan.</summary>
    private float CrownFirst => 35 + 15 * number;

    /// <summary>The head has found an argument.</summary>
    public void LightUp()
    {
        figure.ShownParts.Add(Flame);
        Pools.Show(Lanterns.Burst, figure.Object.Position + Center, 1);
        AudioController.PlaySound(new("flame"));
        AudioController.PlaySound(new(voices[number % voices.Length]));
    }

    /// <summary>Leaves the neck, flame and all, and is gone when it has struck.</summary>
    public void Strike(Entity target)
    {
        var isLit = figure.ShownParts.Remove(Flame);
        var head = new SceneObject("Head")
        {
            LocalPosition = figure.Object.Position + Center,
            Children = [new("Picture") { LocalPosition = -Center, Components = isLit ? [Part(Picture), Part(Assets.Picture($"{figure.Drawing}/{Flame}"))] : [Part(Picture)] }],
        };
        king.BaseStageManager!.Object.Add(head);

        var time = Rng.Looks.Range(0.2f, 0.5f);
        var place = target.Middle + new Vector2(Rng.Looks.Range(-0.5f, 0.5f), Rng.Looks.Range(-0.7f, 0.7f));
        head.ScaleTo(1.25f, time);
        head.RotateTo(CrownFirst, time);
        head.MoveTo(place, time).Ease(Ease.InQuad).OnComplete(() =>
        {
            Pools.Show(Flares.Bounce, place, 1);
            AudioController.PlaySound(king.HitSound, 0.4f);
            head.Destroy();
        });
    }

    private static Sprite Part(Picture picture) => new() { Picture = picture, SortingLayer = SortingLayers.DeckProjectile };
}
