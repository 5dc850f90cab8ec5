namespace Game;

/// <summary>A status that does something of a size of its own, besides its value. Every application adds to that size.</summary>
public abstract class GrowingStatus : StatusBase
{
    protected int Size { get; set; }

    protected override object[] Numbers => [GetDisplayValue(), Size];

    /// <param name="extraData">The size; without it that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int size) Size = size;
    }

    public override void OnApply(int value, object? extraData)
    {
        base.OnApply(value, extraData);
        if (extraData is int size) Size += size;
    }
}
