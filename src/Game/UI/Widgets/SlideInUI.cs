namespace Game;

/// <summary>Lets a panel slide in from one side, and appear, when it is enabled. It hears the pointer once it stands still.</summary>
public sealed class SlideInUI : Component
{
    private Vector2 finalPosition;
    private float finalRotation;
    private CanvasGroup group = null!;

    public SlideDirection direction { get; init; }
    public float duration { get; init; } = 0.7f;
    public float slideDistance { get; init; } = 500;
    public float delay { get; init; }
    public Ease easeType { get; init; } = Ease.OutCubic;

    /// <summary>False lets it wait, unseen, until <see cref="PlayAnimation"/> is called.</summary>
    public bool playOnEnable { get; init; } = true;

    /// <summary>Degrees by which it hangs askew on its way.</summary>
    public float turn { get; init; }

    /// <summary>What slides; the object itself when left out.</summary>
    public UIRect? animationTarget { get; init; }
    public CanvasGroup? canvasGroup { get; init; }

    private UIRect Target => animationTarget ?? Object.Rect!;

    private Vector2 Outside => finalPosition + slideDistance * direction switch
    {
        SlideDirection.LeftToRight => -Vector2.UnitX,
        SlideDirection.RightToLeft => Vector2.UnitX,
        SlideDirection.TopToBottom => Vector2.UnitY,
        _ => -Vector2.UnitY,
    };

    public void PlayAnimation()
    {
        Session.Current.Tweens.KillAllOf(Target.Object);
        Target.AnchoredPosition = Outside;
        Target.Object.LocalRotation = finalRotation + turn;
        group.Alpha = 0;
        Move(finalPosition, finalRotation, alpha: 1, duration, easeType, delay);
    }

    /// <summary>Goes back where it came from, in half the time.</summary>
    public Tween Leave()
    {
        Session.Current.Tweens.KillAllOf(Target.Object);
        return Move(Outside, finalRotation + turn, alpha: 0, duration / 2, Ease.InCubic, after: 0);
    }

    protected override void OnCreate()
    {
        (finalPosition, finalRotation) = (Target.AnchoredPosition, Target.Object.LocalRotation);
        group = canvasGroup ?? Object.Get<CanvasGroup>() ?? Object.Add(new CanvasGroup());
        if (!playOnEnable) group.Alpha = 0;
    }

    protected override void OnEnable()
    {
        if (playOnEnable) PlayAnimation();
    }

    private Tween Move(Vector2 place, float angle, float alpha, float time, Ease ease, float after)
    {
        group.Entrance?.Kill();
        return group.Entrance = new Sequence(this).AppendPause(after)
            .Append(Target.MoveTo(place, time).Ease(ease)).Join(Target.Object.RotateTo(angle, time).Ease(ease)).Join(group.FadeTo(alpha, 0.8f * time)).OnRealTime();
    }
}

public enum SlideDirection { LeftToRight, RightToLeft, TopToBottom, BottomToTop }
