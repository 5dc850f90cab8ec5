namespace Game;

/// <summary>Heals its user by the HP it takes.</summary>
public sealed class HealOnUnblockedDamageEffect : RewardingAttackEffect
{
    public override string? DeckDescKey => "Deck_HealOnUnblockedDamage";

    protected override void Reward(Entity user, Entity target, int hpDamage, float fold) => user.Heal(user, hpDamage);
}
