namespace Engine;

/// <summary>How a surface looks beyond its picture. A value: changing one renderer's look never changes another's.</summary>
public readonly record struct Look
{
    public static readonly Look Plain = new();

    /// <summary>Covers the picture with this colour; its cover is the strength, 0 to 1.</summary>
    public Color Flash { get; init; }

    /// <summary>An edge around the picture; none when its cover is 0.</summary>
    public Color Outline { get; init; }

    /// <summary>How much of the picture has burnt away, 0 to 1.</summary>
    public float Dissolve { get; init; }

    /// <summary>How far the picture has gone into the fog, 0 to 1.</summary>
    public float Fog { get; init; }

    /// <summary>0 sharp to 1.</summary>
    public float Blur { get; init; }

    /// <summary>Shows only what is dark in the picture, printed in the renderer's colour.</summary>
    public bool IsPrint { get; init; }

    internal bool IsPlain => !IsPrint && Flash.A <= 0 && Outline.A <= 0 && Dissolve <= 0 && Fog <= 0 && Blur <= 0;

    /// <summary>Adds something outside the picture.</summary>
    internal bool ReachesOut => Outline.A > 0 || Blur > 0;
}
