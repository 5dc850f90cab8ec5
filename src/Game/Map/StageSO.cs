namespace Game;

/// <summary>The place where an act is played: its names, its encounters and its colours.</summary>
public sealed class StageSO : Definition, IHasTerms
{
    /// <summary>The terms of the names on the map, without their category <c>MapInfo</c>. The floor's begins with the number of the act.</summary>
    public string StageName => CodeName;
    public string FloorName { get; init; } = "";

    /// <summary>The act that is played here, from 0.</summary>
    public int Act => int.Parse(FloorName[..FloorName.IndexOf('_')]);

    /// <summary>Weak encounters at the start of the act, and normal ones after them.</summary>
    public int WeaklyCount { get; init; }
    public int NormalCount { get; init; }

    public IReadOnlyList<StageEnemySO> WeaklyEnemyDataList { get; init; } = [];
    public IReadOnlyList<StageEnemySO> NormalEnemyDataList { get; init; } = [];
    public IReadOnlyList<StageEnemySO> HardEnemyDataList { get; init; } = [];
    public IReadOnlyList<StageEnemySO> EliteEnemyDataList { get; init; } = [];

    /// <summary>In the order of the boss index.</summary>
    public IReadOnlyList<StageEnemySO> BossEnemyDataList { get; init; } = [];

    public IEnumerable<StageEnemySO> Encounters => [.. WeaklyEnemyDataList, .. NormalEnemyDataList, .. HardEnemyDataList, .. EliteEnemyDataList, .. BossEnemyDataList];

    /// <summary>The map's, the first battle's, those of other battles, the lord's; each in layers, the far ones first.</summary>
    public IReadOnlyList<Picture[]> BackgroundSpriteList { get; init; } = [];

    public Color MapColor { get; init; } = Color.White;
    public Country Country { get; init; } = new();

    /// <summary>The fog over the field, and its flash.</summary>
    public Color[] FogColor { get; init; } = [];

    IEnumerable<string> IHasTerms.Terms => ["MapInfo/" + StageName, "MapInfo/" + FloorName];

    /// <summary>The encounter of the node that is being played. Drawn once a node, so that a battle begun again meets the same enemies.</summary>
    public StageEnemyData GetStageData(NodeType nodeType)
    {
        var game = GameDataManager.instance;
        var (run, map) = (game.Saves.Run, game.Saves.Map!);
        var group = nodeType switch
        {
            NodeType.WeaklyEnemy => eEnemyGroup.Weakly,
            NodeType.NormalEnemy => eEnemyGroup.Normal,
            NodeType.EliteEnemy => eEnemyGroup.Elite,
            NodeType.Enemy or NodeType.Event => run.weaklyEnemyCount > 0 ? eEnemyGroup.Weakly : run.normalEnemyCount > 0 ? eEnemyGroup.Normal : eEnemyGroup.Hard,
            _ => eEnemyGroup.Boss,
        };
        var (encounters, met) = group switch
        {
            eEnemyGroup.Weakly => (WeaklyEnemyDataList, run.weaklyEnemyIndex),
            eEnemyGroup.Normal => (NormalEnemyDataList, run.normalEnemyIndex),
            eEnemyGroup.Hard => (HardEnemyDataList, run.hardEnemyIndex),
            eEnemyGroup.Elite => (EliteEnemyDataList, run.eliteEnemyIndex),
            _ => (BossEnemyDataList, []),
        };
        if (map.preEnemyIndex < 0 || map.preEnemyIndex >= encounters.Count)
        {
            if (nodeType == NodeType.Event && game.Run.IsEliteChallenge) return new(eEnemyGroup.Elite, Rng.Pick(EliteEnemyDataList));
            map.preEnemyIndex = group == eEnemyGroup.Boss ? game.Run.LordIndex
                : nodeType == NodeType.Event ? Rng.Range(0, encounters.Count)
                : DrawUnmet(encounters.Count, met);
        }
        return new(group, encounters[map.preEnemyIndex]);
    }

    /// <summary>No encounter comes again before all others of its group had their turn.</summary>
    private static int DrawUnmet(int count, List<int> met)
    {
        if (met.Count(index => index < count) >= count) met.Clear();
        var drawn = Rng.Pick([.. Enumerable.Range(0, count).Except(met)]);
        met.Add(drawn);
        return drawn;
    }
}
