namespace Engine;

/// <summary>How letters look. A game has a handful of these and names them.</summary>
public sealed record TextStyle
{
    /// <summary>In canvas units: the type size of running text, or the height of a carved capital.</summary>
    public float Size { get; init; } = 22;

    public bool IsBold { get; init; }

    /// <summary>
    /// Uses the drawn capitals and figures when they have every letter of the text; else the bold text font at 1.2 times
    /// the size, with the same edge.
    /// </summary>
    public bool IsCarved { get; init; }

    public Color Color { get; init; } = Color.White;

    /// <summary>A line around the letters, a tenth of their height wide and a little lower than they are. None when its cover is 0.</summary>
    public Color Edge { get; init; } = Color.Clear;

    /// <summary>The colour of linked words; none leaves them as they are.</summary>
    public Color? Link { get; init; }
}
