namespace Engine.Desktop;

/// <summary>
/// Says how many updates are due before a picture is drawn, so that the game makes exactly sixty in a second of real time
/// whatever the display does.
/// </summary>
public sealed class FrameClock
{
    /// <summary>After a stall the game catches up with so many updates, and forgets the rest.</summary>
    private const int MostAtOnce = 4;

    /// <summary>How many updates the real time is ahead of the game.</summary>
    private double owed = 1;

    /// <summary>How far the moment lies between the last two updates. 1 unless the display is faster than the game.</summary>
    public float Share { get; private set; } = 1;

    /// <param name="elapsed">Seconds of real time since the last picture.</param>
    /// <param name="refreshRate">How many pictures the display shows in a second.</param>
    public int Advance(double elapsed, float refreshRate)
    {
        owed += elapsed / GameTime.FrameLength;
        var isFast = refreshRate > 1.1f / GameTime.FrameLength;

        // A display with about the game's own speed gets one update a picture; only when both have drifted apart it is none or two.
        var due = isFast || owed >= 2 ? (int)owed : owed > 0.5 ? 1 : 0;
        owed -= due;
        if (due > MostAtOnce) (due, owed) = (MostAtOnce, 0);
        Share = isFast ? (float)owed : 1;
        return due;
    }
}
