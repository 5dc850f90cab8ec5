namespace Game;

// The turns of the summons and the enemies.
public sealed partial class BattleSystem
{
    /// <summary>Lets every living enemy plan its coming turn.</summary>
    public void SetEnemyPattern() => throw new NotImplementedException();
    public Steps HandleSummonedEntitiesTurn() => throw new NotImplementedException();
    public Steps EnemyTurn() => throw new NotImplementedException();
}
