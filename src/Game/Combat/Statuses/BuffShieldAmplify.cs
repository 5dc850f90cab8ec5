namespace Game;

/// <summary>Multiplies the shield that the bearer gains.</summary>
public sealed class BuffShieldAmplify : AmplifyingStatus
{
    public override int ModifyShield(int shield) => Amplify(shield);
}
