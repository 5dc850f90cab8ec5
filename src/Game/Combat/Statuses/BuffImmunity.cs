namespace Game;

/// <summary>Refuses a debuff for each charge.</summary>
public sealed class BuffImmunity : StatusBase
{
    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override bool TurnDown() => throw new NotImplementedException();
}
