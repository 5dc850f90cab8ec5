namespace Game;

/// <summary>Leads from a battle back to the map, as long as the screens in between are missing.</summary>
public sealed class Bridge : Component
{
    public required Label verdict { get; init; }
    public required Label coins { get; init; }
    public required SceneObject purse { get; init; }

    /// <summary>Takes the place of the screens that follow a battle: says how it ended, and leads on.</summary>
    public static SceneObject Instead(Component screen)
    {
        var verdict = new Label { Style = TextStyles.Heading with { Size = 50, Color = TextStyles.BrightPaper } };
        var coins = new Label { Style = TextStyles.Figure with { Size = 66 }, Align = TextAlign.Left, Wraps = false };
        var purse = new SceneObject("Purse")
        {
            Rect = UIRect.At(0, -48, 300, 92),
            Children = [new("Coin") { Rect = UIRect.At(-70, 0, 80, 80), Components = [new Image("hud-coin")] }, new("Coins") { Rect = UIRect.At(84, 2, 200, 80), Components = [coins] }],
        };
        return new(screen.GetType().Name)
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Overlay), screen, new Bridge { verdict = verdict, purse = purse, coins = coins }],
            Children =
            [
                new("Verdict")
                {
                    Rect = UIRect.Box(400, 330, 1120, 248),
                    Components = [new Image("hud-brush"), new Stamp()],
                    Children = [new("Words") { Rect = UIRect.At(0, 0, 1000, 80), Components = [verdict] }, purse],
                },
            ],
        };
    }

    protected override void OnEnable()
    {
        var game = GameDataManager.instance;
        var state = BattleSystem.instance!.CurrentResultState;
        var hasWon = state == eResultState.Won;
        verdict.Term = hasWon ? "Battle/RewardPanel_Open_Title" : state == eResultState.Clear ? "CommonUI/Result_Successful" : "CommonUI/Result_Failed";
        coins.Text = "+" + Object.Get<UIBattleRewardPanel>()?.brpGoldVal;
        purse.Active = hasWon;
        if (hasWon)
        {
            verdict.Object.Rect!.AnchoredPosition += new Vector2(0, 38);
            game.Run.ClearNode();
            AudioController.PlaySound(new("getGold"));
        }
        Start(LeadOn(hasWon));
    }

    private static Steps LeadOn(bool goesOn)
    {
        yield return Wait.Seconds(1.8f);
        if (!goesOn)
        {
            var game = GameDataManager.instance;
            game.Saves.Slot.UnlockCharacterCheck(BattleSystem.instance!.CurrentResultState == eResultState.Clear ? eResultType.Clear : eResultType.Fail);
            game.Run.End();
            game.returnTitleType = eReturnTitleType.Character;
        }
        FadeSceneManager.Instance.LoadSceneWithFade(goesOn ? GameDataManager.MapScene : GameDataManager.TitleScene);
    }
}
