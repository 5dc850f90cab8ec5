namespace Game;

/// <summary>One flash of a relic icon: it leaps out of the strip into the light, where nobody overlooks it.</summary>
public sealed class RelicEffectIcon : Component
{
    private const float Size = 84, LeapWay = 92, LeapTime = 0.2f;

    public required CanvasGroup cg { get; init; }
    public required Image img { get; init; }
    public float duration { get; init; } = 1.5f;
    public float activeSize { get; init; } = 1.5f;

    public static SceneObject Make()
    {
        var (group, image) = (new CanvasGroup(), new Image { KeepsShape = true });
        return new("Flash")
        {
            Rect = new() { SizeBeyondAnchors = new(Size) },
            Components = [group, new RelicEffectIcon { cg = group, img = image }],
            Children = [new("Light") { Rect = UIRect.Fill(-70), Components = [new Image("fx-light") { Color = Color.Hex("#ffd66e"), Glows = true }] }, new("Relic") { Rect = UIRect.Fill(), Components = [image] }],
        };
    }

    public void Play(Picture icon)
    {
        img.Picture = icon;
        cg.Alpha = 0.9f;
        cg.FadeTo(0, duration).Ease(Ease.Linear);
        Object.ScaleTo(activeSize, duration);
        var place = Object.Rect!;
        place.MoveYTo(place.AnchoredPosition.Y - LeapWay, LeapTime).Ease(Ease.OutBack);
        Pools.Return(Object, duration);
    }

    /// <summary>A bar that is hidden in the middle of a flash must not show it frozen later.</summary>
    protected override void OnDisable() => cg.Alpha = 0;
}
