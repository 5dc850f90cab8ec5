namespace Game;

/// <summary>Heals its user when it draws blood.</summary>
public sealed class OnHitHealEffect : RewardingAttackEffect
{
    public int healAmount { get; init; } = 2;

    public override string? DeckDescKey => "Deck_OnHitHeal";
    public override string description => Describe(value, healAmount);

    protected override void Reward(Entity user, Entity target, int hpDamage, float fold) => user.Heal(user, Fold(healAmount, fold));
}
