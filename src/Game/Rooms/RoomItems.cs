namespace Game;

/// <summary>What lies on the field of the rooms where one shot decides, and how many copies of each.</summary>
public sealed class RoomItems
{
    public Dictionary<SpawnableSO, int> RestSite { get; init; } = [];
    public Dictionary<SpawnableSO, int> UpgradeRoom { get; init; } = [];
}
