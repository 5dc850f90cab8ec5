namespace Game;

/// <summary>Heals its user by the HP it takes.</summary>
public sealed class HealOnUnblockedDamageEffect : RewardingAttackEffect
{
    public override string? DeckDescKey => "Deck_HealOnUnblockedDamage";

    protected override void Reward(WardUse use, Entity target, int hpDamage) => use.User.Heal(use.User, hpDamage);
}
