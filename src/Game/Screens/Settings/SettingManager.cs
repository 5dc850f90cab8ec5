namespace Game;

/// <summary>The pause menu and the settings, over any scene. The game stands still until the last of them has gone.</summary>
public sealed class SettingManager : Component
{
    private const float FadeTime = 0.25f, Darkness = 0.7f;

    private TimeClaim? pause;
    private SlideInUI? page;

    /// <summary>Everything that is seen.</summary>
    public required CanvasGroup settingCanvas { get; init; }
    public required Image Dark { get; init; }
    public required SettingMenu settingMenu { get; init; }
    public required SettingPC settingPC { get; init; }
    public required SettingControlsManager settingController { get; init; }
    public required SettingFocusManager settingFocusManager { get; init; }

    /// <summary>The settings lead back to the pause menu.</summary>
    public bool startMenu { get; private set; }

    public bool IsOpen => pause is not null;

    /// <summary>The menu or the settings. The other one may still be on its way out.</summary>
    public SceneObject? Page => page.Alive()?.Object;

    /// <summary>Somebody is on the road, and nothing is being decided for them.</summary>
    private static bool CanPause =>
        UIFocusManager.Instance is { SceneType: not eSceneType.Title } && GameDataManager.instance.Saves is var saves
            && saves.Runs.GetValueOrDefault(saves.Selected) is { saveStats: not { CurrentHp: 0 } }
            && BattleSystem.instance.Alive() is not { HasWonRun: true }
            && BattleSystem.instance.Alive()?.CurrentResultState is null or eResultState.Null or eResultState.Won;

    public static SettingManager Make()
    {
        var dark = new Image { Color = TextStyles.Night };
        var (backgroundBtn, canvas, exits) = (new Button(), new CanvasGroup(), new WaysOut { Question = UIConfirmPopup.Make() });
        var manager = new SettingManager
        {
            settingCanvas = canvas,
            Dark = dark,
            settingMenu = SettingMenu.Make(backgroundBtn, exits),
            settingPC = SettingSheet.Make(),
            settingController = SettingControlsManager.Make(),
            settingFocusManager = new(),
        };
        _ = new SceneObject("Settings")
        {
            Components = [manager, new SettingFocusInputHandler { settingManager = manager }],
            Children =
            [
                new("Canvas")
                {
                    Active = false,
                    Rect = UIRect.Fill(),
                    Components = [new Canvas(CanvasKind.Overlay) { Order = 800 }, canvas, manager.settingFocusManager],
                    Children =
                    [
                        new("Dark") { Rect = UIRect.Fill(), Components = [dark, backgroundBtn] },
                        manager.settingMenu.Object, manager.settingPC.Object, manager.settingController.Object,
                    ],
                },
                new("Questions") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Overlay) { Order = 801 }, exits], Children = [exits.Question.Object] },
            ],
        };
        return manager;
    }

    /// <summary>Stops the game and shows the pause menu, or the settings alone.</summary>
    public void Open(bool onMenu)
    {
        if (IsOpen || FadeSceneManager.Instance.IsShut || onMenu && !CanPause) return;
        pause = Time.Claim(TimeRank.Settings, 0, this);
        startMenu = onMenu;
        if (onMenu) AudioController.PlayUISound(AudioController.Sounds.uiDoubleTap);
        UIPanelEventsController.RaisePanelOpened();
        settingCanvas.IsInteractable = true;
        settingCanvas.Object.Active = true;
        Dark.Color = Dark.Color.WithAlpha(0);
        Dark.FadeTo(Darkness, FadeTime).OnRealTime();
        if (onMenu) OpenMenu();
        else OpenSettingPanel();
    }

    public void OpenMenu() => TurnTo(settingMenu);
    public void OpenSettingPanel() => TurnTo(settingPC);

    /// <summary>Leads back to where the settings were opened.</summary>
    public void CloseSettingPanel()
    {
        if (startMenu) OpenMenu();
        else CloseSetting();
    }

    public void OpenSettingController()
    {
        settingController.Object.Active = true;
        settingFocusManager.LeadThrough(settingController.Object);
    }

    public void CloseSettingController()
    {
        settingController.Object.Active = false;
        settingFocusManager.LeadThrough(settingPC.Object, settingPC.controllerBtn);
    }

    /// <summary>Gives the game back as soon as nothing covers it any more.</summary>
    public void CloseSetting()
    {
        Settle();
        page!.Leave();
        Dark.FadeTo(0, FadeTime).OnRealTime().OnComplete(End);
    }

    /// <summary>Something has been decided: until the end nobody can press anything else.</summary>
    public void Settle()
    {
        settingCanvas.IsInteractable = false;
        settingFocusManager.ClearFocus();
    }

    protected override void OnEnable() => Scenes.Loaded += EndWithScene;
    protected override void OnDisable() => Scenes.Loaded -= EndWithScene;

    private void TurnTo(Component next)
    {
        if (page is { Exists: true } last) last.Leave().OnComplete(() => last.Object.Active = false);
        page = next.Object.Get<SlideInUI>()!;
        page.Object.Active = false; // it may still be on its way out
        page.Object.Active = true;
        settingFocusManager.LeadThrough(page.Object);
    }

    private void EndWithScene(Scene next) => End();

    /// <summary>Once: a new scene can come while the last dark still fades.</summary>
    private void End()
    {
        if (!IsOpen) return;
        settingCanvas.Object.Active = page!.Object.Active = false;
        page = null;
        UIPanelEventsController.RaisePanelClosed();
        pause!.Dispose();
        pause = null;
    }
}
