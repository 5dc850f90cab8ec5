namespace Playtest;

/// <summary>The treasure room with one of its games.</summary>
internal static class TreasureScene
{
    /// <param name="game">Its place among <see cref="TreasureRoomManager.Games"/>.</param>
    public static IEnumerable<SceneObject> Build(int game)
    {
        new MapSetup { Steps = 1, IsCleared = false }.Begin();
        GameDataManager.instance.Saves.Map!.preEnemyIndex = game;
        GameDataManager.instance.Run.Node = NodeType.Treasure;
        return TreasureRoomScene.Build();
    }
}
