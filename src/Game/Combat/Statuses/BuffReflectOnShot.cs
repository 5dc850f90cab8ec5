namespace Game;

/// <summary>Lets every shot bounce more often, for some turns.</summary>
public sealed class BuffReflectOnShot : StatusBase
{
    public int BounceValue => BaseValue;

    /// <param name="extraData">The number of turns.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override bool TurnDown() => throw new NotImplementedException();
    public override int GetDisplayValue() => throw new NotImplementedException();
}
