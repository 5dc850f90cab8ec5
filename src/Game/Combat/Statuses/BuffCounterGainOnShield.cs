namespace Game;

/// <summary>Gives its value as Counter at the bearer's turn start when it still holds shield.</summary>
public sealed class BuffCounterGainOnShield : StatusBase
{
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        owner.OnPreTurnStart += CheckConditionAndApplyEffect;
    }

    public override void OnRemove() => Owner.OnPreTurnStart -= CheckConditionAndApplyEffect;

    private void CheckConditionAndApplyEffect()
    {
        if (Owner.ShieldPoint > 0) Owner.AddCounterNextFrame(BaseValue);
    }
}
