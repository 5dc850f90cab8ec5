namespace Game;

/// <summary>The acts of a run, and the stages that each may be played on.</summary>
public sealed class FloorSO
{
    /// <summary>The index of the last act.</summary>
    public int TopFloor { get; init; } = 2;

    public IReadOnlyList<StageSO> FloorB1DataList { get; init; } = [];
    public IReadOnlyList<StageSO> Floor1DataList { get; init; } = [];
    public IReadOnlyList<StageSO> Floor2DataList { get; init; } = [];

    /// <summary>Draws the stage of the run's act, and remembers the draw in the run.</summary>
    public StageSO GetFloorData()
    {
        var stages = GetFloorStageList();
        var run = GameDataManager.instance.Saves.Run;
        run.currentStageIndex = Rng.Range(0, stages.Count);
        return stages[run.currentStageIndex];
    }

    public IReadOnlyList<StageSO> GetFloorStageList() => StagesOf(GameDataManager.instance.Saves.Run.currentFloor);

    public IReadOnlyList<StageSO> StagesOf(int floor) => floor switch
    {
        2 => Floor2DataList,
        1 => Floor1DataList,
        _ => FloorB1DataList,
    };
}
