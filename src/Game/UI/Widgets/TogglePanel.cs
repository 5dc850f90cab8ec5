namespace Game;

/// <summary>Shows a panel, or hides it again.</summary>
public sealed class TogglePanel : Component
{
    public SceneObject? targetPanel { get; init; }

    public void Toggle() => targetPanel?.Active = !targetPanel.Active;
}
