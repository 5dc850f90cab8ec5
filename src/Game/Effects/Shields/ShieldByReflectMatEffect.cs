namespace Game;

/// <summary>Shield for every mat on the field.</summary>
public sealed class ShieldByReflectMatEffect : ShieldEffect
{
    public override string? DeckDescKey => "Deck_ShieldByReflectMat";

    public override int GetShieldAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override int GetShieldAmount(Enemy enemy, ScrollSO? scrollSO) => throw new NotImplementedException();
}
