using Engine;
using Game;

namespace Playtest;

/// <summary>The treasure room with one of its games.</summary>
internal static class TreasureScene
{
    /// <param name="game">Its place among <see cref="TreasureRoomManager.Games"/>.</param>
    public static IEnumerable<SceneObject> Build(int game)
    {
        var (saves, run) = (GameDataManager.instance.Saves, GameDataManager.instance.Run);
        saves.Select(0);
        run.Begin(GameDataManager.instance.Catalogue.Characters[0]);
        saves.Map = new Map { nodes = [new() { nodeType = NodeType.Boss }], preEnemyIndex = game };
        run.Node = NodeType.Treasure;
        return TreasureRoomScene.Build();
    }
}
