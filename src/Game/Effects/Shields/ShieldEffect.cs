namespace Game;

/// <summary>Gives its user shield; the base of all wards that do.</summary>
public class ShieldEffect : BaseDeckEffect
{
    public override string? DeckDescKey => "Deck_Shield";

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        user.AddShield(GetShieldAmount(user, scrollSO));
        yield return Wait.Seconds(delay);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        enemy.AddShield(Fold(GetShieldAmount(enemy, scrollSO), fold));
        yield return Wait.Seconds(delay);
    }

    /// <summary>The shield of one use, before the user's own statuses change it.</summary>
    public virtual int GetShieldAmount(Player user, ScrollSO? scrollSO) => value + AmplificationOf(scrollSO);
    public virtual int GetShieldAmount(Enemy enemy, ScrollSO? scrollSO) => value + AmplificationOf(scrollSO);

    /// <summary>What the ward has gained on the field.</summary>
    protected static int AmplificationOf(ScrollSO? scrollSO) => RunningCard(scrollSO)?.AmplifyShield ?? 0;
}
