/*
 * Builds and plays the page that presents a newly opened pupil. Make assembles it inactive, with
 * the pieces that move kept as properties. Introduce fills in the pupil, activates the page, waits
 * for the staged entrance in PlayBRPNCPanel, gives the keys to the confirm button and waits for
 * its click. UIBattleResultPanel runs it after the pages for wards and relics, and brings its own
 * panel back once Introduce has ended.
 */
namespace Game;

/// <summary>Introduces a pupil who can be played from now on.</summary>
public sealed class UIBRPNCPanel : Component
{
    /// <summary>
    /// Length of each of the four stages of the entrance, and of most moves within them. Raising it
    /// delays the moment when the button gets the keys by four times as much.
    /// </summary>
    private const float MoveTime = 0.5f;

    private readonly PopupFocusManager keys = new();
    /// <summary>
    /// Set by the confirm button and read by Introduce. A click that comes during the entrance is
    /// kept, and the wait then ends as soon as it is reached.
    /// </summary>
    private bool isSeen;

    /// <summary>
    /// Covers the whole page at first and fades away in the first stage.
    /// </summary>
    public required Image brpNCWhiteBgImg { get; init; }
    public required Label brpNCTitleTxt { get; init; }
    public required Image brpNCBgFillImg { get; init; }

    /// <summary>The pupil, and its shadow on the band.</summary>
    public required FigureSprite brpNCCharacterImg { get; init; }
    public required FigureSprite brpNCBgCharacterImg { get; init; }
    /// <summary>
    /// Sits on the figure alone, so the shadow does not join in the gesture.
    /// </summary>
    public required Animator Gestures { get; init; }
    /// <summary>
    /// Moves the parent of the figure. The slide therefore does not touch the scale of the figure
    /// or what its Animator does.
    /// </summary>
    public required SlideInUI Entrance { get; init; }
    public required Particles brpNCEff { get; init; }
    public required SlideInUI brpNCNamePanel { get; init; }
    public required Label brpNCNameTxt { get; init; }
    public required Label brpNCClassTxt { get; init; }
    public required Image brpNCClassIconImg { get; init; }
    public required SlideInUI brpNCConfirmCG { get; init; }
    public required Button brpNCConfirmBtn { get; init; }

