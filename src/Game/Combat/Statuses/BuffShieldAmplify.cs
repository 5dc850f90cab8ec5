namespace Game;

/// <summary>Multiplies the shield that the bearer gains.</summary>
public sealed class BuffShieldAmplify : StatusBase, IAmplifyBuff
{
    public float MultiplierValue { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override int ModifyShield(int shield) => throw new NotImplementedException();
}
