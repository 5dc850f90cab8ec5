namespace Game;

/// <summary>Adds to the shield of basic wards.</summary>
public sealed class BuffBasicShieldUp : StatusBase
{
    public int BonusShield { get; set; }

    protected override object[] Numbers => [GetDisplayValue(), BonusShield];

    /// <param name="extraData">The bonus; without one that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int bonus) BonusShield = bonus;
    }
}
