namespace Game;

/// <summary>Shield for whoever has let a turn pass without an attack.</summary>
public sealed class NoAttackShieldEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_Apply_Shield_NoAttack";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();
}
