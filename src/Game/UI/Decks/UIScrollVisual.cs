namespace Game;

/// <summary>How wards of each rarity look.</summary>
public sealed class UIScrollVisual : Component
{
    public ScrollVisualSO[] scrollVisualSOList { get; init; } = [];

    public ScrollVisualSO? GetVisualSO(eObjectRarity rarity) => Array.Find(scrollVisualSOList, v => v.Rarity == rarity);
}
