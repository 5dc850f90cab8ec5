namespace Game;

/// <summary>Lowers the bearer's outgoing damage, for good or for some turns.</summary>
public sealed class DebuffSuppression : StatusBase
{
    /// <param name="extraData">The number of turns; without one it is permanent.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override bool TurnDown() => throw new NotImplementedException();
}
