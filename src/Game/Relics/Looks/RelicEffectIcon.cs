namespace Game;

/// <summary>One flash of a relic icon.</summary>
public sealed class RelicEffectIcon : Component
{
    public required CanvasGroup cg { get; init; }
    public required Image img { get; init; }
    public float duration { get; init; } = 1.5f;
    public float activeSize { get; init; } = 1.5f;

    public static SceneObject Make()
    {
        var (group, image) = (new CanvasGroup(), new Image { KeepsShape = true });
        return new("Flash") { Rect = UIRect.Fill(), Components = [group, image, new RelicEffectIcon { cg = group, img = image }] };
    }

    public void Play(Picture icon)
    {
        img.Picture = icon;
        cg.Alpha = 0.9f;
        cg.FadeTo(0, duration);
        Object.ScaleTo(activeSize, duration);
        Pools.Return(Object, duration);
    }

    /// <summary>A bar that is hidden in the middle of a flash must not show it frozen later.</summary>
    protected override void OnDisable() => cg.Alpha = 0;
}
