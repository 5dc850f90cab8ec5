/*
 * Scales its object to focusScale times the size it had at creation when the pointer enters, and
 * back when it leaves. TweenTo kills the previous tween first, so two of them never pull at the
 * scale together.
 */
namespace Game;

/// <summary>Makes a control grow under the pointer.</summary>
public sealed class UIButtonAnimation : Component
{
    private Vector2 originScale;
    private Tween? tween;

    public float focusScale { get; init; } = 1.12f;
    public float duration { get; init; } = 0.25f;
    public Ease ease { get; init; } = Ease.OutBack;

    protected override void OnCreate() => originScale = Object.LocalScale;

    protected override void OnEnable()
    {
        // A tween still running would overwrite the scale set next.
        tween?.Kill();
        Object.LocalScale = originScale;
    }

    protected override void OnPointerEnter(PointerEvent e) => TweenTo(originScale * focusScale);
    protected override void OnPointerExit(PointerEvent e) => TweenTo(originScale);

    private void TweenTo(Vector2 scale)
    {
        tween?.Kill();
        tween = Object.ScaleTo(scale, duration).Ease(ease).OnRealTime();
    }
}
