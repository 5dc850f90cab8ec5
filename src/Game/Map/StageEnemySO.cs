namespace Game;

/// <summary>Enemies that appear together, and the coins they leave.</summary>
public sealed class StageEnemySO : Definition
{
    /// <summary>Front to back.</summary>
    public IReadOnlyList<EnemySO> EnemyList { get; init; } = [];

    /// <summary>No more than two of them attack in one turn.</summary>
    public bool IsAttackLimit { get; init; }

    public int RewardMinGold { get; init; }
    public int RewardMaxGold { get; init; }

    /// <summary>Drawn anew at every question.</summary>
    public int RewardGold => Rng.Range(RewardMinGold, RewardMaxGold + 1);
}

/// <summary>An encounter as it was drawn: which group it came from, and who is there.</summary>
public readonly record struct StageEnemyData(eEnemyGroup enemyGroup, StageEnemySO stageEnemySO);

/// <summary>How hard an encounter is.</summary>
public enum eEnemyGroup { None, Weakly, Normal, Hard, Elite, Boss }
