namespace Game;

/// <summary>Multiplies the shield that the bearer gains.</summary>
public sealed class BuffShieldAmplify : StatusBase, IAmplifyBuff
{
    public float MultiplierValue { get; set; } = 1;

    protected override object[] Numbers => [MultiplierValue];

    /// <param name="extraData">The factor; without it that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is float factor) MultiplierValue = factor;
    }

    public override int ModifyShield(int shield) => Rounding.RoundAway(MultiplierValue * shield);
}
