namespace Game;

/// <summary>The pause menu and the settings screens. Neither opens yet.</summary>
public sealed class SettingManager : Component
{
    public bool startMenu;
    public void OpenMenu() { }
    public void OpenSettingPanel() { }
}
