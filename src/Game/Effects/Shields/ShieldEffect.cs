namespace Game;

/// <summary>Gives its user shield; the base of all wards that do.</summary>
public class ShieldEffect : BaseDeckEffect
{
    public override string? DeckDescKey => "Deck_Shield";

    public override Steps Execute(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold) => throw new NotImplementedException();

    /// <summary>The shield of one use, before the user's own statuses change it.</summary>
    public virtual int GetShieldAmount(Player user, ScrollSO? scrollSO) => throw new NotImplementedException();
    public virtual int GetShieldAmount(Enemy enemy, ScrollSO? scrollSO) => throw new NotImplementedException();
}
