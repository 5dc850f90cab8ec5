namespace Game;

/// <summary>The shield of a ward that clears the field.</summary>
public sealed class ExtinctionBarriarEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_ShieldExtinctionBarriar";
}
