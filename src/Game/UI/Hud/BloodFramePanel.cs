namespace Game;

/// <summary>Reddens the edge of the screen when the player is hurt and has few HP left.</summary>
public sealed class BloodFramePanel : Component
{
    public required Image bloodImg { get; init; }

    /// <summary>The share of the HP at which it begins.</summary>
    public float threshold { get; init; } = 0.1f;
    public float pulseDuration { get; init; } = 1;

    public void BloodPulse(SaveStats stats) => throw new NotImplementedException();
}
