namespace Game;

/// <summary>Multiplies every change of the bearer's power, losses too.</summary>
public sealed class BuffStrengthAmplify : AmplifyingStatus
{
    public override int ModifyPowerGained(int power) => Amplify(power);
}
