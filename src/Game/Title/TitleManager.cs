namespace Game;

/// <summary>Runs the title: its panels lie above each other, and lead into a run.</summary>
public sealed class TitleManager : Component
{
    private readonly Stack<TitlePanel> openPanelStack = [];

    public required TitlePicture Picture { get; init; }
    public required TitlePanelManager titlePanelManager { get; init; }
    public required SlotPanelManager slotPanelManager { get; init; }
    public required CharacterPanelManager characterPanelManager { get; init; }
    public required DifficultyPanelManager difficultyPanelManager { get; init; }

    /// <summary>Is there above every panel but the menu, always in the same place.</summary>
    public required SceneObject Back { get; init; }

    /// <summary>The panel that the player uses.</summary>
    public TitlePanel Top => openPanelStack.TryPeek(out var top) ? top : titlePanelManager;

    /// <summary>A run is about to be played, and the title has nothing more to say.</summary>
    public bool IsLeaving { get; private set; }

    private static GameDataManager Game => GameDataManager.instance;

    public void OpenPanel(TitlePanel panel)
    {
        Top.Leave();
        openPanelStack.Push(panel);
        Show();
    }

    public void CloseTopPanel()
    {
        if (IsLeaving || !openPanelStack.TryPop(out var closed)) return;
        AudioController.PlayUISound(AudioController.Sounds.uiSwish);
        closed.Leave();
        Show();
    }

    /// <summary>Takes up the run of the selected slot. False when the game no longer has its pupil.</summary>
    public bool Resume()
    {
        if (!IsLeaving && !Game.Run.Resume()) return false;
        LeaveForRun();
        return true;
    }

    /// <summary>Begins a run in the selected slot.</summary>
    public void SetOut(PlayerCharacterSO pupil, int watch = 0)
    {
        if (IsLeaving) return;
        Game.Run.Begin(pupil, watch);
        LeaveForRun();
    }

    protected override void OnCreate() => Game.Run.Watch.SetAbyssLevel(0);

    protected override void OnStart()
    {
        if (Game.returnTitleType != eReturnTitleType.Title) openPanelStack.Push(slotPanelManager);
        if (Game.returnTitleType == eReturnTitleType.Character && !Game.Saves.Runs.ContainsKey(Game.Saves.Selected))
        {
            Game.Saves.Select(Game.Saves.Selected);
            openPanelStack.Push(characterPanelManager);
        }
        Show();
        if (!AudioController.InitCheck) return;
        AudioController.ReleaseMusic();
        AudioController.PlayMusic(eMusicType.Title, 0.8f);
    }

    private void Show()
    {
        Back.Active = openPanelStack.Count > 0;
        Picture.Suit(Top);
        Top.Enter();
    }

    /// <summary>The road of a slot begins with a lesson.</summary>
    private void LeaveForRun()
    {
        if (IsLeaving) return;
        IsLeaving = true;
        AudioController.PlayUISound(new("begin"));
        if (Game.Saves.Slot.isClearTutorial) FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
        else FadeSceneManager.Instance.FadeOut(0.5f, static () => Scenes.Load(GameDataManager.TutorialScene));
    }
}
