/*
 * Puts the title scene together: camera, focus handling, and one canvas with the picture, the
 * panels and the notes above them. TitleManager receives the finished panels and the back button,
 * and from then on moves between them. The panels must hang below the object that carries
 * TitleManager, since TitlePanel finds it by searching its parents.
 */
namespace Game;

/// <summary>The title: Wren on the roof of the school, the game's name, and the way into a run.</summary>
public static class TitleScreen
{
    /// <summary>What it shows at first, under the name of the game, and then what the first press there shows.</summary>
    public static readonly string[] Pictures =
    [
        "bg-title/sky", "pupil-wren/body", "ward-common", "ward-basic", "ward-curse", "sym-11012", "sym-10001", "sym-18001",
        "hud-button-hover", "hud-quiet-normal", "hud-focus", "shot-arrow",
        "hud-quiet-pressed", "hud-slot/cover", "hud-slot-empty",
    ];

    /// <summary>
    /// An iterator: nothing is made until the result is enumerated, and a second enumeration would
    /// build a second title.
    /// </summary>
    public static IEnumerable<SceneObject> Build()
    {
        // These come first because the menu panel needs the credits, the slot panel the question,
        // and TitleManager the back button.
        var (credits, question, back) = (Credits(), UIConfirmPopup.Make(), WordButton.Edge("CommonUI/Btn_Back", 988));
        var picture = TitlePicture.Make();
        var title = new TitleManager
        {
            Picture = picture.Get<TitlePicture>()!,
            titlePanelManager = TitlePanelManager.Make(credits),
            slotPanelManager = SlotPanelManager.Make(question),
            characterPanelManager = CharacterPanelManager.Make(),
            difficultyPanelManager = DifficultyPanelManager.Make(),
            Back = back.Object,
        };
        back.Clicked = title.CloseTopPanel;
        // TitleManager.LeaveForRun fetches this component without a null check to slide the button
        // out, so the button cannot do without it.
        back.Object.Add(new SlideInUI { direction = SlideDirection.LeftToRight, slideDistance = 240, duration = 0.35f, easeType = Ease.OutBack });
        back.Object.Add(ShortcutIcon.Make(eControllerKey.EastButton, eKeyboardKey.Backspace, new(84, 50)));

        yield return new("Camera") { Components = [new Camera { Background = Color.Hex("#10183a") }] };
        yield return new("Focus") { Components = [new UIFocusManager { SceneType = eSceneType.Title }, new UIFocusInputHandler { Title = title }] };
        // The credits and the question are the last children, behind the panels and the back
        // button in the list.
        yield return new("Title")
        {
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Camera), title],
            Children =
            [
                picture,
                title.titlePanelManager.Object,
                title.slotPanelManager.Object,
                title.characterPanelManager.Object,
                title.difficultyPanelManager.Object,
                back.Object,
                UnsavedNote.Make(UIRect.Box(40, 1026, 1200, 32, Anchors.BottomLeft), TextStyles.OnLacquer, TextAlign.Left),
                credits.Object,
                question.Object,
            ],
        };
    }

    /// <summary>
    /// The same note goes to the menu panel and into the tree of the canvas.
    /// </summary>
    private static PaperNote Credits() => PaperNote.Make("Credits", UIRect.Box(560, 200, 800, 640), dark: 0.6f,
        new("Heading") { Rect = UIRect.At(0, 220, 600, 70), Components = [new Label { Term = "Title/Credits_Title", Style = TextStyles.CardName with { Size = 44 } }] },
        new("Hand") { Rect = UIRect.At(0, 40, 220, 220), Components = [new Image("hud-credits")] },
        new("Text") { Rect = UIRect.At(0, -190, 620, 160), Components = [new Label { Term = "Title/Credits_Text", Style = TextStyles.Tale }] });
}
