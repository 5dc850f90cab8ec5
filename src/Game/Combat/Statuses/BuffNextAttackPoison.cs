namespace Game;

/// <summary>Shows the poison that the bearer's next attack ward will give.</summary>
public sealed class BuffNextAttackPoison : StatusBase
{
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override bool TurnDown() => throw new NotImplementedException();
    public override int GetDisplayValue() => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
