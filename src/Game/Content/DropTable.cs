namespace Game;

/// <summary>A list of wards that something may leave behind.</summary>
public sealed class DropTable : Definition
{
    public IReadOnlyList<ScrollSO> DropList { get; init; } = [];
}
