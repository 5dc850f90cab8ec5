/*
 * Lets the player choose a pupil and set out. Make builds one portrait for each character of the
 * catalogue and an empty one, and wires them to Choose by their place. Everything that shows the
 * chosen pupil is renewed in Select, which runs at each RefreshFocus with the first pupil and at
 * each press on another portrait. The start button then either sets out at once or hands the pupil
 * to the difficulty panel, depending on the records of the slot.
 */
namespace Game;

/// <summary>Who sets out? Whoever is chosen steps into the moonlight and says a word.</summary>
public sealed class CharacterPanelManager : TitlePanel
{
    /// <summary>
    /// A place in Catalogue.Characters and in characterSelectButtons alike. The buttons are one
    /// more than the characters, and Pupil can only be read for a place that has a character.
    /// </summary>
    private int selectedCharacterIndex;

    public required PupilSheet Sheet { get; init; }

    /// <summary>Where the pupil stands, the pupil, and what brings one there.</summary>
    public required SceneObject Roof { get; init; }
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
        var story = PaperNote.Make(
            "Story", UIRect.Box(910, 250, 890, 300, Anchors.TopRight), dark: 0,
            new SceneObject("Text") { Rect = UIRect.Fill(70, 50, 100, 50), Components = [tale] });
        var storyBtn = new Button { OnClick = story.Open };
        var start = SetOutButton.Make(UIRect.Box(1400, 880, 440, 124, Anchors.BottomRight));
        var (figure, gestures) = (new FigureSprite("pupil-wren"), new Animator());
        // Does not play by itself, because Select starts it for each pupil it shows.
        var entrance = new SlideInUI { direction = SlideDirection.LeftToRight, slideDistance = 80, duration = 0.3f, playOnEnable = false };
        var bubble = Bubble(message);
        // Keeps the order of the catalogue, so portrait i belongs to character i. Three characters
        // give four portraits, the last made from null.
        CharacterSelectBtn[] portraits = [.. Game.Catalogue.Characters.Append(null).Select(CharacterSelectBtn.Make)];
        var panel = new CharacterPanelManager
        {
            Sheet = PupilSheet.Make(storyBtn), characterFullBodyImage = figure, Gestures = gestures,
            characterSprite = entrance, characterMsgPanel = bubble, characterMsgTxt = message,
            Roof = new("Roof")
            {
                Rect = UIRect.Box(430, 812, 0, 0, Anchors.Left),
                Children =
                [
                    new("Pupil") { Rect = new(), Components = [entrance], Children = [new("Figure") { Rect = new(), LocalScale = new(2.46f), Components = [figure, gestures] }] },
                    bubble,
                ],
            },
            characterStoryPanel = story, characterStoryTxt = tale, characterSelectButtons = portraits, startButton = start,
        };
        start.targetButton.Clicked = panel.OnStartGame;
        for (var i = 0; i < portraits.Length; i++)
        {
            // Each handler needs a copy of its own. Had they captured i, all would see its final
            // value: with four portraits, each press would call Choose(4).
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
                panel.Roof,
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
        // Locks are read from the slot each time, since another slot or a new record can change
        // them. Select(0) comes before the base call, so the default focus is already on the first
        // portrait.
        for (var i = 0; i < characterSelectButtons.Length; i++) characterSelectButtons[i].SetLocked(!Game.Saves.Slot.IsUnlocked(i));
        Select(0);
        base.RefreshFocus();
    }

    /// <summary>
    /// The roof follows the ridge of the title's picture in height only, frame by frame; its
    /// sideways place stays as Make set it.
    /// </summary>
    protected override void OnLateUpdate() => Roof.Position = Roof.Position with { Y = Title.Picture.RidgeHeight };

    private void Choose(int index)
    {
        // A second press on the same portrait must not start the entrance and the bubble again.
        if (index == selectedCharacterIndex)
        {
            LeadOn();
            return;
        }
        AudioController.PlayUISound(AudioController.Sounds.rewardSelect, 0.8f);
        Select(index);
        // Sound and gesture belong to the player's choice. RefreshFocus calls Select directly, so
        // opening the panel brings neither.
        Gestures.SetTrigger("Positive");
    }

    /// <summary>Whoever presses a key on the chosen one wants to set out.</summary>
    private void LeadOn()
    {
        // With the mouse in hand a second press does nothing. Other devices get the focus moved to
        // the start button, if there is a focus manager.
        if (Game.Controls.Device != eInputDevice.Mouse) UIFocusManager.Instance?.RequestFocus(startButton);
    }

    private void Select(int index)
    {
        // Set first, because Pupil reads it in all that follows.
        selectedCharacterIndex = index;
        for (var i = 0; i < characterSelectButtons.Length; i++)
        {
            characterSelectButtons[i].SetSelected(i == index);
            // Moves along with the choice, so exactly one portrait is the default.
            characterSelectButtons[i].SetDefaultFocus(i == index);
        }
        var code = Pupil.CodeName;
        characterFullBodyImage.Drawing = Pupil.Figure;
        characterMsgTxt.Text = Texts["CharacterSO/PlayerCharacter_Message_" + code];
        characterStoryTxt.Text = Texts["CharacterSO/PlayerCharacter_Story_" + code];
        characterStoryPanel.Close(); // BACK can be pressed beside it
        characterSprite.PlayAnimation();
        characterMsgPanel.LocalScale = Vector2.Zero;
        // A bubble still growing from the last choice would go on changing the scale. The old
        // tweens have to go before the new one is made, or it would be killed with them.
        Session.Current.Tweens.KillAllOf(characterMsgPanel);
        // Waits 0.25 seconds while the entrance takes 0.3, so the bubble opens just as the pupil
        // arrives and is full after 0.55.
        characterMsgPanel.ScaleTo(1, 0.3f).Delay(0.25f).Ease(Ease.OutBack);
        Sheet.Show(Pupil);
        Log.Info($"선택된 캐릭터: {index}");
    }

    private void OnStartGame()
    {
        Log.Info($"게임 시작! 캐릭터: {selectedCharacterIndex}");
        // A highest watch below zero means there is no difficulty to ask for, so the pupil sets
        // out straight away. From zero on, the difficulty panel comes first.
        if (Game.Saves.Slot.HighestWatch(Pupil.ID) < 0)
        {
            Gestures.SetTrigger("Success");
            Title.SetOut(Pupil, star: characterSprite);
            return;
        }
        // Given before the panel opens, so that it already knows whose difficulty it asks for.
        Title.difficultyPanelManager.Pupil = Pupil;
        Title.OpenPanel(Title.difficultyPanelManager);
    }

    /// <summary>Grows downwards with the text.</summary>
    private static SceneObject Bubble(Label message) => new("Message")
    {
        Rect = new() { Pivot = new(0.7f, 1), AnchoredPosition = new(-69, 732), SizeBeyondAnchors = new(430, 110) },
        Components = [new Image("hud-bubble"), new ColumnLayout { FitsHeight = true, Padding = new(34, 32) }],
        Children =
        [
            new("Words") { Rect = new() { SizeBeyondAnchors = new(362, 0) }, Components = [message] },
            new("Tail")
            {
                Rect = new() { Anchor = Anchors.Bottom, IgnoresLayout = true, AnchoredPosition = new(91, -22), SizeBeyondAnchors = new(72, 64) },
                Components = [new Image("hud-bubble-tail")],
            },
        ],
    };
}
