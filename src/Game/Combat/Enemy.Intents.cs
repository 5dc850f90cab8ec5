namespace Game;

// What an enemy plans, shows and plays.
public partial class Enemy
{
    /// <summary>Plans the coming turn and shows it.</summary>
    public void EnemyPatternSetup(Entity target) => throw new NotImplementedException();

    /// <summary>Adds a step to the plan; for abilities that plan for themselves.</summary>
    public void AbilityPatternSetup(Pattern ability) => throw new NotImplementedException();

    /// <summary>Brings the shown numbers up to date.</summary>
    public void ComputeState() => throw new NotImplementedException();

    /// <summary>The damage that an attack step would do now.</summary>
    public int EnemyComputeDamage(int damage) => throw new NotImplementedException();

    /// <summary>Drops the plan; its icons fade.</summary>
    public void PatternClear() => throw new NotImplementedException();

    /// <summary>Drops the plan with its icons at once.</summary>
    public void PatternDelete() => throw new NotImplementedException();
    public void HidePatternGroup(bool isHide) => throw new NotImplementedException();

    /// <summary>Plays the plan. Unless the battle is decided on the way, <see cref="Entity.isPatternEnd"/> holds afterwards.</summary>
    public Steps EnemyPatternPlay(Player player) => throw new NotImplementedException();
}
