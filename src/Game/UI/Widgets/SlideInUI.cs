namespace Game;

/// <summary>Slides a panel in from one side when it appears.</summary>
public sealed class SlideInUI : Component
{
    public UIRect? animationTarget { get; init; }
    public CanvasGroup? canvasGroup { get; init; }
    public SlideDirection direction { get; init; }
    public float duration { get; init; } = 0.7f;
    public float slideDistance { get; init; } = 500;
    public float delay { get; init; }
    public Ease easeType { get; init; } = Ease.OutCubic;
    public bool playOnEnable { get; init; } = true;

    public void PlayAnimation() => throw new NotImplementedException();
}

public enum SlideDirection { LeftToRight, RightToLeft, TopToBottom, BottomToTop }
