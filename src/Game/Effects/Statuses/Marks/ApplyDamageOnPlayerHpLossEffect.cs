namespace Game;

/// <summary>The enemy in front is hurt whenever the player loses HP.</summary>
public sealed class ApplyDamageOnPlayerHpLossEffect : BuffEffect, IChecked
{
    /// <summary>In turns.</summary>
    public int duration { get; init; } = 2;
    public eDebuffType debuffType { get; init; }

    public override string? DeckDescKey => "Deck_ApplyDamageOnPlayerHpLoss";
    public override string description => Describe(duration, value);

    IEnumerable<string> IChecked.FaultsAmong(Catalogue catalogue) => IChecked.WrongStatus(catalogue, eEntityControlType.AI, debuffType, value);

    protected override void Give(WardUse use) => use.Front?.StatusMgr.AddBuff(debuffType, duration, use.ShareOf(value));
}
