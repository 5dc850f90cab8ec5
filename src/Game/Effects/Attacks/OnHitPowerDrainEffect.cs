namespace Game;

/// <summary>Takes power from its target and gives it to its user.</summary>
public sealed class OnHitPowerDrainEffect : RewardingAttackEffect
{
    public int selfPowerGainValue { get; init; } = 1;
    public int targetPowerDrainValue { get; init; } = 1;

    public override string? DeckDescKey => "Deck_StrengthDrain";
    public override string description => Describe(value, selfPowerGainValue);

    protected override void Reward(Entity user, Entity target, int hpDamage, float fold)
    {
        user.AddPower(Fold(selfPowerGainValue, fold));
        target.StatusMgr.AddBuff(eDebuffType.Suppression, Fold(targetPowerDrainValue, fold));
        user.PlayPositiveAnim(this);
    }
}
