namespace Game;

/// <summary>Gives as much shield as there is.</summary>
public sealed class DoubleCurrentShieldEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_DoubleCurrentShield";

    protected override void Act(WardUse use)
    {
        if (use.User.ShieldPoint > 0) ShowGain(use);
        use.User.AddShield(use.ShareOf(use.User.ShieldPoint));
    }
}
