namespace Playtest;

/// <summary>Lets the drawings below it fill a window of any shape.</summary>
internal sealed class ShowcaseLandscape : Component
{
    private static readonly Vector2 size = new(20.8f, 11.7f);

    protected override void OnLateUpdate()
    {
        var need = Screen.Visible.Size / size;
        Object.LocalScale = new(Math.Max(1, Math.Max(need.X, need.Y)));
    }
}
