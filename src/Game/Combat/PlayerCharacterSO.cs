namespace Game;

/// <summary>A pupil who can be played. The id is the place in the list of pupils.</summary>
public sealed class PlayerCharacterSO : IdentifiedObject, IHasTerms, IChecked
{
    private readonly List<AssetHandle<Atlas>> clipHandles = [];
    private readonly List<Atlas> loadedTutorialClips = [];

    /// <summary>The name of the drawing that moves.</summary>
    public string Figure { get; init; } = "";

    /// <summary>How far the eyes are above the ground, in pixels of the figure. Portraits have them in the middle.</summary>
    public float EyeHeight { get; init; } = 166;

    public Stats DefaultStats { get; init; } = new();

    /// <summary>The wards of the first satchel, and how many copies of each.</summary>
    public Dictionary<SpawnableSO, int> StartDecks { get; init; } = [];

    // Wards and relics say themselves to whom they belong; the catalogue hands them out.

    public RelicSO? StartRelicSO { get; set; }

    /// <summary>The pupil's own wards, then the neutral ones that suit the pupil.</summary>
    public List<ScrollSO> DedicatedScrollList { get; set; } = [];
    public List<ScrollSO> DedicatedLockedScrollList { get; set; } = [];

    public List<ScrollSO> Level1Reward { get; set; } = [];
    public List<RelicSO> Level2Reward { get; set; } = [];
    public List<ScrollSO> Level3Reward { get; set; } = [];
    public List<RelicSO> Level4Reward { get; set; } = [];
    public List<ScrollSO> Level5Reward { get; set; } = [];

    public WeaponSO? WeaponSO { get; init; }
    public eAchievement clearAchievement { get; init; }

    /// <summary>The moving pictures of the pupil's first lesson, each an atlas of its own.</summary>
    public IReadOnlyList<string> TutorialClipReferences { get; init; } = [];
    public IReadOnlyList<Atlas> LoadedTutorialClips => loadedTutorialClips;

    IEnumerable<string> IHasTerms.Terms => new[] { "Name", "Desc", "Message", "Story", "MyClass" }.Select(kind => $"CharacterSO/PlayerCharacter_{kind}_{CodeName}")
        .Concat(TutorialClipReferences.Select((_, page) => $"Tutorial/Character_{CodeName}" + (TutorialClipReferences.Count > 1 ? $"_{page}" : "")));

    IEnumerable<string> IChecked.Faults => [.. IChecked.MissingLooks(Figure, "Clear", "Die"), .. IChecked.MissingFilms(TutorialClipReferences)];

    /// <summary>The wards or relics that a level of experience brings into the game; the first level is 1.</summary>
    public IReadOnlyList<IdentifiedObject> RewardOf(int level) => level switch
    {
        1 => Level1Reward,
        2 => Level2Reward,
        3 => Level3Reward,
        4 => Level4Reward,
        5 => Level5Reward,
        _ => [],
    };

    public List<SpawnableSO> GetStartDeckList() => [.. StartDecks.SelectMany(entry => Enumerable.Repeat(entry.Key, Math.Max(0, entry.Value)))];

    public Steps LoadTutorialClips()
    {
        ReleaseTutorialClips();
        var loading = Util.LoadAssetsWithHandles(TutorialClipReferences, clipHandles, loadedTutorialClips);
        while (loading.MoveNext()) yield return loading.Current;
        if (TutorialClipReferences.Count > 0 && loadedTutorialClips.Count == 0) Log.Warning($"[{CodeName}] Failed to load tutorial video clips.");
    }

    public void ReleaseTutorialClips()
    {
        Util.ReleaseHandles(clipHandles);
        loadedTutorialClips.Clear();
    }

    public void UnlockClearAchievement() => AchievementManager.Unlock(clearAchievement);
}
