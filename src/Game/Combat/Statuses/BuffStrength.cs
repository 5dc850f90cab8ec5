namespace Game;

/// <summary>Raises the bearer's power at once, for good.</summary>
public sealed class BuffStrength : StatusBase
{
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
}
