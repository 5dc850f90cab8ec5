namespace Game;

/// <summary>Raises the bearer's power at once, for good.</summary>
public sealed class BuffStrength : StatusBase
{
    /// <summary>Power stands beside the HP.</summary>
    public override (string Title, string Text)? Terms => null;

    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        (Owner, BaseValue) = (owner, value);
        owner.AddPower(value);
    }

    public override void OnApply(int value, object? extraData)
    {
        BaseValue += value;
        Owner.AddPower(value);
    }
}
