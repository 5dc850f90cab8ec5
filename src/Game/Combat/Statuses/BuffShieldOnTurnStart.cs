namespace Game;

/// <summary>Gives shield at each tick.</summary>
public sealed class BuffShieldOnTurnStart : StatusBase
{
    public int ShieldAmount { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override void StatusEffect() => throw new NotImplementedException();
}
