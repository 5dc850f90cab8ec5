namespace Game;

/// <summary>Adds to every shield that the bearer gains.</summary>
public sealed class BuffProtectionAmplification : StatusBase
{
    public int IncreaseAmount { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public override void OnApply(int value, object? extraData) => throw new NotImplementedException();
    public override int ModifyShield(int shield) => throw new NotImplementedException();
}
