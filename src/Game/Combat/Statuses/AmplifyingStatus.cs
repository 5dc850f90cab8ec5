namespace Game;

/// <summary>A status that multiplies what its bearer gains.</summary>
public abstract class AmplifyingStatus : StatusBase, IAmplifyBuff
{
    public float MultiplierValue { get; set; } = 1;

    protected override object[] Numbers => [MultiplierValue];

    public override bool Accepts(object? extraData) => extraData is float || MultiplierValue != 1 && base.Accepts(extraData);

    /// <param name="extraData">The factor; without it that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is float factor) MultiplierValue = factor;
    }

    protected int Amplify(int gain) => Rounding.RoundAway(MultiplierValue * gain);
}
