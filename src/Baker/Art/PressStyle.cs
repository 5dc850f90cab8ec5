namespace Baker;

/// <summary>How strongly a drawing is pressed. Frequencies and the way edges wander are measured in units of the drawing.</summary>
/// <param name="Carve">How far edges wander.</param>
/// <param name="Frequency">How often they do.</param>
/// <param name="Grain">How much of wood and paper shows, 0 to 1.</param>
internal sealed record PressStyle(float Carve, float Frequency, float Grain)
{
    public static readonly IReadOnlyDictionary<string, PressStyle> All = new Dictionary<string, PressStyle>
    {
        ["figure"] = new(6, 0.035f, 1),
        ["landscape"] = new(5, 0.02f, 0.6f),
        ["interface"] = new(2.2f, 0.05f, 0.8f),
        ["none"] = new(0, 0, 0),
    };

    /// <summary>How many pixels an edge can wander at most.</summary>
    public int Reach(float pixels) => (int)MathF.Ceiling(Carve * pixels / 2) + 1;
}
