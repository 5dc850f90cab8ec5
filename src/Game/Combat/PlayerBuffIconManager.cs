namespace Game;

/// <summary>Keeps the icons of all live statuses on the bars of their bearers.</summary>
public sealed class PlayerBuffIconManager : Singleton<PlayerBuffIconManager>
{
    public Template? buffItem { get; init; }

    public void ShowBuffIcon(StatusBase status, Entity owner, SceneObject? parent) => throw new NotImplementedException();
    public void UpdateBuffIcon(StatusBase status, Entity owner) => throw new NotImplementedException();
    public void HideBuffIcon(StatusBase status, Entity owner) => throw new NotImplementedException();
}
