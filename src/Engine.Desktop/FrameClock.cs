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

    /// <summary>How far the moment lies between the last two updates. 1 where every picture of the display shows an update of its own.</summary>
    public float Share { get; private set; } = 1;

    /// <param name="elapsed">Seconds of real time since the last picture.</param>
    /// <param name="refreshRate">How many pictures the display shows in a second.</param>
    public int Advance(double elapsed, float refreshRate)
    {
        owed += elapsed / GameTime.FrameLength;

        // A display with about the game's own speed, or half of it, gets as many updates with every picture, unless both have drifted apart.
        // On any other that would judder: it shows the way between two updates.
        var exact = 1 / (GameTime.FrameLength * refreshRate);
        var usual = (int)MathF.Round(exact);
        var isEven = MathF.Abs(exact - usual) < 0.05f;
        var due = isEven && owed > 0.5 * usual && owed < 2 * usual ? usual : (int)owed;
        owed -= due;
        if (due > MostAtOnce) (due, owed) = (MostAtOnce, 0);
        Share = isEven ? 1 : (float)owed;
        return due;
    }
}
