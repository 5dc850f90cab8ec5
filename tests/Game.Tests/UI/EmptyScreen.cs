namespace Game.Tests;

/// <summary>A place to look at single pieces of the interface, in a run that has just begun.</summary>
internal static class EmptyScreen
{
    public static PlayedGame Open() => new(static () =>
    {
        FirstRun.Begin();
        Scenes.Add(new SceneObject("Camera") { Components = [new Camera()] });
    });

    public static void Show(SceneObject piece) =>
        Scenes.Add(new SceneObject("Canvas") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera)], Children = [piece] });
}
