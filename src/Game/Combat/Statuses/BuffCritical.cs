namespace Game;

/// <summary>Raises the bearer's critical chance by its value in percent, for the battle.</summary>
public sealed class BuffCritical : StatusBase
{
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        (Owner, BaseValue) = (owner, value);
        owner.AddCriticalChance(value);
    }

    public override void OnApply(int value, object? extraData)
    {
        BaseValue += value;
        Owner.AddCriticalChance(value);
    }
}
