namespace Game;

/// <summary>Takes power from the bearer at the end of the turn.</summary>
public sealed class DebuffStrengthDown : StatusBase
{
    public override bool TurnDown() => throw new NotImplementedException();
}
