namespace Game;

/// <summary>Takes power from its target and gives it to its user.</summary>
public sealed class OnHitPowerDrainEffect : RewardingAttackEffect
{
    public int selfPowerGainValue { get; init; } = 1;
    public int targetPowerDrainValue { get; init; } = 1;

    public override string? DeckDescKey => "Deck_StrengthDrain";
    public override string description => Describe(value, selfPowerGainValue);

    protected override void Reward(WardUse use, Entity target, int hpDamage)
    {
        use.User.AddPower(use.ShareOf(selfPowerGainValue));
        target.StatusMgr.AddBuff(eDebuffType.Suppression, use.ShareOf(targetPowerDrainValue));
        ShowGain(use);
    }
}
