namespace Playtest;

/// <summary>The treasure room with one of its earlier games.</summary>
internal static class EarlierTreasureScene
{
    public static IEnumerable<SceneObject> Build(EarlierTreasureGame game)
    {
        SceneObject[] objects = [.. TreasureScene.Build(0)];
        game.Room = objects.Select(static root => root.GetInChildren<TreasureRoomManager>()).OfType<TreasureRoomManager>().First();
        game.Room.Enabled = false; // it would begin a game of today
        game.Room.Stone.Object.Add(game.Object);
        return objects;
    }
}
