namespace Game;

/// <summary>A status that does something of a size of its own, besides its value. Each use of a ward has one of its own.</summary>
public abstract class SizedStatus : StatusBase
{
    protected int Size { get; set; }

    protected override object[] Numbers => [GetDisplayValue(), Size];

    public override bool Accepts(object? extraData) => extraData is int || Size > 0 && base.Accepts(extraData);

    /// <param name="extraData">The size; without it that of the template.</param>
    public override void OnInitApply(int value, Entity owner, object? extraData)
    {
        base.OnInitApply(value, owner, extraData);
        if (extraData is int size) Size = size;
    }
}
