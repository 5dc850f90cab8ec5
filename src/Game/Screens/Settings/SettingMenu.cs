/*
 * Builds the board of the pause menu and carries out what its buttons choose. Make creates the
 * component first, then hangs it and its buttons under one inactive "Menu" object; OnCreate later
 * ties each button to a handler. Continue and settings go through the SettingManager found among
 * the parents, while restart, main menu and quit go through the WaysOut handed to Make. Both ways
 * to the title end in LeaveForTitle, which locks the menu at once but changes the run only in the
 * callback of the fade.
 */
namespace Game;

/// <summary>The pause menu: a board on two cords, with the ways on and out.</summary>
public sealed class SettingMenu : Component
{
    /// <summary>The board with its cords, from the upper edge of the screen.</summary>
    private static readonly Vector2 page = new(520, 960);

    public required WaysOut Exits { get; init; }
    public required Button continueBtn { get; init; }
    public required Button settingBtn { get; init; }
    public required Button restartBtn { get; init; }
    public required Button mainBtn { get; init; }
    public required Button saveAndExitBtn { get; init; }

    /// <summary>Everything beside the board.</summary>
    public required Button backgroundBtn { get; init; }

    private static GameDataManager Game => GameDataManager.instance;
    /// <summary>
    /// Found through the parents at each use, so it works only once the menu hangs below the
    /// manager's object. Make runs before that, which is why the handlers are tied in OnCreate.
    /// </summary>
    private SettingManager Settings => Object.GetInParents<SettingManager>()!;

    public static SettingMenu Make(Button background, WaysOut exits)
    {
        var menu = new SettingMenu
        {
            Exits = exits,
            backgroundBtn = background,
            continueBtn = WordButton.Red("Setting/Menu_Continue", Line()),
            settingBtn = WordButton.Quiet("Setting/Menu_Settings", Line()),
            restartBtn = WordButton.Quiet("Setting/Menu_Restart", Line()),
            mainBtn = WordButton.Quiet("Setting/Menu_Main", Line()),
            saveAndExitBtn = WordButton.Quiet("Setting/Menu_SaveAndExit", Line()),
        };
        _ = new SceneObject("Menu")
        {
            Active = false,
            Rect = new() { Anchor = Anchors.Top, Pivot = Anchors.Top, SizeBeyondAnchors = page },
            Components = [menu, new SlideInUI { direction = SlideDirection.TopToBottom, slideDistance = 300, turn = 3, duration = 0.5f, easeType = Ease.OutBack }],
            Children =
            [
                Cord(100), Cord(408),
                new("Board")
                {
                    Rect = UIRect.Box(page, 0, 170, 520, 740),
                    Components = [new Image("hud-panel-lacquer"), new Catcher(), new ColumnLayout(24)],
                    Children = [.. new[] { menu.continueBtn, menu.settingBtn, menu.restartBtn, menu.mainBtn, menu.saveAndExitBtn }.Select(Way)],
                },
                new("Version")
                {
                    Rect = UIRect.Box(page, 0, 922, 520, 32),
                    Components = [new Label("ver " + GameVersion.Text) { Style = TextStyles.OnLacquer with { Size = 20 } }],
                },
                UnsavedNote.Make(UIRect.Box(page, -440, 966, 1400, 40), TextStyles.Caption),
            ],
        };
        return menu;

        // Only a size, since the ColumnLayout places the buttons. Five of them at 108 take 540 of
        // the board's height of 740, which leaves 200 for the gaps and the edges.
        static UIRect Line() => new() { SizeBeyondAnchors = new(400, 108) };

        // It must not end in sight when the board swings too low.
        static SceneObject Cord(float left) => new("Cord") { Rect = UIRect.Box(page, left, -400, 14, 580), Components = [new Image("hud-cord")] };

        // One SettingMenuBtn is both a component of the button and the handler that its
        // FocusableButton holds, so the two share the same sounds.
        static SceneObject Way(Button button)
        {
            var sound = button.Object.Add(new SettingMenuBtn());
            button.Object.Add(new FocusableButton { buttonPointerHandler = sound });
            return button.Object;
        }
    }

    protected override void OnCreate()
    {
        continueBtn.Clicked = OnClickContinue;
        backgroundBtn.Clicked = OnClickContinue;
        settingBtn.Clicked = Settings.OpenSettingPanel;
        restartBtn.Clicked = OnClickRestart;
        mainBtn.Clicked = () => Exits.LeaveRun(OnClickMain);
        saveAndExitBtn.Clicked = Exits.Quit;
    }

    private void OnClickContinue()
    {
        // The background button belongs to the dark behind both pages, so a click beside the
        // settings arrives here too and must do nothing once the menu has gone. Asking continueBtn
        // for both buttons keeps them open or shut together.
        if (Object.ActiveInTree && continueBtn.CanInteract) Settings.CloseSetting();
    }

    private void OnClickRestart() => Exits.Question.Open(Texts["Title/Restart_Confirm_Popup"], Restart);

    /// <summary>The run is given up, and the title asks who shall begin the next one.</summary>
    private void Restart() => LeaveForTitle(eReturnTitleType.Character, static () =>
    {
        var group = BattleSystem.instance.Alive()?.EnemyGroup ?? eEnemyGroup.None;
        // The record reads the run, its node and the map as they stand, so it has to come before
        // Run.End. Without a living battle the group is None, and without a map the index is -1.
        XeltAnalyticsManager.instance.RecordLog_FinishedStage(eResultType.Restart, Game.Saves.Run, Game.Run.Node, player: null, group, Game.Saves.Map?.preEnemyIndex ?? -1);
        Game.Run.End();
    });

    /// <summary>The run waits as it was saved last.</summary>
    private void OnClickMain() => LeaveForTitle(eReturnTitleType.Title, Game.Run.Leave);

    /// <summary>The scene stands still until the curtain has closed, and only then the run changes: nobody in it may miss anything.</summary>
    private void LeaveForTitle(eReturnTitleType panel, Action lastMoment)
    {
        Settings.Settle();
        // The pause is not ended here: SettingManager listens to Scenes.Loaded and gives the time
        // back when the title has come.
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.TitleScene, beforeActivate: () =>
        {
            lastMoment();
            Game.returnTitleType = panel;
            AudioController.SetEclipsingTerrorPitch(1);
        });
    }
}
