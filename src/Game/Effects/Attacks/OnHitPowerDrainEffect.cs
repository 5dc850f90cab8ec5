namespace Game;

/// <summary>Takes power from its target and gives it to its user.</summary>
public sealed class OnHitPowerDrainEffect : RewardingAttackEffect
{
    public int selfPowerGainValue { get; init; } = 1;
    public int targetPowerDrainValue { get; init; } = 1;

    public override string? DeckDescKey => "Deck_StrengthDrain";
    public override string description => Describe(value, selfPowerGainValue);
    protected override bool GladdensLords => true;

    protected override void Reward(WardUse use, Entity target, int hpDamage)
    {
        var power = use.ShareOf(selfPowerGainValue);
        if (power == 0 || use.User.IsStopped) return; // neither a weak copy takes any, nor the blow that decides the battle
        use.User.AddPower(power);
        target.StatusMgr.AddBuff(eDebuffType.Suppression, use.ShareOf(targetPowerDrainValue));
        ShowGain(use);
    }
}
