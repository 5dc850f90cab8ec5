namespace Game;

/// <summary>Strikes with the power of its user, several times over.</summary>
public sealed class PowerBurstAttackEffect : AttackEffect
{
    public int baseDamage { get; init; } = 5;

    public override string? DeckDescKey => "Deck_PowerBurstAttack";
    public override string description => Describe(baseDamage, value);

    public override void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => throw new NotImplementedException();
}
