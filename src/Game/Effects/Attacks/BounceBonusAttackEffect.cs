namespace Game;

/// <summary>Stronger with every bounce of this turn.</summary>
public sealed class BounceBonusAttackEffect : AttackEffect
{
    public int bounceBonusDamage { get; init; }

    public override string? DeckDescKey => "Deck_BounceBonusAttack";
    public override string description => Describe(value, bounceBonusDamage);

    public override int GetDamageAmount(Player user, ScrollSO? scrollSO) => base.GetDamageAmount(user, scrollSO) + bounceBonusDamage * user.TurnBounceCount;
}
