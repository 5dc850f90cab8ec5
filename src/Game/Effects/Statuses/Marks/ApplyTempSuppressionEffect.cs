namespace Game;

/// <summary>The enemy in front strikes less hard for a while.</summary>
public sealed class ApplyTempSuppressionEffect : BuffEffect
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 1;

    public override string? DeckDescKey => "Deck_ApplyTempSuppression";

    protected override void Give(WardUse use) => use.Front?.StatusMgr.AddBuff(eDebuffType.Suppression, use.ShareOf(value), duration);
}
