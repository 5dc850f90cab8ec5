namespace Game;

/// <summary>Strikes back at whoever hits the bearer.</summary>
public sealed class BuffCounter : StatusBase
{
    public float delay { get; init; } = 0.6f;

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override bool TurnDown() => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
    public override void PlayEffect() => throw new NotImplementedException();
    /// <summary>The next turn-down is skipped.</summary>
    public void SetActiveMaintain() => throw new NotImplementedException();
}
