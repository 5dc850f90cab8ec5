namespace Playtest;

/// <summary>A sign to paint, again and again.</summary>
internal static class PaintingScene
{
    public static IEnumerable<SceneObject> Build(string sign)
    {
        var table = new SceneObject("Table") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera)] };
        yield return TestScene.Camera();
        yield return table;
        yield return new("Beginning") { Components = [new Beginning(Paint)] };

        void Paint() => table.Add(PaintingGame.Make(sign).Object);
    }
}
