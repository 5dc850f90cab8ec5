namespace Game;

// What follows when the battle is decided.
public sealed partial class BattleSystem
{
    protected override Steps EndSceneFlow() => throw new NotImplementedException();
}
