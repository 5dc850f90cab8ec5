namespace Game;

/// <summary>The rewards of a won battle. It begins when its object is shown, and leads back to the map.</summary>
public sealed class UIBattleRewardPanel : Component
{
    /// <summary>The coins that this battle paid.</summary>
    public int brpGoldVal { get; set; }
}
