/*
 * Scales a help popup up when the pointer enters and down when it leaves. Each change ends the
 * tween before it and goes on from the scale reached so far, so a quick exit does not jump.
 */
namespace Playtest;

/// <summary>Opens a bubble with help under the pointer.</summary>
public sealed class QuestionMarkBtn : Component
{
    private Tween? popupTween;

    public required SceneObject helpPopup { get; init; }
    public Ease showEase { get; init; } = Ease.OutBack;
    public Ease hideEase { get; init; } = Ease.OutQuint;

    protected override void OnEnable()
    {
        // A tween still running would scale the popup again after it is set to zero.
        popupTween?.Kill();
        helpPopup.LocalScale = Vector2.Zero;
    }

    protected override void OnPointerEnter(PointerEvent e) => ScalePopup(1, showEase);
    protected override void OnPointerExit(PointerEvent e) => ScalePopup(0, hideEase);

    private void ScalePopup(float scale, Ease ease)
    {
        popupTween?.Kill();
        popupTween = helpPopup.ScaleTo(scale, 0.3f).Ease(ease).OnRealTime();
    }
}
