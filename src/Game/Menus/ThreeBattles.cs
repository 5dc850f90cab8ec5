/*
 * Leads a run through battles in a row without a map. ChoosePupil shows the cards; a click goes
 * through SetOut, which restarts the progress, to EnterBattle, which counts the battle and loads
 * its scene. Instead wraps a screen that follows a battle, so that showing it runs OnEnable, which
 * either enters the next battle or ends the run and returns to the title. The count lives in
 * stageProgressData.currentNodeIndex, not here.
 */
namespace Game;

/// <summary>Leads from the title through three battles, as long as there is no map to walk on.</summary>
public sealed class ThreeBattles : Component
{
    /// <summary>The pupils side by side; a click sets out with one of them.</summary>
    public static SceneObject ChoosePupil(out Button back)
    {
        // Handed out without an action, so that the caller can decide where it leads.
        back = WordButton.Edge("CommonUI/Btn_Back", 988);
        back.Object.Add(new FocusableButton { targetButton = back });
        return new("Pupils")
        {
            Active = false,
            Rect = UIRect.Fill(),
            Components = [new Image { Color = Color.Hex("#141030").WithAlpha(0.18f) }],
            Children = [.. GameDataManager.instance.CharacterSOs.Select(Pupil), back.Object],
        };
    }

    /// <summary>Takes the place of the screens that follow a battle: when it is shown, it leads on.</summary>
    public static SceneObject Instead(Component screen) => new(screen.GetType().Name) { Active = false, Components = [screen, new ThreeBattles()] };

    protected override void OnEnable()
    {
        var game = GameDataManager.instance;
        // Needs a living BattleSystem, so this may only be shown while a battle's scene is there.
        // Any result but a win skips the saving and ends the run.
        if (BattleSystem.instance!.CurrentResultState == eResultState.Won)
        {
            game.SavePlayerStat(-1);
            game.SaveStageProgressData();
            // EnterBattle has already counted the battle just won. From a start at 0 the index is
            // 1 after the first win and 2 after the second, so another follows; after the third it
            // is 3 and the run ends.
            if (game.stageProgressData.currentNodeIndex < 3)
            {
                EnterBattle();
                return;
            }
        }
        game.ProgressEnd();
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.TitleScene);
    }

    private static SceneObject Pupil(PlayerCharacterSO pupil, int place)
    {
        var choose = new Button { OnClick = () => SetOut(pupil) };
        // Cards are 410 wide with gaps of 20: place 0 begins at 110, place 3 at 1400 and ends at
        // 1810. Each slides in 0.06 seconds after the one before.
        return new(pupil.CodeName)
        {
            Rect = UIRect.Box(110 + 430 * place, 150, 410, 720),
            Components =
            [
                new Image("hud-panel-lacquer"), choose, new FocusableButton { targetButton = choose }, new UIButtonAnimation { focusScale = 1.05f },
                new CanvasGroup(), new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f, delay = 0.06f * place },
            ],
            Children =
            [
                new("Moon") { Rect = UIRect.At(0, 60, 420, 420), Components = [new Image("fx-halo")] },
                new("Figure") { Rect = new() { AnchoredPosition = new(0, -140) }, LocalScale = new(1.5f), Components = [new FigureSprite(pupil.Figure), new Animator()] },
                new("Name") { Rect = UIRect.At(0, -220, 340, 60), Components = [new Label { Term = "CharacterSO/PlayerCharacter_Name_" + pupil.CodeName, Style = TextStyles.Heading with { Size = 50 } }] },
                new("Class") { Rect = UIRect.At(0, -284, 340, 44), Components = [new Label { Term = "CharacterSO/PlayerCharacter_MyClass_" + pupil.CodeName, Style = TextStyles.Caption }] },
            ],
        };
    }

    private static void SetOut(PlayerCharacterSO pupil)
    {
        var game = GameDataManager.instance;
        // The slot is chosen before the restart, and EnterBattle comes last because it counts up
        // the progress of the new run. Every pupil uses slot 0.
        game.SelectGameSlot(0);
        game.ProgressRestart(pupil.ID, abyssLevel: 0);
        EnterBattle();
    }

    private static void EnterBattle()
    {
        var game = GameDataManager.instance;
        // Each battle gets an empty map, and its kind is set before the scene loads.
        game.mapDataSave = new Map();
        game.currentNode = NodeType.Enemy;
        game.stageProgressData.currentNodeIndex++;
        FadeSceneManager.Instance.LoadSceneWithFade(BattleScene.Name);
    }
}
