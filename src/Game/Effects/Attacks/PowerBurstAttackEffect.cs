namespace Game;

/// <summary>Strikes with the power of its user, once or twice over.</summary>
public sealed class PowerBurstAttackEffect : AttackEffect
{
    private const int BaseDamage = 5;

    public override string? DeckDescKey => "Deck_PowerBurstAttack";
    public override string description => Describe(BaseDamage, value);

    public override void OnHit(Player user, Entity target, int damage) => base.OnHit(user, target, Burst(damage, user.PowerPoint));

    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) =>
        base.OnHit(enemy, target, Fold(Burst(Rounding.RoundEven(damage / fold), enemy.PowerPoint), fold), fold);

    /// <summary>The ward's damage only says which burst it is: 2, or 3 for the upgraded one. A critical hit has doubled it.</summary>
    private static int Burst(int damage, int power) => damage switch
    {
        2 => BaseDamage + power,
        3 => BaseDamage + 2 * power,
        4 => 2 * (BaseDamage + power),
        6 => 2 * (BaseDamage + 2 * power),
        _ => 0,
    };
}
