namespace Game;

/// <summary>Heals its user by the HP it takes.</summary>
public sealed class HealOnUnblockedDamageEffect : AttackEffect
{
    public override string? DeckDescKey => "Deck_HealOnUnblockedDamage";

    public override void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => throw new NotImplementedException();
}
