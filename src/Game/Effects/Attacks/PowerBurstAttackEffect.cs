namespace Game;

/// <summary>Strikes with the power of its user, once or twice over.</summary>
public sealed class PowerBurstAttackEffect : AttackEffect
{
    private const int BaseDamage = 5;

    public override string? DeckDescKey => "Deck_PowerBurstAttack";
    public override string description => Describe(BaseDamage, value);

    /// <summary>The ward's own damage only says which burst it is: 2, or 3 for the upgraded one. A critical hit has doubled it.</summary>
    protected override int GetDamageAmount(WardUse use)
    {
        var power = use.User.PowerPoint;
        return base.GetDamageAmount(use) switch
        {
            2 => BaseDamage + power,
            3 => BaseDamage + 2 * power,
            4 => 2 * (BaseDamage + power),
            6 => 2 * (BaseDamage + 2 * power),
            _ => 0,
        };
    }
}
