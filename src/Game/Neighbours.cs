namespace Game;

// Bare names of subjects that are on their way. Whoever brings one deletes it here.

public sealed class MysteryEventSO : Definition
{
    public int uiID { get; init; }
    public string eventTitle { get; init; } = "";
}

public sealed class PublicMapView : Component;
public sealed class SettingManager : Component
{
    public bool startMenu;
    public void OpenMenu() { }
    public void OpenSettingPanel() { }
}
