namespace Game;

/// <summary>A relic icon that rises, grows and fades.</summary>
public sealed class RelicIconView : Component
{
    private const float addPosY = 1.5f, moveDuration = 0.4f, scaleY = 2, scaleDuration = 0.6f, fadeDuration = 0.6f;

    public required Sprite spriteRenderer { get; init; }

    public static SceneObject Make()
    {
        var icon = new Sprite { SortingLayer = SortingLayers.UI };
        return new("Relic icon")
        {
            Components = [new RelicIconView { spriteRenderer = icon }],
            Children = [new("Picture") { LocalScale = new(0.5f), Components = [icon] }],
        };
    }

    /// <summary>Lets the icon rise from where it stands. Afterwards it is back in its pool.</summary>
    public Tween Rise(Picture relic)
    {
        (spriteRenderer.Picture, spriteRenderer.Color) = (relic, Color.White);
        return new Sequence(this)
            .Append(Object.ScaleTo(scaleY, scaleDuration).Ease(Ease.OutBack))
            .Join(Object.MoveYTo(Object.Position.Y + addPosY, moveDuration).Ease(Ease.OutSine))
            .Join(spriteRenderer.FadeTo(0, fadeDuration).Ease(Ease.OutQuad))
            .OnComplete(() => Pools.Return(Object));
    }
}
