namespace Game;

/// <summary>Shield stays into the next turn.</summary>
public sealed class ExtendShieldBuffEffect : BaseDeckEffect
{
    public override string? DeckDescKey => "Deck_Persistent_Shield";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
