namespace Game;

/// <summary>Retribution: whoever hits the bearer takes the shield it has left as damage.</summary>
public sealed class BuffRetaliationShield : StatusBase
{
    public float delay { get; init; } = 0.2f;

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
