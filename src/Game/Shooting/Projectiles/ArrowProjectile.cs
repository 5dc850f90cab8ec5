/*
 * Flies the bow's arrow. SetMoveType gives a weakly drawn one MoveVelocity and leaves the others
 * to the base class; each bounce flashes the sprite and the trail before the base class deals with
 * it.
 */
namespace Game;

/// <summary>The bow's arrow: flashes at every bounce; a weak one falls in an arc.</summary>
public sealed class ArrowProjectile : DragProjectile
{
    private static readonly Gradient flashGradient = new(Color.White, Color.White.WithAlpha(0));

    private Tween? trailTween;

    public required Sprite arrowSpriteRenderer { get; init; }
    public required Trail trail { get; init; }

    public override void SetMoveType()
    {
        if (WeaponData.IsWeakPower(DragPower)) movement = Object.Add(new MoveVelocity());
        else base.SetMoveType();
    }

    public override void OnReflectionHitted(Contact collision)
    {
        Flash(arrowSpriteRenderer, 0.9f, new(0, 0.8f), 10);
        FlashTrail();
        base.OnReflectionHitted(collision);
    }

    private void FlashTrail()
    {
        // Completing the old flash puts the trail's own gradient back. Otherwise a second bounce
        // within 0.3 seconds would take a half-blended gradient for the normal one and keep it.
        trailTween?.Kill(complete: true);
        var colors = trail.Gradient;
        trailTween = TweenKinds.Number(trail, 0.3f, () => 0, share => trail.Gradient = Gradient.Between(flashGradient, colors, share), 1).Ease(Ease.InExpo);
    }
}
