namespace Game;

/// <summary>Leads from the end of a run back to the title, as long as the screen in between is missing.</summary>
public sealed class Bridge : Component
{
    public required Label verdict { get; init; }

    /// <summary>Takes the place of the screen that ends a run: says how it went, and leads on.</summary>
    public static SceneObject Instead(UIBattleResultPanel screen)
    {
        var verdict = new Label { Style = TextStyles.Heading with { Size = 50, Color = TextStyles.BrightPaper } };
        return new("Result")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [new Canvas(CanvasKind.Overlay), screen, new Bridge { verdict = verdict }],
            Children =
            [
                new("Verdict")
                {
                    Rect = UIRect.Box(400, 330, 1120, 248),
                    Components = [new Image("hud-brush"), new Stamp()],
                    Children = [new("Words") { Rect = UIRect.At(0, 0, 1000, 80), Components = [verdict] }],
                },
            ],
        };
    }

    protected override void OnEnable()
    {
        var result = Object.Get<UIBattleResultPanel>()!.brpType;
        verdict.Term = result == eResultType.Clear ? "CommonUI/Result_Successful" : "CommonUI/Result_Failed";
        After(1.8f, () =>
        {
            var game = GameDataManager.instance;
            game.Saves.Slot.UnlockCharacterCheck(result);
            game.Run.End();
            game.returnTitleType = eReturnTitleType.Character;
            FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.TitleScene);
        });
    }
}
