namespace Game;

/// <summary>Every hit that its user lands gives shield.</summary>
public sealed class ShieldOnDamageDealtEffect : BuffEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 1;

    public override string? DeckDescKey => "Deck_ShieldOnDamageDealt";
    public override string description => Describe(duration, value);

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.BreathControl, duration, use.ShareOf(value));
}
