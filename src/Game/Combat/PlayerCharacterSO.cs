namespace Game;

/// <summary>A pupil who can be played. The id is the place in the list of pupils.</summary>
public sealed class PlayerCharacterSO : IdentifiedObject
{
    public Picture? FullBodySprite { get; init; }

    /// <summary>The moving figure in a battle.</summary>
    public Template? Graphics { get; init; }

    public Stats DefaultStats { get; init; } = new();
    public RelicSO? StartRelicSO { get; init; }

    /// <summary>The wards of the first satchel, and how many copies of each.</summary>
    public Dictionary<SpawnableSO, int> StartDecks { get; init; } = [];

    /// <summary>The pupil's own wards, then the neutral ones that suit the pupil.</summary>
    public List<ScrollSO> DedicatedScrollList { get; init; } = [];
    public List<ScrollSO> DedicatedLockedScrollList { get; init; } = [];

    public List<ScrollSO> Level1Reward { get; init; } = [];
    public List<RelicSO> Level2Reward { get; init; } = [];
    public List<ScrollSO> Level3Reward { get; init; } = [];
    public List<RelicSO> Level4Reward { get; init; } = [];
    public List<ScrollSO> Level5Reward { get; init; } = [];

    public WeaponSO? WeaponSO { get; init; }
    public eAchievement clearAchievement { get; init; }

    /// <summary>The pictures after the lord of each act.</summary>
    public Dictionary<int, List<Picture>> ActEndingSprites { get; init; } = [];

    public List<SpawnableSO> GetStartDeckList() => [.. StartDecks.SelectMany(entry => Enumerable.Repeat(entry.Key, Math.Max(0, entry.Value)))];

    public List<Picture> GetEndingSprites(int act) => ActEndingSprites.GetValueOrDefault(act) ?? [];

    public void UnlockClearAchievement() => AchievementManager.Unlock(clearAchievement);
}
