namespace Game;

/// <summary>Turns the HP it takes into shield.</summary>
public sealed class OffensiveGuardEffect : RewardingAttackEffect
{
    public override string? DeckDescKey => "Deck_OffensiveGuard";

    protected override void Reward(Entity user, Entity target, int hpDamage, float fold) => user.AddShield(hpDamage);
}
