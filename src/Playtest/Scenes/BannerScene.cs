/*
 * Makes the banners once, then puts them on one canvas together with buttons that set them off.
 * Each button's action holds on to the banner it drives, so a press calls straight into that
 * object. A new banner has to be made, given a button and listed among the children.
 */
namespace Playtest;

/// <summary>The banners of a battle, each at the press of a button.</summary>
internal static class BannerScene
{
    public static IEnumerable<SceneObject> Build()
    {
        // The buttons and the child list must use these same instances, or a press would play a
        // banner that isn't in the scene.
        var (turn, lord, sweep, blood) = (Banners.Turn(), Banners.Boss(), Banners.CleanSweep(), BloodFramePanel.Make());
        yield return new("Camera") { Components = [new Camera { Background = Color.Hex("#3b6c8d") }, new CameraMoxa()] };
        yield return new("Banners")
        {
            Rect = new(),
            Components = [new Canvas(CanvasKind.Camera)],
            Children =
            [
                TestScene.Button(0, "Battle/Turn_Panel_Player", () => turn.OpenTurnPanel(eTurnState.PlayerTurn)),
                TestScene.Button(1, "Battle/Turn_Panel_Enemy", () => turn.OpenTurnPanel(eTurnState.EnemyTurn)),
                TestScene.Button(2, "Battle/Turn_ExtraShot", () => turn.OpenExtraShotPanel(null)),
                TestScene.Button(3, "Battle/CleanSweep_Title", () => sweep.OpenCleanSweepGold(15)),
                TestScene.Button(4, "EnemyName/Name_33001", () =>
                {
                    // The lord's number goes in before the banner is made active.
                    lord.SetBossTurnInfo(33001);
                    lord.Object.Active = true;
                }),
                TestScene.Button(5, "InfoDesc/Title_Health", () => blood.BloodPulse(new SaveStats(50, 3))),
                TestScene.Button(6, "PatternNameDesc/Keyword_Bleeding", blood.LoopPulse),
                turn.Object, lord.Object, sweep.Object, blood.Object,
            ],
        };
    }
}
