/*
 * Runs the seal drawing game in an endless round. The Beginning calls Trace, which gives the game
 * a callback for its end; the callback plays a sound, shows a check or a cross, and after LookTime
 * hides it and calls Trace again.
 */
namespace Playtest;

/// <summary>A seal to trace, again and again. Between two of them stands how the last one ended.</summary>
internal static class SealTracingScene
{
    public static IEnumerable<SceneObject> Build()
    {
        const float LookTime = 1;
        var (game, sign) = (UIMiniGame_SealDrawing.Make(), new Image { KeepsShape = true });
        var verdict = new SceneObject("Verdict") { Active = false, Rect = UIRect.At(0, 0, 240, 240), Components = [sign, new Stamp()] };
        return
        [
            TestScene.Camera(),
            new("Table") { Rect = new(), Components = [new Canvas(CanvasKind.Camera), new Beginning(Trace)], Children = [game.Object, verdict] },
        ];

        // The same game object is used for each round, so Init has to bear being called again
        // after it has reported an end.
        void Trace() => game.Init(isWhole =>
        {
            AudioController.PlaySound(new(isWhole ? "good" : "bad"));
            sign.Picture = Assets.Picture(isWhole ? "hud-check" : "hud-cross");
            verdict.Active = true;
            sign.After(LookTime, () =>
            {
                verdict.Active = false;
                Trace();
            });
        });
    }
}
