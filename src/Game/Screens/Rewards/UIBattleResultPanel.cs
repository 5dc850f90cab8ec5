namespace Game;

/// <summary>The end of a run. It begins when its object is shown, counts the experience and saves the slot.</summary>
public sealed class UIBattleResultPanel : Component
{
    public eResultType brpType { get; set; }
}
