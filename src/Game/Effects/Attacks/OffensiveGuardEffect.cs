namespace Game;

/// <summary>Turns the HP it takes into shield.</summary>
public sealed class OffensiveGuardEffect : RewardingAttackEffect
{
    public override string? DeckDescKey => "Deck_OffensiveGuard";

    protected override void Reward(WardUse use, Entity target, int hpDamage) => use.User.AddShield(hpDamage);
}
