namespace Game;

/// <summary>Moves its ward to the front of the tray.</summary>
public class ApplyFirstEffect : BaseDeckEffect
{
    public override string? DeckDescKey => "Deck_ApplyFirst";
}
