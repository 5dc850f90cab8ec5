namespace Playtest;

/// <summary>The end of an act, told again and again.</summary>
internal static class TaleScene
{
    private static readonly (string Lord, string Pupil)[] casts = [("boss-ford-giant", "pupil-wren"), ("boss-tiger", "pupil-flint"), ("boss-rising-dark", "pupil-clover")];

    public static IEnumerable<SceneObject> Build(int act)
    {
        var manager = EndingCutsceneManager.Make();
        yield return TestScene.Camera();
        yield return new("Focus") { Components = [new UIFocusManager { SceneType = eSceneType.MysteryEvent }] };
        yield return manager.Object;
        yield return new("Beginning") { Components = [new Beginning(Tell)] };

        void Tell() => manager.PlayCutscene(ActTales.Make(act, casts[act].Lord, casts[act].Pupil), () =>
        {
            manager.CloseCutscene(forceDisableBlackPanel: false);
            Tell();
        });
    }
}
