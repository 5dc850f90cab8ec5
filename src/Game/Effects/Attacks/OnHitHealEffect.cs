/*
 * Heals a fixed amount each time Reward is called, however large hpDamage is.
 */
namespace Game;

/// <summary>Heals its user when it draws blood.</summary>
public sealed class OnHitHealEffect : RewardingAttackEffect
{
    public int healAmount { get; init; } = 2;

    public override string? DeckDescKey => "Deck_OnHitHeal";
    public override string description => Describe(value, healAmount);

    protected override void Reward(WardUse use, Entity target, int hpDamage)
    {
        // healAmount is a plain setting, so it needs its own ShareOf.
        use.User.Heal(use.User, use.ShareOf(healAmount));
        ShowGain(use);
    }
}
