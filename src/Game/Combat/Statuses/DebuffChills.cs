namespace Game;

/// <summary>Leaves a share of the bearer's outgoing damage.</summary>
public sealed class DebuffChills : StatusBase
{
    public float ratio { get; set; } = 0.8f;

    protected override object[] Numbers => [GetDisplayValue(), Percent(1 - ratio)];

    /// <param name="extraData">Who gives it: a relic of the player's may make it stronger.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is not Player player || owner is not Enemy || player.RelicMgr.GetRelic<EnhanceDebuffEffect>() is not { } relic || relic.debuffToEnhance != DebuffType) return;
        ratio = relic.newRatio;
        relic.PlayRelicIconEffect();
    }

    public override int ModifyDamage(int damage, Entity? target) => Rounding.RoundAway(ratio * damage);
    public float GetRatio() => ratio;
    public void SetReducedRatio(float value) => ratio = value;
}
