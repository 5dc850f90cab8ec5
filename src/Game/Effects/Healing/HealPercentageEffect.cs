namespace Game;

/// <summary>Heals its user by a share of its max HP, in percent. A late watch takes something off.</summary>
public sealed class HealPercentageEffect : BaseDeckEffect
{
    public override string? DeckDescKey => "Deck_HealPercentage";

    public override Steps Execute(Player user, ScrollSO? scrollSO)
    {
        user.Heal(user, ShareOf(user, value));
        yield return Wait.Seconds(delay);
    }

    public override Steps Execute(Enemy enemy, ScrollSO? scrollSO, float fold)
    {
        enemy.Heal(enemy, ShareOf(enemy, Fold(value, fold)));
        yield return Wait.Seconds(delay);
    }

    private static int ShareOf(Entity user, int percent) =>
        Rounding.RoundEven(Math.Max(0, GameDataManager.instance.AbyssLevelManager.RestSiteHeal(percent)) * user.MaxHp * 0.01f);
}
