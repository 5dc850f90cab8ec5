/*
 * Leaves the strike to its base and gives shield equal to hpDamage.
 */
namespace Game;

/// <summary>Turns the HP it takes into shield.</summary>
public sealed class OffensiveGuardEffect : RewardingAttackEffect
{
    public override string? DeckDescKey => "Deck_OffensiveGuard";

    protected override void Reward(WardUse use, Entity target, int hpDamage)
    {
        // No ShareOf here: Damage has already been through it in Initialise.
        use.User.AddShield(hpDamage);
        Log.Info($"[흡수의 문양] 효과: {hpDamage} 피해를 입히고, {hpDamage} 보호막을 얻었습니다.");
    }
}
