namespace Game;

/// <summary>More shield with every ward in the tray.</summary>
public sealed class ShieldPerScrollCountEffect : ShieldEffect
{
    /// <summary>The shield before any ward counts.</summary>
    public int shieldValue { get; init; }

    public override string? DeckDescKey => "Deck_ShieldPerScrollCount";
    public override string description => Describe(shieldValue, value);

    public override int GetShieldAmount(WardUse use) => shieldValue + value * use.WardsInTray;

    /// <summary>The field adds nothing to it.</summary>
    protected override void Gain(int damage, int shield) { }
}
