/*
 * Builds the objects of the lesson on top of the common stage from Stage.Make, and hands the
 * pieces to one TutorialManager, which runs the lesson. Build makes the guide first because the
 * stage takes it in, then adds the buttons, the question, a place for the enemy and the drag hint.
 * Speak reshapes the player's speech bubble and returns the button whose click lets the manager go
 * on to the next message.
 */
namespace Game;

/// <summary>The scene of the first lesson: the yard of the school, a pupil and a broom.</summary>
public static class LessonScene
{
    public static IEnumerable<SceneObject> Build()
    {
        var guide = TutorialGuidePanel.Make();
        var stage = Stage.Make(eSceneType.Tutorial, guide: guide);
        stage.Field.Background.SetSprite([Assets.Picture("bg-far"), Assets.Picture("bg-mid"), Assets.Picture("bg-near")]);

        var skip = WordButton.Edge("CommonUI/Btn_Skip", middle: 108, width: 260, isRight: true);
        skip.Object.Add(new FocusableButton());
        skip.Object.Add(ShortcutIcon.Make(eControllerKey.NorthButton, eKeyboardKey.Backspace, new(-25, 0), static () => TutorialUIFocusInputHandler.IsSkipHeard, anchor: Anchors.Left));
        skip.Object.Add(new SlideInUI { direction = SlideDirection.RightToLeft, slideDistance = 230, duration = 0.4f, delay = 1.5f });
        stage.Hud.Add(skip.Object);
        stage.Hud.Add(Gear());
        var question = UIConfirmPopup.Make();
        // Needs the guide to have a parent by now, and makes the question its sibling.
        guide.Object.Parent!.Add(question.Object);

        // Stays empty until TutorialManager.SetupEnemies makes the enemy from the lesson's data
        // and adds it here.
        var place = new SceneObject("Enemy place") { LocalPosition = new(4, Stage.Ground) };
        stage.Combatants.Add(place);
        var hint = DragAnimation.Make();
        // Hidden at first. Once it plays, TutorialManager.OnUpdate reads its Pull and moves the
        // player's reticle to match.
        hint.Active = false;
        hint.LocalScale = new(1.3f);
        stage.Player.GlobalClickHandler!.Object.Add(hint);

        var confirm = Speak(stage.Player.entityMessage!);
        stage.Focus.Add(new TutorialUIFocusInputHandler { player = stage.Player, turnSkipBtn = skip });
        // The gate and the collector's tray go in as activeForSpawnZone: Setup switches them off,
        // and Phase3 fades them in when the lesson comes to wards.
        var lesson = new TutorialManager
        {
            background = stage.Field.Background,
            stageZone = stage.Field.StageZone,
            ScrollSpawner = stage.Field.Spawner,
            Player = stage.Player,
            uiTurnPanel = stage.TurnPanel,
            Lesson = GameDataManager.instance.Catalogue.Lesson,
            enemyParent = place,
            activeForSpawnZone = [.. stage.Field.Gate, stage.Player.Object.Get<ScrollCollector>()!.layout.Object],
            guidePanel = guide,
            msgConfirmBtn = confirm,
            skipBtn = skip,
            Question = question,
            dragAnimation = hint.Get<DragAnimation>()!,
        };
        // The info panel of the common stage is left out, and the manager is added after the
        // pieces it refers to.
        return [.. stage.Objects.Where(piece => piece != stage.InfoPanel.Object), new("Lesson") { Components = [lesson] }];
    }

    /// <summary>Leads to the settings from the same place as the strip does later.</summary>
    private static SceneObject Gear() => new("Settings")
    {
        Rect = UIRect.Box(1814, 0, 64, 48, Anchors.TopRight),
        Components = [new Button { OnClick = GameSettingManager.instance.OpenSettingMenu }, new UIButtonAnimation()],
        Children = [new("Icon") { Rect = UIRect.At(0, 0, 46, 46), Components = [new Image("hud-settings")] }],
    };

    /// <summary>Makes room for whole sentences, and for the arrow that leads on. A click anywhere does the same.</summary>
    private static Button Speak(EntityMessagePanel speech)
    {
        speech.messageObj.Rect!.SizeBeyondAnchors = new(660, 110);
        speech.messageObj.Get<ColumnLayout>()!.Align = Anchors.Left;
        speech.messageTxt.Object.Rect!.SizeBeyondAnchors = new(500, 84);
        speech.messageTxt.Style = speech.messageTxt.Style with { Size = 33 };
        speech.messageTxt.Align = TextAlign.Left;

        var (confirm, focus) = (new Button(), new ListUIFocusManager());
        focus.SetPopupType(eListUIType.Tutorial);
        // The button, the focus manager and the CanvasGroup must share this object, since
        // ShowMessage looks up the other two through the returned button. ShowMessage also turns
        // the group's CatchesPointer off after each message, so the wide catcher below does not
        // swallow the next pull. IgnoresLayout keeps the bubble's column layout from moving the
        // arrow.
        speech.messageObj.Add(new SceneObject("Next")
        {
            Rect = new() { Anchor = Anchors.Right, AnchoredPosition = new(-62, 0), SizeBeyondAnchors = new(60), IgnoresLayout = true },
            Components = [confirm, new FocusableButton(), focus, new CanvasGroup()],
            Children =
            [
                new("Anywhere") { Rect = UIRect.Fill(-8000), Components = [new Catcher()] },
                new("Arrow") { Rect = UIRect.Fill(), LocalRotation = -90, Components = [new Image("hud-arrow"), new Drift { Seconds = 1, Height = 6, Sway = 0 }] },
                ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Space, new(0, -80)),
            ],
        });
        return confirm;
    }
}
