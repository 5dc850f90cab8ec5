namespace Game;

/// <summary>More with every gain of shield: by the number of turns that it lasts. The value is for the text alone.</summary>
public sealed class IncreaseShieldGainedEffect : BuffEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 2;

    public override string? DeckDescKey => "Deck_IncreaseShieldGained";
    public override string description => Describe(duration, value);

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.ProtectionAmplification, duration);
}
