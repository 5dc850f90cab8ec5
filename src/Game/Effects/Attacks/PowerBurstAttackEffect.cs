namespace Game;

/// <summary>Strikes with the power of its user several times over. The value says how often it counts; once it does in every attack.</summary>
public sealed class PowerBurstAttackEffect : AttackEffect
{
    private const int BaseDamage = 5;

    private int gained;

    public override string? DeckDescKey => "Deck_PowerBurstAttack";
    public override string description => Describe(BaseDamage + gained, value);

    protected override void Gain(int damage, int shield) => gained += damage;

    protected override int GetDamageAmount(WardUse use) => RollCritical(use.User, BaseDamage + (value - 1) * use.User.PowerPoint) + use.GainedDamage;
}
