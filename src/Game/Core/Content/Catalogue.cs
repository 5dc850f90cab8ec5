namespace Game;

/// <summary>Everything that <c>content/data</c> defines. A list is a folder of files, anything else a single file; both bear the member's name.</summary>
public sealed class Catalogue
{
    public IReadOnlyList<PlayerCharacterSO> Characters { get; init; } = [];
    public FloorSO Floors { get; init; } = new();
    public Experience Experience { get; init; } = new();
    public BuffDatabaseSO StatusIcons { get; init; } = new();

    public IReadOnlyList<ScrollSO> BasicScrolls { get; } = [];
    public IReadOnlyList<ScrollSO> NeutralScrolls { get; } = [];
    public IReadOnlyList<ScrollSO> LockedNeutralScrolls { get; } = [];
    public IReadOnlyList<ScrollSO> Curses { get; } = [];
    public IReadOnlyList<RelicSO> StartRelics { get; } = [];
    public IReadOnlyList<RelicSO> PoolRelics { get; } = [];
    public IReadOnlyList<RelicSO> LockedRelics { get; } = [];
    public IReadOnlyList<TemporaryRelicSO> EventRewardRelics { get; } = [];
    public IReadOnlyList<TemporaryRelicSO> EventChallengeRelics { get; } = [];
}

/// <summary>What earns experience, and how much a character needs.</summary>
public sealed class Experience
{
    public IReadOnlyList<int> LevelNeedExp { get; init; } = [];
    public IReadOnlyList<QuestSO> Quests { get; init; } = [];
}
