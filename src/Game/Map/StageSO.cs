namespace Game;

/// <summary>The place where an act is played: its names, its encounters and its colours.</summary>
public sealed class StageSO : Definition, IHasTerms
{
    /// <summary>The terms of the names on the map, without their category <c>MapInfo</c>. The floor's begins with the number of the act.</summary>
    public string StageName => CodeName;
    public string FloorName { get; init; } = "";

    /// <summary>Weak encounters at the start of the act, and normal ones after them.</summary>
    public int WeaklyCount { get; init; }
    public int NormalCount { get; init; }

    public IReadOnlyList<StageEnemySO> WeaklyEnemyDataList { get; init; } = [];
    public IReadOnlyList<StageEnemySO> NormalEnemyDataList { get; init; } = [];
    public IReadOnlyList<StageEnemySO> HardEnemyDataList { get; init; } = [];
    public IReadOnlyList<StageEnemySO> EliteEnemyDataList { get; init; } = [];

    /// <summary>In the order of the boss index.</summary>
    public IReadOnlyList<StageEnemySO> BossEnemyDataList { get; init; } = [];

    /// <summary>The strange meetings of the act; the number is the weight of the group.</summary>
    public IReadOnlyList<MysteryEventSO> Weight0Events { get; init; } = [];
    public IReadOnlyList<MysteryEventSO> Weight1Events { get; init; } = [];
    public IReadOnlyList<MysteryEventSO> Weight2Events { get; init; } = [];

    /// <summary>The map's, the first battle's, those of other battles, the lord's.</summary>
    public IReadOnlyList<Picture> BackgroundSpriteList { get; init; } = [];

    public Color MapColor { get; init; } = Color.White;

    /// <summary>The fog over the field, and its flash.</summary>
    public Color[] FogColor { get; init; } = [];

    IEnumerable<string> IHasTerms.Terms => ["MapInfo/" + StageName, "MapInfo/" + FloorName];

    /// <summary>The encounter of the node that is being played. Drawn once a node, so that a battle begun again meets the same enemies.</summary>
    public StageEnemyData GetStageData(NodeType nodeType) => throw new NotImplementedException();
}
