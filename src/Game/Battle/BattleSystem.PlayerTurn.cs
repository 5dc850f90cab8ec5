namespace Game;

// The player's turn: shots, and the use of what they collect.
public sealed partial class BattleSystem
{
    public Steps PlayerTurn() => throw new NotImplementedException();
    public Steps ExecuteSingleShotPhase() => throw new NotImplementedException();

    /// <summary>The player ends its turn without a further shot.</summary>
    public void OnClickTurnoverButton() => throw new NotImplementedException();
}
