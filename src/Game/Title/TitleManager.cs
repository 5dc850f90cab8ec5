namespace Game;

/// <summary>Runs the title: its panels lie above each other, and lead into a run.</summary>
public sealed class TitleManager : Component
{
    /// <summary>Seconds for the last look at whoever sets out.</summary>
    private const float FarewellTime = 0.5f;

    private readonly Stack<TitlePanel> openPanelStack = [];
    private IntroPanelManager? introPanelManager;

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

    /// <summary>The player hears how it all began, and uses no panel.</summary>
    public bool IsIntro => introPanelManager.Exists;

    private static GameDataManager Game => GameDataManager.instance;

    /// <summary>Tells how it all began. The first time a run begins after it, later the menu comes back.</summary>
    public void OpenIntroPanel()
    {
        if (IsIntro || IsLeaving) return;
        Top.Leave();
        UIFocusManager.Instance?.ClearFocus();
        introPanelManager = IntroPanelManager.Make(() =>
        {
            PlayMusic();
            Show();
        });
        Object.Add(introPanelManager.Object);
    }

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
    /// <param name="star">What of the panel stays to the end.</param>
    public bool Resume(SlideInUI star)
    {
        if (!Game.Run.Resume()) return false;
        LeaveForRun(star, volume: 0.5f);
        return true;
    }

    /// <summary>Begins a run in the selected slot.</summary>
    public void SetOut(PlayerCharacterSO pupil, int watch = 0, SlideInUI? star = null)
    {
        if (IsLeaving) return;
        Game.Run.Begin(pupil, watch);
        LeaveForRun(star, volume: 0.8f);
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
        Show(fade: 0);
        PlayMusic();
    }

    private static void PlayMusic()
    {
        if (!AudioController.InitCheck) return;
        AudioController.ChangeMusic(eMusicType.Title, 0.8f);
    }

    private void Show(float fade = 0.25f)
    {
        Back.Active = openPanelStack.Count > 0;
        Picture.Suit(Top, fade);
        Top.Enter();
    }

    /// <summary>The road of a slot begins with a lesson, but not for whoever has chosen a watch.</summary>
    private void LeaveForRun(SlideInUI? star, float volume)
    {
        IsLeaving = true;
        AudioController.PlayUISound(new("begin"), volume);
        UIFocusManager.Instance?.ClearFocus();
        Top.MakeRoomFor(star);
        Back.Get<SlideInUI>()!.Leave();
        After(FarewellTime, () =>
        {
            if (Game.Saves.Slot.isClearTutorial || Top == difficultyPanelManager) FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
            else FadeSceneManager.Instance.FadeOut(0.5f, static () => Scenes.Load(GameDataManager.TutorialScene));
        });
    }
}
