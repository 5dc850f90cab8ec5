namespace Game;

/// <summary>Adds to the shield of basic wards.</summary>
public sealed class BuffBasicShieldUp : StatusBase, IShieldModifier
{
    public int BonusShield { get; set; }

    public override void OnInitApply(int value, Entity owner, object? extraData) => throw new NotImplementedException();
    public int ModifyShield(int currentShield, ScrollSO? scrollSO) => throw new NotImplementedException();
}
