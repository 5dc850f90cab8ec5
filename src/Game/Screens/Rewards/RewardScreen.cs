/*
 * Builds the whole object tree of the reward screen and wires its parts to one panel. Make lets
 * Opening, Choice and SatchelResult.Make build their own trees, then hangs the objects of the
 * returned components under one root, "Reward". Root, opening and choice start inactive, and
 * waking the root is what sets the rewards going: the OnEnable of UIBattleRewardPanel starts the
 * sequence, in which RewardOpening.Play and RewardChoice.Offer switch on their own objects. No
 * state is kept here, so each call yields a new, separate tree.
 */
namespace Game;

/// <summary>The template of the rewards: the place of the fight, dimmed, and on it first what was won, then what can be taken.</summary>
public static class RewardScreen
{
    public static UIBattleRewardPanel Make()
    {
        var (dark, opening, choice, result) = (new Image { Color = TextStyles.Night }, Opening(), Choice(), SatchelResult.Make());
        var panel = new UIBattleRewardPanel { Dark = dark, Opening = opening, Choice = choice, uiResultDeckPanel = result };
        // The root has to start inactive, because the panel begins to hand out rewards as soon as
        // it is enabled, and the caller must set brpGoldVal before that. The ground stops short by
        // InfoStrip.Height, which keeps its Catcher off that band.
        _ = new SceneObject("Reward")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [panel],
            Children = [new("Ground") { Rect = UIRect.Fill(0, InfoStrip.Height, 0, 0), Components = [new Catcher()] }, opening.Object, choice.Object, result.Object],
        };
        // The dimming image is no child of "Reward", so hiding the root does not hide it; the
        // panel switches its object on by itself.
        InfoStrip.Behind(dark);
        return panel;
    }

    private static RewardOpening Opening()
    {
        var light = Color.Hex("#ffcf7a");
        var rays = new SceneObject("Light")
        {
            Rect = UIRect.At(0, -20, 0, 0),
            Children =
            [
                new("Rays")
                {
                    // 6f / 360 turns a second are six degrees a second, thus one full turn in a
                    // minute.
                    Rect = UIRect.At(0, 0, 1700, 1700),
                    Components = [new Image("fx-rays") { Color = light.WithAlpha(0.22f), Glows = true }, new Spin { TurnsPerSecond = 6f / 360 }],
                },
                new("Glow") { Rect = UIRect.At(0, 0, 1240, 1240), Components = [new Image("fx-light") { Color = light.WithAlpha(0.35f), Glows = true }] },
            ],
        };
        var heading = new Label { Term = "Battle/RewardPanel_Open_Title", Style = TextStyles.Heading with { Size = 66, Color = TextStyles.BrightPaper }, Wraps = false };
        // RewardOpening.Play writes the text, a plus sign and the amount. Aligned left, it begins
        // beside the coin however many digits follow.
        var coins = new Label { Style = TextStyles.Figure with { Size = 56 }, Align = TextAlign.Left, Wraps = false };
        var coin = new SceneObject("Coin") { Rect = UIRect.At(-74, 0, 76, 76), Components = [new Image("hud-coin")] };
        // Sits on "Line", the parent of coin and number, so that one fade and one change of scale
        // in RewardOpening.Play hold for both.
        var gold = new CanvasGroup();
        // Kept in a variable because RewardOpening.Play hides this row when there is no relic to
        // expect.
        var relic = Row(
            "Relic", "Battle/RewardPanel_Open_Relic",
            new SceneObject("Chest") { Rect = UIRect.At(0, 0, 116, 116), Components = [new Image("map-treasure") { KeepsShape = true }] });
        // Added to the relic row and not to the list, so that the line vanishes together with the
        // row. Its 100 is half the row's height of 200, which puts it on the edge of the row.
        relic.Add(new SceneObject("Line") { Rect = UIRect.At(0, 100, 400, 3), Components = [new Image { Color = Color.Hex("#dcc79c") }] });
        // The height of 0 is only a start: FitsHeight leaves it to the column, whose rows are 200
        // high each.
        var list = new SceneObject("List")
        {
            Rect = UIRect.At(0, -65, 520, 0),
            Components = [new Image("hud-panel-paper"), new ColumnLayout { FitsHeight = true }],
            Children = [Row("Ward", "Battle/RewardPanel_Open_Deck", Fan()), relic],
        };
        var press = PressAnywhere.Make();
        var opening = new RewardOpening
        {
            brpOpenTxt = heading, brpOpenEff = rays, brpOpenListPanel = list, brpOpenRelicItem = relic, brpGoldCG = gold, brpGoldTxt = coins, Coin = coin, Press = press,
        };
        _ = new SceneObject("Opening")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [opening],
            Children =
            [
                rays,
                new("Heading") { Rect = UIRect.Box(210, 130, 1500, 102), Components = [heading] },
                new("Coins")
                {
                    Rect = UIRect.Box(860, 252, 200, 80),
                    Children =
                    [
                        new("Line") { Rect = UIRect.Fill(), Components = [gold], Children = [coin, new("Number") { Rect = UIRect.Fill(78, 0, -200, 0), Components = [coins] }] },
                    ],
                },
                list,
                press.Object,
            ],
        };
        return opening;

        // Picture and words share a width of 520, which is 260 to each side of the middle. The
        // words, 270 wide around 85, reach from -50 to 220; the picture is centred on -154, so a
        // chest 116 wide ends at -96 and leaves a gap.
        static SceneObject Row(string name, string term, SceneObject picture) => new(name)
        {
            Rect = new() { SizeBeyondAnchors = new(520, 200) },
            Children =
            [
                new("Picture") { Rect = UIRect.At(-154, 0, 0, 0), Children = [picture] },
                new("Words")
                {
                    Rect = UIRect.At(85, 0, 270, 120),
                    Components = [new Label { Term = term, Style = TextStyles.OnPaper with { Size = 32, IsBold = true }, Align = TextAlign.Left }],
                },
            ],
        };
    }

    /// <summary>Three wards, as one holds cards.</summary>
    private static SceneObject Fan()
    {
        // The ward of the middle comes last among the children, so that it is drawn over the two
        // beside it.
        return new("Fan") { Rect = UIRect.At(0, 0, 0, 0), Children = [Ward("ward-basic", "sym-10000", -1), Ward("ward-uncommon", "sym-10001", 1), Ward("ward-common", "sym-10010", 0)] };

        // A side of -1 gives x -26, y -4 and a tilt of 14, a side of 1 gives 26, -4 and -14, and 0
        // stays upright in the middle. Math.Abs lets both outer wards sink equally.
        static SceneObject Ward(string paper, string sign, int side) => DrawnWard.Make(paper, sign, UIRect.At(26 * side, -4 * Math.Abs(side), 112, 146), -14 * side);
    }

    private static RewardChoice Choice()
    {
        // Has no term yet: RewardChoice.Open sets one for each offer.
        var heading = new Label { Style = TextStyles.Heading with { Size = 58, Color = TextStyles.BrightPaper }, Wraps = false, FitsText = true };
        // The place given to the skip button is where it rests. RewardChoice.OnCreate reads its X
        // once and measures from there how far the button slides in and out.
        var (skip, get) = (WordButton.Edge("CommonUI/Btn_Skip", 975), WordButton.Red("CommonUI/Btn_Take", UIRect.Box(790, 936, 340, 108, Anchors.Bottom), letters: 36));
        var (group, row) = (get.Object.Add(new CanvasGroup()), new ToggleGroup());
        foreach (var button in new[] { skip, get })
        {
            // RewardChoice fetches this component from the take button to set the default focus
            // and to lead keys and pad there; without it those calls would meet null.
            button.Object.Add(new FocusableButton());
            button.Object.Add(new HoverEffectButton { isHeard = true });
        }
        var choice = new RewardChoice
        {
            Heading = heading, Row = row, SkipBtn = skip, GetBtn = get, GetGroup = group,
            UpgradeHint = DescriptionManager.UpgradeHint(UIRect.Box(1410, 982, 440, 60, Anchors.Bottom)),
        };
        // With no card chosen the condition can hold. Once one of several free cards is chosen,
        // CanChooseAnew is true and the condition fails, since going back then means
        // RewardChoice.ChooseAnew. A single given card is chosen too, but its toggle is not
        // interactable, so the condition can hold again.
        skip.Object.Add(ShortcutIcon.Make(
            eControllerKey.EastButton, eKeyboardKey.Backspace, new(114, 50),
            () => UIFocusManager.IsHeard && UIFocusManager.Instance!.CurrentFocusType == eUIFocusType.Main && !choice.CanChooseAnew));
        _ = new SceneObject("Choice")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [choice],
            Children =
            [
                new("Heading") { Rect = UIRect.At(0, 383, 0, 0), Components = [heading, new Legible(), new Catcher()] },
                new("Offers") { Rect = UIRect.At(0, -6, 0, 0), Components = [row] },
                skip.Object, get.Object, choice.UpgradeHint,
            ],
        };
        return choice;
    }
}
