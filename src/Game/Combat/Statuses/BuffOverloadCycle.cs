namespace Game;

/// <summary>Brings waiting wards sooner when the bearer lost HP in its own turn.</summary>
public sealed class BuffOverloadCycle : StatusBase
{
    public int TargetCount { get; set; }
    public int DecreaseAmount { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void StatusEffect() => throw new NotImplementedException();
}
