namespace Game;

/// <summary>Grows and brightens under the pointer, as long as the button beside it can be used.</summary>
public class HoverEffectButton : IPointerHandler
{
    private Button? _button;

    public SceneObject? targetScale { get; init; }
    public CanvasGroup? alphaTarget { get; init; }
    public float hoverScale { get; init; } = 1.1f;
    public float duration { get; init; } = 0.3f;
    public float normalAlpha { get; init; } = 0.5f;

    private bool IsUsable => !_button.Exists || _button.IsInteractable;

    protected override void OnCreate() => _button = Object.Get<Button>();

    protected override void OnEnable()
    {
        (targetScale ?? Object).LocalScale = Vector2.One;
        alphaTarget?.Alpha = normalAlpha;
    }

    protected override void OnPointerClick(PointerEvent e) { }

    protected override void OnPointerEnter(PointerEvent e)
    {
        if (IsUsable) Play(hoverScale, 1);
    }

    protected override void OnPointerExit(PointerEvent e)
    {
        if (IsUsable) Play(1, normalAlpha);
    }

    private void Play(float scale, float alpha)
    {
        (targetScale ?? Object).ScaleTo(scale, duration).Ease(Ease.OutBack).OnRealTime();
        alphaTarget?.FadeTo(alpha, duration).OnRealTime();
    }
}
