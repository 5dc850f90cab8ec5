namespace Game;

/// <summary>A ward in the tray.</summary>
public sealed class CollectedScroll
{
    /// <summary>The card whose uses are counted.</summary>
    public required DeckData DeckData { get; init; }
    public required ScrollSO scrollSO { get; init; }
    public required UIPlayerDeckItem orbObject { get; init; }
    public int EffectiveUpgradeLevel { get; init; }

    /// <summary>Its effects have run.</summary>
    public bool isUsed { get; set; }

    /// <summary>Its orb has arrived.</summary>
    public bool isMoved { get; set; }

    /// <summary>What the ward gained or lost on the field. Its card gets it for the use.</summary>
    public int extraDamage { get; init; }
    public int extraShield { get; init; }
    public int extraCount { get; init; }

    /// <summary>Where it was collected.</summary>
    public Vector2 collectedPos { get; init; }
}
