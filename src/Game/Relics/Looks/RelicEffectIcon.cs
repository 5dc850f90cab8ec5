namespace Game;

/// <summary>One flash of a relic icon, in a light in which nobody overlooks it.</summary>
public sealed class RelicEffectIcon : Component
{
    private const float activeSize = 1.5f, GrowthInStrip = 1.2f;

    private const float Size = 84, LeapWay = 92, LeapTime = 0.2f;

    public required CanvasGroup cg { get; init; }
    public required Image img { get; init; }
    public float duration { get; init; } = 1.5f;

    /// <summary>Where it stays, from the middle of the screen.</summary>
    public float Place { get; private set; }

    public static SceneObject Make()
    {
        var (group, image) = (new CanvasGroup(), new Image { KeepsShape = true });
        return new("Flash")
        {
            Rect = new() { SizeBeyondAnchors = new(Size) },
            Components = [group, new RelicEffectIcon { cg = group, img = image }],
            Children =
            [
                new("Light") { Rect = UIRect.Fill(-70), Components = [new Image("fx-light") { Color = Color.Hex("#ffd66e"), Glows = true }] },
                new("Relic") { Rect = UIRect.Fill(), Components = [image] },
            ],
        };
    }

    /// <summary>Leaps down to its place below the strip.</summary>
    public void Leap(Picture icon, float place)
    {
        Place = place;
        var rect = Object.Rect!;
        rect.MoveTo(new(place, rect.AnchoredPosition.Y - LeapWay), LeapTime).Ease(Ease.OutBack);
        Play(icon, from: 1, to: activeSize);
    }

    /// <summary>Stays in the strip, and leaves the relics beside it free.</summary>
    public void Flash(Picture icon, float size)
    {
        Place = Object.Rect!.AnchoredPosition.X;
        Play(icon, size / Size, GrowthInStrip * size / Size);
    }

    private void Play(Picture icon, float from, float to)
    {
        img.Picture = icon;
        cg.Alpha = 0.9f;
        cg.FadeTo(0, duration).Ease(Ease.InQuad);
        Object.LocalScale = new(from);
        Object.ScaleTo(to, duration);
        Pools.Return(Object, duration);
    }
}
