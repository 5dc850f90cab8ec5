/*
 * Scatters hearts when the ability handler fires and counts how many burst, which decides on the
 * achievement when the enemy dies.
 */
namespace Game;

/// <summary>Leaves swollen hearts on the field.</summary>
public sealed class RebornWanderingDemonAbility : EnemyAbilityBase
{
    /// <summary>So few may burst for the feat.</summary>
    private const int MostBurst = 5;

    private int burst;

    public required ObstructionSO Heart { get; init; }

    public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.DiseasedHeart, "DiseasedHeart");

    protected override void SetAbility()
    {
        _selfEnemy.OnAbilityHandler += LeaveHearts;
        _selfEnemy.OnDeadHandler += () =>
        {
            // Exactly 5 still earns it, 6 does not.
            if (burst <= MostBurst) AchievementManager.Unlock(eAchievement.EnemyAbilities_JesengYoma_7);
        };
    }

    private void LeaveHearts()
    {
        ShowSkill(1, 0.6f);
        // The plan's Ability step carries the number of hearts, so the list must hold one.
        var count = _selfEnemy.SetPatternList.Find(static step => step.patternName == EnemyPattern.Ability)!.value;
        Scatter(Heart, count, new("heart"), heart => ((DiseasedHeartObstruction)heart).OnBurst += () => burst++);
    }
}
