namespace Game;

/// <summary>Heals its user when it draws blood.</summary>
public sealed class OnHitHealEffect : AttackEffect
{
    public int healAmount { get; init; } = 2;

    public override string? DeckDescKey => "Deck_OnHitHeal";

    public override string Description => Describe(value, healAmount);

    public override void OnHit(Player user, Entity target, int damage) => throw new NotImplementedException();
    public override void OnHit(Enemy enemy, Entity target, int damage, float fold) => throw new NotImplementedException();
}
