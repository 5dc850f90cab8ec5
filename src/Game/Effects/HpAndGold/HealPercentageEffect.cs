namespace Game;

/// <summary>Heals its user by a share of its max HP, in percent. A late watch takes something off.</summary>
public sealed class HealPercentageEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_HealPercentage";
    public override string description => Describe(OfWatch(value));

    protected override void Act(WardUse use)
    {
        use.User.Heal(use.User, Rounding.RoundEven(OfWatch(use.ShareOf(value)) * use.User.MaxHp * 0.01f));
        ShowGain(use);
    }

    private static int OfWatch(int percent) => Math.Max(0, GameDataManager.instance.Run.Watch.RestSiteHeal(percent));
}
