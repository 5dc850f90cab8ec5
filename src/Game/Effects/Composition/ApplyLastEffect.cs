namespace Game;

/// <summary>Moves its ward to the end of the tray.</summary>
public class ApplyLastEffect : BaseDeckEffect
{
    public override string? DeckDescKey => "Deck_ApplyLast";
}
