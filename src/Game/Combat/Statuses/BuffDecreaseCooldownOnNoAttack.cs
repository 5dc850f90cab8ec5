namespace Game;

/// <summary>Brings waiting wards sooner after a turn without an attack.</summary>
public sealed class BuffDecreaseCooldownOnNoAttack : StatusBase
{
    public int TargetCount { get; set; }
    public int reduceAmount { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void StatusEffect() => throw new NotImplementedException();
}
