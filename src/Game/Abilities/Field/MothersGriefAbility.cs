namespace Game;

/// <summary>When it dies, ghosts stay on the field.</summary>
public sealed class MothersGriefAbility : EnemyAbilityBase
{
    public int CreateGhostCount { get; init; } = 3;

    protected override void SetAbility()
    {
        _selfEnemy.ShowAbility(0, () => Describe(eAbilityType.Ghost, "PsySphere", CreateGhostCount));
        _selfEnemy.OnDeadHandler += () => _battleSystem.CreateObstacles(CreateGhostCount);
    }
}
