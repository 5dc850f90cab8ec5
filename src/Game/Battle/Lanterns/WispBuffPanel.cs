/*
 * Shows a lantern's bonuses as a row of pooled icons. Wisp.AddBonus clears the row and adds one
 * icon for each bonus again, instead of changing an icon in place.
 */
namespace Game;

/// <summary>The icons of what a lantern was given.</summary>
public sealed class WispBuffPanel : Component
{
    private readonly List<SceneObject> activeBuffIcons = [];

    public required SceneObject buffParent { get; init; }
    public required Template buffItem { get; init; }

    public void ClearBuffIcons()
    {
        foreach (var icon in activeBuffIcons) Pools.Return(icon);
        // Forgotten once returned, or the next clearing would return them a second time.
        activeBuffIcons.Clear();
    }

    public void AddBuffIcon(eBuffType type, int value, Func<DescInfo> describe)
    {
        var icon = Pools.Take(buffItem, buffParent);
        activeBuffIcons.Add(icon);
        var item = icon.Get<UIEntityBuffItem>()!;
        item.SetDescInfo(describe);
        item.ShowBuffItem(value, BuffDatabaseSO.GetIcon(type), showZero: value > 0);
    }
}
