namespace Game;

/// <summary>Multiplies every change of the bearer's power.</summary>
public sealed class BuffStrengthAmplify : StatusBase, IAmplifyBuff
{
    public float MultiplierValue { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override int ModifyPowerGained(int power) => throw new NotImplementedException();
}
