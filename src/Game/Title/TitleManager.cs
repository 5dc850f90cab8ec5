namespace Game;

/// <summary>Runs the title: the lettering comes together, its music plays, and panels take each other's place.</summary>
public sealed class TitleManager : Component
{
    public required Animator Lettering { get; init; }
    public required SceneObject Menu { get; init; }

    /// <summary>Who stands on the roof as long as nobody is chosen.</summary>
    public required SceneObject People { get; init; }
    public required SceneObject Pupils { get; init; }

    public void ShowMenu() => Show(Menu);
    public void ChoosePupil() => Show(Pupils);

    protected override void OnCreate() => GameDataManager.instance.AbyssLevelManager.SetAbyssLevel(0);

    protected override void OnStart()
    {
        Show(Menu);
        Lettering.SetTrigger("Appear");
        if (!AudioController.InitCheck) return;
        AudioController.ReleaseMusic();
        AudioController.PlayMusic(eMusicType.Title, 0.8f);
    }

    private void Show(SceneObject panel)
    {
        Menu.Active = People.Active = panel == Menu;
        Pupils.Active = panel == Pupils;
        if (UIFocusManager.Instance is not { } focus) return;
        focus.ClearFocus();
        foreach (var target in panel.GetAllInChildren<IFocusable>()) focus.Register(target);
        focus.SetDefaultFocus();
    }
}
