using Engine;
using Game;

namespace Playtest;

/// <summary>The first lesson, as on the first start. It leads to the map.</summary>
internal static class FirstLessonScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var game = GameDataManager.instance;
        game.Saves.Select(0);
        game.Run.Begin(game.Catalogue.Characters[0]);
        return LessonScene.Build();
    }
}
