namespace Game;

/// <summary>Who sets out? Whoever is chosen steps into the moonlight and says a word.</summary>
public sealed class CharacterPanelManager : TitlePanel
{
    private int selectedCharacterIndex;

    public required PupilSheet Sheet { get; init; }

    /// <summary>The pupil on the roof, and what brings one there.</summary>
    public required FigureSprite characterFullBodyImage { get; init; }
    public required Animator Gestures { get; init; }
    public required SlideInUI characterSprite { get; init; }

    public required SceneObject characterMsgPanel { get; init; }
    public required Label characterMsgTxt { get; init; }
    public required PaperNote characterStoryPanel { get; init; }
    public required Label characterStoryTxt { get; init; }

    /// <summary>The last one is a desk at which nobody sits.</summary>
    public required CharacterSelectBtn[] characterSelectButtons { get; init; }
    public required FocusableButton startButton { get; init; }

    public override float Shade => 0.18f;

    private static GameDataManager Game => GameDataManager.instance;
    private PlayerCharacterSO Pupil => Game.Catalogue.Characters[selectedCharacterIndex];

    public static CharacterPanelManager Make()
    {
        var (message, tale) = (new Label { Style = TextStyles.OnPaper with { Size = 29, IsBold = true }, FitsText = true }, new Label { Style = TextStyles.Tale });
        var story = PaperNote.Make("Story", UIRect.Box(910, 250, 890, 300, Anchors.TopRight), dark: 0, new SceneObject("Text") { Rect = UIRect.Fill(70, 50, 100, 50), Components = [tale] });
        var storyBtn = new Button { OnClick = story.Open };
        var start = WordButton.Red("Title/Btn_SetOut", UIRect.Box(1400, 880, 440, 124, Anchors.BottomRight), letters: 42);
        var startFocus = start.Object.Add(new FocusableButton { targetButton = start });
        start.Object.Add(new UIButtonAnimation { focusScale = 1.06f });
        start.Object.Add(new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f, delay = 0.3f });
        start.Object.Add(ShortcutIcon.Make(eControllerKey.WestButton, eKeyboardKey.D, new(-200, 52)));
        var (figure, gestures) = (new FigureSprite("pupil-wren"), new Animator());
        var entrance = new SlideInUI { direction = SlideDirection.LeftToRight, slideDistance = 80, duration = 0.3f, playOnEnable = false };
        var bubble = Bubble(message);
        CharacterSelectBtn[] portraits = [.. Game.Catalogue.Characters.Append(null).Select(CharacterSelectBtn.Make)];
        var panel = new CharacterPanelManager
        {
            Sheet = PupilSheet.Make(storyBtn), characterFullBodyImage = figure, Gestures = gestures, characterSprite = entrance, characterMsgPanel = bubble, characterMsgTxt = message,
            characterStoryPanel = story, characterStoryTxt = tale, characterSelectButtons = portraits, startButton = startFocus,
        };
        portraits[0].SetDefaultFocus(true);
        start.Clicked = panel.OnStartGame;
        for (var i = 0; i < portraits.Length; i++)
        {
            var place = i;
            portraits[i].Clicked = () => panel.Choose(place);
        }
        _ = new SceneObject("Pupils")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [panel],
            Children =
            [
                new("Pupil")
                {
                    Rect = UIRect.Box(430, 812, 0, 0, Anchors.Left),
                    Components = [entrance],
                    Children = [new("Figure") { Rect = new(), LocalScale = new(2.46f), Components = [figure, gestures] }],
                },
                bubble,
                panel.Sheet.Object,
                .. portraits.Select(static portrait => portrait.Object),
                start.Object,
                story.Object,
            ],
        };
        return panel;
    }

    public override void RefreshFocus()
    {
        for (var i = 0; i < characterSelectButtons.Length; i++) characterSelectButtons[i].SetLocked(!Game.Saves.Slot.IsUnlocked(i));
        Select(0);
        base.RefreshFocus();
    }

    protected override void OnEnable() => Texts.LanguageChanged += ShowPupil;
    protected override void OnDisable() => Texts.LanguageChanged -= ShowPupil;

    private void Choose(int index)
    {
        if (index == selectedCharacterIndex)
        {
            // A second press of a key leads on to the button that sets out.
            if (Game.LastUsedDevice != eInputDevice.Mouse) UIFocusManager.Instance?.RequestFocus(startButton);
            return;
        }
        AudioController.PlayUISound(AudioController.Sounds.rewardSelect, 0.8f);
        Select(index);
        Gestures.SetTrigger("Positive");
    }

    private void Select(int index)
    {
        selectedCharacterIndex = index;
        for (var i = 0; i < characterSelectButtons.Length; i++) characterSelectButtons[i].SetSelected(i == index);
        ShowPupil();
    }

    private void ShowPupil()
    {
        var code = Pupil.CodeName;
        characterFullBodyImage.Drawing = Pupil.Figure;
        characterMsgTxt.Text = Texts["CharacterSO/PlayerCharacter_Message_" + code];
        characterStoryTxt.Text = Texts["CharacterSO/PlayerCharacter_Story_" + code];
        characterSprite.PlayAnimation();
        characterMsgPanel.LocalScale = Vector2.Zero;
        Session.Current.Tweens.KillAllOf(characterMsgPanel);
        characterMsgPanel.ScaleTo(1, 0.3f).Delay(0.25f).Ease(Ease.OutBack);
        Sheet.Show(Pupil);
    }

    private void OnStartGame()
    {
        if (Game.Saves.Slot.HighestWatch(Pupil.ID) < 0)
        {
            Gestures.SetTrigger("Success");
            Title.SetOut(Pupil, star: characterSprite);
            return;
        }
        Title.difficultyPanelManager.Pupil = Pupil;
        Title.OpenPanel(Title.difficultyPanelManager);
    }

    /// <summary>Grows downwards with the text.</summary>
    private static SceneObject Bubble(Label message) => new("Message")
    {
        Rect = new() { Anchor = Anchors.TopLeft, Pivot = new(0.7f, 1), AnchoredPosition = new(361, -80), SizeBeyondAnchors = new(430, 110) },
        Components = [new Image("hud-bubble"), new ColumnLayout { FitsHeight = true, Padding = new(34, 32) }],
        Children =
        [
            new("Words") { Rect = new() { SizeBeyondAnchors = new(362, 0) }, Components = [message] },
            new("Tail") { Rect = new() { Anchor = Anchors.Bottom, IgnoresLayout = true, AnchoredPosition = new(91, -22), SizeBeyondAnchors = new(72, 64) }, Components = [new Image("hud-bubble-tail")] },
        ],
    };
}
