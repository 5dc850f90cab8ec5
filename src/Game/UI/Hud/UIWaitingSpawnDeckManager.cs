namespace Game;

/// <summary>The list of the wards that are not on the field.</summary>
public sealed class UIWaitingSpawnDeckManager : Component
{
    public void ToggleDeckPanel() => throw new NotImplementedException();
}
