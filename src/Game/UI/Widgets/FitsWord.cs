namespace Game;

/// <summary>Makes a plate longer when its word needs that, in whichever language.</summary>
public sealed class FitsWord : Component
{
    private float least;

    /// <summary>What of the plate is not for the word.</summary>
    public required float Margin { get; init; }

    protected override void OnCreate() => least = Object.Rect!.Size.X;
    protected override void OnEnable() => Fit();
    protected override void OnLateUpdate() => Fit();

    private void Fit()
    {
        var word = Object.GetInChildren<Label>()!;
        Object.Rect!.Size = Object.Rect.Size with { X = Math.Max(least, word.TextSize.X + Margin) };
    }
}
