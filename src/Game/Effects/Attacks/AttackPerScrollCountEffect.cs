namespace Game;

/// <summary>Stronger with every ward in the tray.</summary>
public sealed class AttackPerScrollCountEffect : AttackEffect
{
    /// <summary>The damage before any ward counts.</summary>
    public int attackValue { get; set; }

    public override string? DeckDescKey => "Deck_AttackPerscrollCount";
    public override string description => Describe(attackValue, value);

    protected override void Gain(int damage, int shield) => attackValue += damage;

    protected override int GetDamageAmount(WardUse use) => RollCritical(use.User, attackValue + value * use.WardsInTray) + use.GainedDamage;
}
