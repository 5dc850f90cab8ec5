namespace Game;

/// <summary>Unrolls a sheet: the roller runs from its right edge to the left one, and what it has passed can be seen.</summary>
/// <param name="window">As much of the sheet as shows, held at its right edge.</param>
public sealed class ScrollUnrollAnimator(UIRect window, UIRect rod) : Component
{
    private const float openDuration = 0.5f;

    private readonly float width = window.SizeBeyondAnchors.X, rodX = rod.AnchoredPosition.X;

    /// <summary>From 0, all on the roller, to 1.</summary>
    public float Progress
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            window.SizeBeyondAnchors = window.SizeBeyondAnchors with { X = width * field };
            rod.AnchoredPosition = rod.AnchoredPosition with { X = rodX + width * (1 - field) };
        }
    } = 1;

    /// <summary>Rolls the sheet up at once, and then opens it.</summary>
    public Tween Open()
    {
        Progress = 0;
        return TweenKinds.Number(this, openDuration, () => Progress, p => Progress = p, 1).Ease(Ease.Linear);
    }
}
