namespace Game;

/// <summary>Leads from the title through three battles, as long as there is no map to walk on.</summary>
public sealed class ThreeBattles : Component
{
    /// <summary>The pupils side by side, for any canvas; a click sets out with one of them.</summary>
    public static SceneObject ChoosePupil()
    {
        var pupils = GameDataManager.instance.CharacterSOs;
        return new("Pupils")
        {
            Rect = UIRect.Fill(),
            Children = [.. pupils.Select((pupil, i) => new SceneObject(pupil.CodeName)
            {
                Rect = UIRect.Box(150 + 410 * i, 260, 390, 560),
                Components = [new Button { OnClick = () => SetOut(pupil) }],
                Children =
                [
                    new("Figure") { Rect = new() { AnchoredPosition = new(0, -160) }, LocalScale = new(1.8f), Components = [new FigureSprite(pupil.Figure)] },
                    new("Name") { Rect = new() { AnchoredPosition = new(0, -230), SizeBeyondAnchors = new(360, 60) }, Components = [new Label { Term = "CharacterSO/PlayerCharacter_Name_" + pupil.CodeName, Style = TextStyles.PanelHeading }] },
                ],
            })],
        };
    }

    /// <summary>Takes the place of the screens that follow a battle: when it is shown, it leads on.</summary>
    public static SceneObject Instead(Component screen) => new(screen.GetType().Name) { Active = false, Components = [screen, new ThreeBattles()] };

    protected override void OnEnable()
    {
        var game = GameDataManager.instance;
        if (BattleSystem.instance!.CurrentResultState == eResultState.Won)
        {
            game.SavePlayerStat(-1);
            game.SaveStageProgressData();
            if (game.stageProgressData.currentNodeIndex < 3)
            {
                EnterBattle();
                return;
            }
        }
        game.ProgressEnd();
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.TitleScene);
    }

    private static void SetOut(PlayerCharacterSO pupil)
    {
        var game = GameDataManager.instance;
        game.SelectGameSlot(0);
        game.ProgressRestart(pupil.ID, abyssLevel: 0);
        EnterBattle();
    }

    private static void EnterBattle()
    {
        var game = GameDataManager.instance;
        game.mapDataSave = new Map();
        game.currentNode = NodeType.Enemy;
        game.stageProgressData.currentNodeIndex++;
        FadeSceneManager.Instance.LoadSceneWithFade(BattleScene.Name);
    }
}
