namespace Game;

/// <summary>Shield once for every lantern.</summary>
public sealed class WispCountBonusShieldEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_WispCountBonusShield";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
