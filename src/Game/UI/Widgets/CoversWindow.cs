namespace Game;

/// <summary>Makes a picture as large as the window needs, whatever the window's shape.</summary>
public sealed class CoversWindow : Component
{
    protected override void OnLateUpdate()
    {
        var reach = Object.Parent!.Rect!.Size / Object.Rect!.Size;
        Object.LocalScale = new(Math.Max(reach.X, reach.Y));
    }
}
