namespace Game;

/// <summary>Grows and brightens under the pointer.</summary>
public sealed class HoverEffectButton : IPointerHandler
{
    public SceneObject? targetScale { get; init; }
    public CanvasGroup? alphaTarget { get; init; }
    public float hoverScale { get; init; } = 1.1f;
    public float duration { get; init; } = 0.3f;
    public float normalAlpha { get; init; } = 0.5f;
    public float hoverAlpha { get; init; } = 1;

    public override void OnPointerClick(PointerEvent e) { }
    public override void OnPointerEnter(PointerEvent e) => throw new NotImplementedException();
    public override void OnPointerExit(PointerEvent e) => throw new NotImplementedException();

    /// <summary>Rests bright while the button can be used.</summary>
    public void PlayEffectByInteractable(bool isInteractable) => throw new NotImplementedException();
}