    public static UIBRPNCPanel Make()
    {
        var white = new Image();
        var band = new Image("hud-banner-wide");
        var title = new Label { Term = "Battle/Result_NewCharacter_Title", Style = TextStyles.Heading with { Size = 66, Color = TextStyles.BrightPaper } };
        // Figure and shadow start with the same drawing, which SetBRPNCPanel replaces on both. The
        // flash colour makes the shadow a red shape.
        var (figure, shadow, gestures) = (new FigureSprite("pupil-flint"), new FigureSprite("pupil-flint") { Look = new() { Flash = Color.Hex("#b03428") } }, new Animator());
        // It must not play on enabling: the page becomes active a full second before the pupil's
        // turn comes.
        var entrance = new SlideInUI { direction = SlideDirection.RightToLeft, slideDistance = 270, duration = MoveTime, easeType = Ease.OutBack, playOnEnable = false };
        var names = ResultScreen.Rise(83);
        // One object in two roles: a component of the button, and the property through which the
        // last stage starts it.
        var okEntrance = ResultScreen.Rise(119);
        var name = new Label { Style = TextStyles.CardName with { Size = 84 } };
        var line = new Label { Style = TextStyles.OnPaper with { Size = 30, IsBold = true } };
        var weapon = new Image { KeepsShape = true };
        var ok = WordButton.Red("CommonUI/Btn_Confirm", UIRect.Box(800, 930, 320, 104, Anchors.Bottom), letters: 36);
        ok.Object.Add(okEntrance);
        ok.Object.Add(new FocusableButton());
        // PlaysAtOnce is off because the petals wait for the last stage, when PlayBRPNCPanel
        // starts them.
        var petals = new Particles
        {
            Pictures = [Assets.Picture("fx-petal"), Assets.Picture("hud-star")], PlaysAtOnce = false, Loops = true, Rate = 9,
            Area = new(1900, 40), Center = new(0, 540), Direction = (250, 290), Speed = (90, 190), Sway = 40,
            Spin = (-90, 90), Life = (4, 7), Size = (16, 34),
        };
        var panel = new UIBRPNCPanel
        {
            brpNCWhiteBgImg = white, brpNCTitleTxt = title, brpNCBgFillImg = band, brpNCCharacterImg = figure,
            brpNCBgCharacterImg = shadow, Gestures = gestures, Entrance = entrance, brpNCEff = petals,
            brpNCNamePanel = names, brpNCNameTxt = name, brpNCClassTxt = line, brpNCClassIconImg = weapon, brpNCConfirmCG = okEntrance, brpNCConfirmBtn = ok,
        };
        // Can only be set here, since the handler needs the finished panel, and the panel needs
        // the button for its creation.
        ok.Clicked = () => panel.isSeen = true;
        // The new object needs no variable: the panel is one of its components and reaches it
        // through Object.
        _ = new SceneObject("New pupil")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [panel, panel.keys],
            Children =
            [
                new("Band")
                {
                    // The anchors span the parent's width but share one height. So the band is 80
                    // wider than its parent, and 560 is its whole height.
                    Rect = new() { AnchorMin = Anchors.Left, AnchorMax = Anchors.Right, AnchoredPosition = new(0, -30), SizeBeyondAnchors = new(80, 560) },
                    Components = [band],
                    Children =
                    [
                        new("Shadow")
                        {
                            // The shadow is about 1.3 times as large as the figure (3.74 to 2.86)
                            // and would stick out of the band. The mask cuts it off, 30 short of
                            // the upper and lower edge.
                            Rect = UIRect.Fill(0, 30, 0, 30),
                            Components = [new Mask()],
                            Children = [new("Figure") { Rect = UIRect.At(-402, -560, 0, 0), LocalScale = new(3.74f), Components = [shadow] }],
                        },
                    ],
                },
                new("Heading") { Rect = UIRect.Box(260, 118, 1400, 90), Components = [title] },
                new("Petals") { Rect = UIRect.Fill(), Components = [petals] },
                new("Pupil")
                {
                    Rect = UIRect.At(-402, -527, 0, 0),
                    Components = [entrance],
                    Children = [new("Figure") { Rect = new(), LocalScale = new(2.86f), Components = [figure, gestures] }],
                },
                new("Names")
                {
                    Rect = UIRect.Box(1238, 447, 600, 300),
                    Components = [names, new Image("hud-panel-paper")],
                    Children =
                    [
                        new("Name") { Rect = UIRect.At(0, 72, 520, 110), Components = [name] },
                        new("Weapon") { Rect = UIRect.At(0, -28, 64, 64), Components = [weapon] },
                        new("Class") { Rect = UIRect.At(0, -94, 520, 50), Components = [line] },
                    ],
                },
                ok.Object,
                new("White") { Rect = UIRect.Fill(), Components = [white] },
            ],
        };
        return panel;
    }

    /// <summary>Until the player has seen enough.</summary>
    public Steps Introduce(PlayerCharacterSO pupil)
    {
        // Filled in before the page becomes active, so that the starting drawing and the empty
        // labels are not seen.
        SetBRPNCPanel(pupil);
        Object.Active = true;
        yield return Start(PlayBRPNCPanel());
        // The keys reach the button only after the entrance, when it has come in. There is no
        // neighbour to the left or right to move to.
        keys.SetPopupFocus(brpNCConfirmBtn.Object.Get<FocusableButton>()!, left: null, right: null);
        yield return Wait.Until(() => isSeen);
        Object.Active = false;
    }

    private void SetBRPNCPanel(PlayerCharacterSO pupil)
    {
        // CodeName is part of three text keys: name, class and weapon. A new pupil needs an entry
        // for each, and the weapon's text also goes by the pupil's CodeName, not by one of the
        // weapon.
        brpNCNameTxt.Term = "CharacterSO/PlayerCharacter_Name_" + pupil.CodeName;
        // Two texts are joined here, so the label gets finished Text instead of a single Term.
        brpNCClassTxt.Text = $"{Texts["CharacterSO/PlayerCharacter_MyClass_" + pupil.CodeName]} / {Texts["WeaponSO/Weapon_DisplayName_" + pupil.CodeName]}";
        // A pupil without a WeaponSO leaves the picture null.
        brpNCClassIconImg.Picture = pupil.WeaponSO?.Icon;
        brpNCCharacterImg.Drawing = brpNCBgCharacterImg.Drawing = pupil.Figure;
    }

    /// <summary>
    /// Four stages of half a second: heading, band, pupil with shadow, then names, button and
    /// petals. Each wait starts the next stage, and Introduce goes on after two seconds.
    /// </summary>
    private Steps PlayBRPNCPanel()
    {
        // Band, shadow and heading are set to nothing first, because the tweens of the stages only
        // name where they end.
        brpNCBgFillImg.Fill = 0;
        brpNCBgCharacterImg.Color = brpNCBgCharacterImg.Color.WithAlpha(0);
        brpNCTitleTxt.Object.LocalScale = Vector2.Zero;
        brpNCTitleTxt.Object.ScaleTo(1, MoveTime).Ease(Ease.OutBack);
        // Shorter than the stage, so the white is gone 0.2 seconds before the band begins to fill.
        brpNCWhiteBgImg.FadeTo(0, 0.3f);
        yield return Wait.Seconds(MoveTime);

        brpNCBgFillImg.FillTo(1, MoveTime);
        yield return Wait.Seconds(MoveTime);

        AudioController.PlaySound(AudioController.Sounds.rewardGet);
        brpNCBgCharacterImg.FadeTo(1, MoveTime);
        Entrance.PlayAnimation();
        Gestures.SetTrigger("Positive");
        yield return Wait.Seconds(MoveTime);

        brpNCNamePanel.PlayAnimation();
        brpNCConfirmCG.PlayAnimation();
        brpNCEff.Play();
        yield return Wait.Seconds(MoveTime);
    }
}
