namespace Game;

/// <summary>A pupil who can be played. The id is the place in the list of pupils.</summary>
public sealed class PlayerCharacterSO : IdentifiedObject
{
    private List<AssetHandle<Atlas>> clipHandles = [];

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

    /// <summary>The moving pictures of the pupil's first lesson, each an atlas of its own.</summary>
    public IReadOnlyList<string> TutorialClipReferences { get; init; } = [];
    public IReadOnlyList<Atlas> LoadedTutorialClips { get; private set; } = [];

    public List<SpawnableSO> GetStartDeckList() => [.. StartDecks.SelectMany(entry => Enumerable.Repeat(entry.Key, Math.Max(0, entry.Value)))];

    public List<Picture> GetEndingSprites(int act) => ActEndingSprites.GetValueOrDefault(act) ?? [];

    public void UnlockClearAchievement() => AchievementManager.Unlock(clearAchievement);

    /// <summary>Loads the clips one by one. What cannot be loaded is left out.</summary>
    public Steps LoadTutorialClips()
    {
        ReleaseTutorialClips();
        foreach (var reference in TutorialClipReferences)
        {
            var handle = Assets.Load<Atlas>(reference);
            clipHandles.Add(handle);
            yield return handle.Task;
        }
        LoadedTutorialClips = [.. clipHandles.Select(handle => handle.Result).OfType<Atlas>()];
        if (TutorialClipReferences.Count > 0 && LoadedTutorialClips.Count == 0) Log.Warning($"[{CodeName}] Failed to load tutorial video clips.");
    }

    public void ReleaseTutorialClips()
    {
        foreach (var handle in clipHandles) handle.Release();
        clipHandles = [];
        LoadedTutorialClips = [];
    }
}
