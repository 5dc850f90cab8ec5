namespace Game;

/// <summary>The look of the reticle: it grows, turns and brightens with the power, and shows a red mark while a release would cancel.</summary>
public sealed class ReticleAnimation : Component
{
    public required Reticle reticle { get; init; }
    public required Sprite head { get; init; }
    public required Sprite cancel { get; init; }
    public required Sprite halfCircle { get; init; }
    public required CanvasGroup cancelGuideUI { get; init; }
    public required SceneObject cancelGuideObj { get; init; }
    public required SceneObject fireGuideObj { get; init; }
    public required SceneObject powerGuideObj { get; init; }
    public Sprite[] spriteRenderers { get; init; } = [];
}
