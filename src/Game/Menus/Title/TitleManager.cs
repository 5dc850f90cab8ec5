namespace Game;

/// <summary>Begins the title: the lettering comes together, and its music plays.</summary>
public sealed class TitleManager : Component
{
    public required Animator Lettering { get; init; }

    protected override void OnCreate() => GameDataManager.instance.AbyssLevelManager.SetAbyssLevel(0);

    protected override void OnStart()
    {
        Lettering.SetTrigger("Appear");
        if (!AudioController.InitCheck) return;
        AudioController.ReleaseMusic();
        AudioController.PlayMusic(eMusicType.Title, 0.8f);
    }
}
