namespace Game;

/// <summary>Heals its user by a share of its max HP, in percent. A late watch takes something off.</summary>
public sealed class HealPercentageEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_HealPercentage";

    protected override void Act(WardUse use)
    {
        var percent = Math.Max(0, GameDataManager.instance.Run.Watch.RestSiteHeal(use.ShareOf(value)));
        use.User.Heal(use.User, Rounding.RoundEven(percent * use.User.MaxHp * 0.01f));
        ShowGain(use);
    }
}
