namespace Game;

// The set-up of the battle, and how the turns follow each other.
public sealed partial class BattleSystem
{
    /// <summary>The boss has been introduced; the battle may begin.</summary>
    public void StartBattle() => throw new NotImplementedException();
    public void StartNewTurn() => throw new NotImplementedException();
    public void BeforePlayerTurn() => throw new NotImplementedException();
    public void BeforeEnemyTurn() => throw new NotImplementedException();

    /// <summary>The banner of a turn is over.</summary>
    public void StartTurn() => throw new NotImplementedException();

    /// <summary>Opens a turn cycle.</summary>
    public Steps SetNewTurn() => throw new NotImplementedException();
    public void CheckScrollDeBuff() => throw new NotImplementedException();
}
