namespace Playtest;

/// <summary>A stage that says how large its window is.</summary>
internal sealed class ResolutionTest : PracticeStage
{
    public required Label Measure { get; init; }

    protected override void OnUpdate() => Measure.Text = $"{Screen.Size.X} x {Screen.Size.Y}";
}
