namespace Game;

/// <summary>Multiplies every change of the bearer's power, losses too.</summary>
public sealed class BuffStrengthAmplify : StatusBase, IAmplifyBuff
{
    public float MultiplierValue { get; set; } = 1;

    protected override object[] Numbers => [MultiplierValue];

    /// <param name="extraData">The factor; without it that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is float factor) MultiplierValue = factor;
    }

    public override int ModifyPowerGained(int power) => Rounding.RoundAway(MultiplierValue * power);
}
