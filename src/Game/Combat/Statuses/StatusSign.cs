/*
 * Builds a halo with an icon as its child, then animates both whenever the object is enabled; the
 * whole run takes 0.8 seconds.
 */
namespace Game;

/// <summary>Stamps the sign of a status on whoever is given it. What is good then rises, what is bad sinks.</summary>
public sealed class StatusSign(SceneObject sign, bool isGood) : Component
{
    private const float Way = 0.7f;

    public static SceneObject Make(Picture? icon, bool isGood)
    {
        var light = new Sprite("fx-halo") { Color = isGood ? Color.Hex("#eeb145") : Color.Hex("#8a5f9c"), Glows = true, SortingLayer = SortingLayers.DeckProjectile };
        var sign = new SceneObject("Sign") { Components = [new Sprite(icon) { SortingLayer = SortingLayers.DeckProjectile, Order = 1 }] };
        return new("Status sign") { Components = [light, new StatusSign(sign, isGood)], Children = [sign] };
    }

    protected override void OnEnable()
    {
        // Both lookups rely on Make having put a sprite on this object and another on the child.
        var (light, icon) = (Object.Get<Sprite>()!, sign.Get<Sprite>()!);
        // A finished run leaves both sprites transparent and the icon displaced, so each start
        // value is set again before its tween.
        light.Color = light.Color.WithAlpha(1);
        light.FadeTo(0, 0.6f).Ease(Ease.InQuad);

        (sign.LocalPosition, sign.LocalScale, icon.Color) = (Vector2.Zero, new(1.4f), Color.White.WithAlpha(0.5f));
        sign.ScaleTo(0.7f, 0.16f).Ease(Ease.InCubic);
        icon.FadeTo(1, 0.12f);
        sign.MoveLocalYTo(isGood ? Way : -Way, 0.45f).Ease(Ease.InQuad).Delay(0.3f);
        // Fading starts at 0.5 seconds, during the move from 0.3 to 0.75, so the icon vanishes
        // just after it stops.
        icon.FadeTo(0, 0.3f).Delay(0.5f);
    }
}
