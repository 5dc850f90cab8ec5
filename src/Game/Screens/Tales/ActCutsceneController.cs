/*
 * Plays a list of steps in batches, a batch being the steps up to the first that does not join the
 * next. Creation hides what the steps will bring; after that the caller either plays a batch or
 * skips it. Both move the same index forward, so a skip goes on where playing stopped.
 */
namespace Game;

/// <summary>A tale in pictures: pieces that come and go in steps. Runs on real time.</summary>
public sealed class ActCutsceneController : Component
{
    private const float animDuration = 0.5f;
    private const Ease liftEase = Ease.OutQuart;

    private int currentIndex;

    public required IReadOnlyList<CutsceneStep> steps { get; init; }
    public float slideDistance { get; init; } = 300;
    public float liftDistance { get; init; } = 50;

    /// <summary>Seconds until the tale begins by itself.</summary>
    public float startDelay { get; init; } = 1;

    public bool HasBegun => currentIndex > 0;
    public bool IsOver => currentIndex >= steps.Count;

    /// <summary>Plays all steps that belong together.</summary>
    public Steps ProcessNextBatch()
    {
        while (!IsOver)
        {
            // The index moves on before the effect and the wait. If playing is abandoned during a
            // wait, SkipBatch does not meet this step again.
            var step = steps[currentIndex++];
            ExecuteEffect(step.targetObj, step.effect);
            step.also?.Invoke();
            // The last step of a batch ends it at once, so its interval is not waited for.
            if (!step.joinNext) yield break;
            if (step.interval > 0) yield return Wait.RealSeconds(step.interval);
        }
    }

    /// <summary>Leaves out what is still to come of them, but for what goes.</summary>
    public void SkipBatch()
    {
        while (!IsOver)
        {
            var step = steps[currentIndex++];
            // What would have come stays hidden, and the step's extra action is not called.
            if (!step.Brings) step.targetObj.Active = false;
            if (!step.joinNext) return;
        }
    }

    protected override void OnCreate()
    {
        foreach (var step in steps)
            if (step.Brings) step.targetObj.Active = false;
    }

    private void ExecuteEffect(SceneObject target, SimpleEffect effect)
    {
        switch (effect)
        {
            case SimpleEffect.FadeInUp: Appear(target, new(0, -liftDistance), liftEase); break;
            case SimpleEffect.FadeIn: Appear(target, Vector2.Zero, Ease.Linear); break;
            case SimpleEffect.SlideLeft: Appear(target, new(-slideDistance, 0), Ease.OutBack); break;
            case SimpleEffect.SlideRight: Appear(target, new(slideDistance, 0), Ease.OutBack); break;
            // Stays active until the fade is done, since hiding it earlier would cut the fade
            // short.
            case SimpleEffect.FadeOut: GroupOf(target).FadeTo(0, animDuration).OnRealTime().OnComplete(() => target.Active = false); break;
            case SimpleEffect.Active: target.Active = true; break;
            case SimpleEffect.Inactive: target.Active = false; break;
        }
    }

    /// <summary>
    /// The offset is where the piece comes from: SlideRight starts 300 to the right of its place
    /// and travels left.
    /// </summary>
    private void Appear(SceneObject target, Vector2 from, Ease ease)
    {
        var (rect, group) = (target.Rect!, GroupOf(target));
        // The present position is taken as the place of rest, so a piece must not appear again
        // while it is still moving.
        var place = rect.AnchoredPosition;
        (rect.AnchoredPosition, group.Alpha, target.Active) = (place + from, 0, true);
        rect.MoveTo(place, animDuration).Ease(ease).OnRealTime();
        group.FadeTo(1, animDuration).OnRealTime();
    }

    /// <summary>
    /// Adds a group where none exists, so that a piece fades together with its children.
    /// </summary>
    private static CanvasGroup GroupOf(SceneObject target) => target.Get<CanvasGroup>() ?? target.Add(new CanvasGroup());
}
