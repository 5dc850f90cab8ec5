namespace Game;

/// <summary>Gives Counter at the bearer's turn start when it still holds shield.</summary>
public sealed class BuffCounterGainOnShield : StatusBase
{
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
