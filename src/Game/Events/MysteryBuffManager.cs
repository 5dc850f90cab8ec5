namespace Game;

/// <summary>Brings into a battle what a strange meeting has left behind. No meeting leaves anything yet.</summary>
public sealed class MysteryBuffManager : Component
{
    public void Initialize(Player player, BattleSystem battleSystem) { }
}
