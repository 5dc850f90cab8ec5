namespace Playtest;

/// <summary>What the curtain can do beside leading to another scene: begin this one anew, bring a second one, and take it away again.</summary>
internal static class CurtainScene
{
    private const string Guest = "Guest";

    public static IEnumerable<SceneObject> Build()
    {
        Scenes.Define(Guest, static () => [Paper("pupil-flint", new(2, -1))]);
        var curtain = FadeSceneManager.Instance;
        return
        [
            TestScene.Camera(),
            Paper("pupil-wren", new(Rng.Looks.Range(-5, 0), -1)), // begun anew, she stands elsewhere
            new("Buttons")
            {
                Rect = new(),
                Components = [new Canvas(CanvasKind.Camera)],
                Children =
                [
                    TestScene.Button(0, "CommonUI/Btn_Back", () => curtain.ReloadCurrentScene()),
                    TestScene.Button(1, "CommonUI/Btn_Take", () => curtain.LoadAdditiveWithFade(Guest)),
                    TestScene.Button(2, "CommonUI/Btn_GiveBack", () => curtain.UnloadAdditiveWithFade(Guest)),
                ],
            },
        ];
    }

    private static SceneObject Paper(string pupil, Vector2 place) => new(pupil) { LocalPosition = place, Components = [new FigureSprite(pupil), new Animator()] };
}
