namespace Game;

/// <summary>A list of wards that something may leave behind. Nothing does yet.</summary>
public sealed class DropTable : Definition
{
    public IReadOnlyList<ScrollSO> DropList { get; init; } = [];
}
