namespace Playtest;

/// <summary>The first lesson, as on the first start. It leads to the map.</summary>
internal static class FirstLessonScene
{
    public static IEnumerable<SceneObject> Build()
    {
        FirstRun.Begin();
        return LessonScene.Build();
    }
}
