namespace Playtest;

/// <summary>The pictures of all keys and pad buttons. Touch a key or the pad to see its own.</summary>
internal static class ShortcutScene
{
    public static IEnumerable<SceneObject> Build() =>
    [
        TestScene.Camera(),
        new("Keys")
        {
            Rect = new(),
            Components = [new Canvas(CanvasKind.Camera)],
            Children = [.. Enum.GetValues<eKeyboardKey>().Select((key, i) => ShortcutIcon.Make((eControllerKey)(i % 12), key, new(-640 + i % 9 * 160, 80 - i / 9 * 160)))],
        },
    ];
}
