/*
 * Stretches and flattens the slash over a lifetime that, like its size, the sword derives from the
 * draw strength. The finished sequence ends the shot through OnShouldDestroy, as an earlier end
 * also does.
 */
namespace Game;

/// <summary>The slash of the sword: grows thin and is gone after its time, bounces left or not.</summary>
public sealed class SwordAuraProjectile : DragProjectile
{
    private Sequence? scaleSequence;

    public required Sprite spriteRenderer { get; init; }

    public override void Initialise(Entity owner, float dragPower, BaseWeaponData weaponData)
    {
        base.Initialise(owner, dragPower, weaponData);
        var sword = (SwordWeaponData)weaponData;
        var (size, time) = (sword.GetSize(dragPower), sword.GetLifeTime(dragPower));
        // Must follow the base call, which sets the scale to one. With size 2, the height shrinks
        // to 0.2 while the width grows to 2.6.
        Object.LocalScale = new(size);
        scaleSequence = new Sequence(this)
            .Append(Object.ScaleYTo(size * 0.1f, time).Ease(Ease.Linear))
            .Join(Object.ScaleXTo(size * 1.3f, time).Ease(Ease.InCirc));
        scaleSequence.OnComplete(OnShouldDestroy);
    }

    public override void OnReflectionHitted(Contact collision)
    {
        Flash(spriteRenderer, 0.5f, new(0.3f, 1), 10);
        base.OnReflectionHitted(collision);
    }

    public override void OnShouldDestroy()
    {
        scaleSequence?.Kill();
        base.OnShouldDestroy();
    }
}
