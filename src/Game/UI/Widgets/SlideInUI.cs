namespace Game;

/// <summary>Lets a panel slide in from one side, and appear, when it is enabled. It hears the pointer once it stands still.</summary>
public sealed class SlideInUI : Component
{
    private Vector2 finalPosition;
    private CanvasGroup group = null!;

    public SlideDirection direction { get; init; }
    public float duration { get; init; } = 0.7f;
    public float slideDistance { get; init; } = 500;
    public float delay { get; init; }
    public Ease easeType { get; init; } = Ease.OutCubic;
    public bool playOnEnable { get; init; } = true;

    /// <summary>What slides; the object itself when left out.</summary>
    public UIRect? animationTarget { get; init; }
    public CanvasGroup? canvasGroup { get; init; }

    private UIRect Target => animationTarget ?? Object.Rect!;

    public void PlayAnimation()
    {
        Session.Current.Tweens.KillAllOf(Target.Object);
        Target.AnchoredPosition = finalPosition + slideDistance * direction switch
        {
            SlideDirection.LeftToRight => -Vector2.UnitX,
            SlideDirection.RightToLeft => Vector2.UnitX,
            SlideDirection.TopToBottom => Vector2.UnitY,
            _ => -Vector2.UnitY,
        };
        group.Alpha = 0;
        group.Entrance?.Kill();
        group.Entrance = new Sequence(this).AppendPause(delay).Append(Target.MoveTo(finalPosition, duration).Ease(easeType)).Join(group.FadeTo(1, 0.8f * duration));
    }

    protected override void OnCreate()
    {
        finalPosition = Target.AnchoredPosition;
        group = canvasGroup ?? Object.Get<CanvasGroup>() ?? Object.Add(new CanvasGroup());
    }

    protected override void OnEnable()
    {
        if (playOnEnable) PlayAnimation();
    }
}

public enum SlideDirection { LeftToRight, RightToLeft, TopToBottom, BottomToTop }
