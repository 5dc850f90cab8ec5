namespace Game;

/// <summary>Gives its user shield; the base of all wards that do.</summary>
public class ShieldEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_Shield";

    /// <summary>The shield of one use, before the user's own statuses change it.</summary>
    public virtual int GetShieldAmount(WardUse use) => value + use.GainedShield;

    protected override void Gain(int damage, int shield) => value += shield;

    protected override void Act(WardUse use)
    {
        var shield = use.ShareOf(GetShieldAmount(use));
        if (use.User.ComputeShield(shield) == 0) ShowNothing(use);
        else ShowGain(use);
        use.User.AddShield(shield);
    }
}
