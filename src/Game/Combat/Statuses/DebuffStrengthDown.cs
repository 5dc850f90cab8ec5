namespace Game;

/// <summary>Takes its value of power from the bearer at the end of the turn.</summary>
public sealed class DebuffStrengthDown : StatusBase
{
    public override bool TurnDown()
    {
        base.TurnDown();
        if (!Owner.IsDead) Owner.ChangePower(-BaseValue);
        return true;
    }
}
