/*
 * Raises a shield gain in ModifyShield by IncreaseAmount, which OnInitApply takes from the applied
 * value.
 */
namespace Game;

/// <summary>Adds to every shield that the bearer gains.</summary>
public sealed class BuffProtectionAmplification : StatusBase
{
    public int IncreaseAmount { get; private set; }

    protected override object[] Numbers => [GetDisplayValue(), IncreaseAmount];

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        IncreaseAmount = value;
    }

    /// <summary>
    /// With an IncreaseAmount of 3, a gain of 5 becomes 8, while a gain of 0 stays 0.
    /// </summary>
    public override int ModifyShield(int shield) => shield > 0 ? shield + IncreaseAmount : shield;
}
