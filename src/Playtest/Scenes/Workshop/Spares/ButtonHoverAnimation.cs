/*
 * Slides a button sideways and back for as long as the pointer is over it. The resting place is
 * read once, on creation; Rest ends the sway and returns the button there, so repeated visits do
 * not make it drift.
 */
namespace Playtest;

/// <summary>Lets a button sway under the pointer.</summary>
public sealed class ButtonHoverAnimation : IPointerHandler
{
    private Vector2 originalPos;
    private Tween? hoverTween;

    public float moveDistance { get; init; } = 20;
    public float duration { get; init; } = 0.5f;

    protected override void OnCreate() => originalPos = Object.Rect!.AnchoredPosition;

    protected override void OnEnable() => Rest();
    /// <summary>
    /// A click leaves the sway running.
    /// </summary>
    protected override void OnPointerClick(PointerEvent e) { }
    protected override void OnPointerExit(PointerEvent e) => Rest();

    protected override void OnPointerEnter(PointerEvent e)
    {
        Rest();
        hoverTween = Object.Rect!.MoveXTo(originalPos.X + moveDistance, duration).Ease(Ease.InOutSine).Loop(backAndForth: true).OnRealTime();
    }

    private void Rest()
    {
        hoverTween?.Kill();
        Object.Rect!.AnchoredPosition = originalPos;
    }
}
