namespace Game;

/// <summary>Splits the shot that takes its ward; the ward itself sees to that. Does nothing when it is read.</summary>
public sealed class SplitProjectileEffect : BaseDeckEffect
{
    public override string? DeckDescKey => "Deck_Split";
}
