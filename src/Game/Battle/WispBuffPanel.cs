namespace Game;

/// <summary>The icons of what a wisp was given.</summary>
public sealed class WispBuffPanel : Component
{
    public SceneObject? buffParent { get; init; }
    public Template? buffItem { get; init; }

    public void ClearBuffIcons() => throw new NotImplementedException();
    public void AddBuffIcon(string title, string desc, Enum iconType, int value) => throw new NotImplementedException();
}
