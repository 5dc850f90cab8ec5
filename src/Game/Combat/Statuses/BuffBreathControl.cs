namespace Game;

/// <summary>Gives shield for every attack of its bearer.</summary>
public sealed class BuffBreathControl : StatusBase
{
    public int ShieldAmount { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void OnRemove() => throw new NotImplementedException();
}
