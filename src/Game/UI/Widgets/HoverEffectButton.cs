/*
 * Scales targetScale, or its own object, and fades alphaTarget when the pointer enters and leaves.
 * Both handlers check IsUsable first and then go through Play, which starts the two tweens
 * together. restingAlpha is the alpha a leave returns to: OnCreate sets it to normalAlpha, and
 * PlayEffectByInteractable changes it later.
 */
namespace Game;

/// <summary>Grows and brightens under the pointer, as long as the button beside it can be used.</summary>
public class HoverEffectButton : IPointerHandler
{
    private Button? _button;
    private float restingAlpha;

    public SceneObject? targetScale { get; init; }
    public CanvasGroup? alphaTarget { get; init; }
    public float hoverScale { get; init; } = 1.1f;
    public float duration { get; init; } = 0.3f;
    public float normalAlpha { get; init; } = 0.5f;
    public float hoverAlpha { get; init; } = 1;

    /// <summary>It taps as well.</summary>
    public bool isHeard { get; init; }

    /// <summary>
    /// With no button beside it, the effect counts as usable.
    /// </summary>
    private bool IsUsable => !_button.Exists || _button.IsInteractable;

    /// <summary>Rests bright while the button can be used.</summary>
    public void PlayEffectByInteractable(bool isInteractable)
    {
        // With the default values, true rests at 1 and false at 0.5. Only the alpha changes here;
        // the scale is left to the pointer handlers.
        restingAlpha = isInteractable ? 1 : normalAlpha;
        Fade(isInteractable ? hoverAlpha : restingAlpha);
    }

    protected override void OnCreate()
    {
        _button = Object.Get<Button>();
        restingAlpha = normalAlpha;
    }

    protected override void OnEnable()
    {
        (targetScale ?? Object).LocalScale = Vector2.One;
        // Set at once rather than faded, so an object that was disabled while bright comes back at
        // rest.
        alphaTarget?.Alpha = restingAlpha;
    }

    protected override void OnPointerClick(PointerEvent e) { }

    protected override void OnPointerEnter(PointerEvent e)
    {
        if (!IsUsable) return;
        if (isHeard) AudioController.PlayUISound(AudioController.Sounds.uiTap);
        Play(hoverScale, hoverAlpha);
    }

    protected override void OnPointerExit(PointerEvent e)
    {
        if (IsUsable) Play(1, restingAlpha);
    }

    private void Play(float scale, float alpha)
    {
        (targetScale ?? Object).ScaleTo(scale, duration).Ease(Ease.OutBack).OnRealTime();
        Fade(alpha);
    }

    private void Fade(float alpha) => alphaTarget?.FadeTo(alpha, duration).OnRealTime();
}
