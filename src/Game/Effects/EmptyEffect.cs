namespace Game;

/// <summary>Does nothing for a moment.</summary>
public sealed class EmptyEffect : BaseDeckEffect
{
    public string? emptyDeckDescKey { get; init; }

    public override string? DeckDescKey => emptyDeckDescKey;
}
