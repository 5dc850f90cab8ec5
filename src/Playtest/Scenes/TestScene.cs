namespace Playtest;

/// <summary>
/// Something of the game on a stage of its own: a widget, a look, a screen in a certain state. It opens in the Workbench, and the tests run it.
/// To add one, write a static method that returns its objects and name it in <see cref="All"/>.
/// </summary>
public sealed record TestScene(string Name, Func<IEnumerable<SceneObject>> Build)
{
    public static readonly TestScene[] All =
    [
        new("showcase", ShowcaseScene.Build),
        new("widgets", WidgetScene.Build),
        new("lettering", LetteringScene.Build),
        new("looks", LookScene.Build),
        new("cards", CardScene.Build),
        new("shortcuts", ShortcutScene.Build),
        new("banners", BannerScene.Build),
        new("satchel", SatchelScene.Build),
        new("codex", () => CodexScene.Build(showsRelics: false)),
        new("codex-relics", () => CodexScene.Build(showsRelics: true)),
        new("guide", GuideScene.Build),
        new("lesson", FirstLessonScene.Build),
        new("stage", StageScene.Build),
        new("aims", AimScene.Build),
        new("treasure-machine", () => TreasureScene.Build(0)),
        new("treasure-sticks", () => TreasureScene.Build(1)),
        new("treasure-cups", () => TreasureScene.Build(2)),
        new("painting-ward", () => PaintingScene.Build("hud-sign-talisman")),
        new("painting-seal", () => PaintingScene.Build("hud-sign-seal")),
        new("result-victory", () => ResultScene.Build(eResultType.Clear, pupil: 0, experience: 60)),
        new("result-defeat", () => ResultScene.Build(eResultType.Fail, pupil: 2, experience: 100)),
        new("result-pupil", () => ResultScene.Build(eResultType.Clear, pupil: 1, experience: 1300)),
        new("intro", IntroScene.Build),
        new("act-end-1", () => TaleScene.Build(0)),
        new("act-end-2", () => TaleScene.Build(1)),
        new("act-end-3", () => TaleScene.Build(2)),
        new("earlier-capsules", () => EarlierTreasureScene.Build(CapsuleDraw.Make())),
        new("earlier-sticks", () => EarlierTreasureScene.Build(FortuneTelling.Make())),
        new("earlier-cups", () => EarlierTreasureScene.Build(SellGame.Make())),
        new("earlier-tales", EarlierMeetingScene.Tales),
        new("earlier-answers", EarlierMeetingScene.Answers),
        new("earlier-removal", RemovalScene.Build),
        new("earlier-upgrades", UpgradeListScene.Build),
        new("seal-tracing", SealTracingScene.Build),
        new("weapons", WeaponScene.Build),
        new("relic-effects", RelicEffectScene.Build),
        new("curtain", CurtainScene.Build),
        new("resolution", ResolutionScene.Build),
        new("bow", BowScene.Build),
        new("map-list", MapListScene.Build),
        new("spares", SparesScene.Build),
    ];

    /// <summary>Before a clear evening.</summary>
    internal static SceneObject Camera() => new("Camera") { Components = [new Camera { Background = Color.Hex("#1f3a68") }] };

    /// <summary>Opens what a scene has to show.</summary>
    /// <param name="place">In the row along the lower edge, from the left. What does not fit there stands above it.</param>
    internal static SceneObject Button(int place, string term, Action open)
    {
        const int Row = 6;
        var button = WordButton.Quiet(term, UIRect.Box(60 + 300 * (place % Row), 900 - 110 * (place / Row), 290, 100));
        button.Clicked = open;
        return button.Object;
    }

    public void Open()
    {
        Scenes.Define(Name, Build);
        Scenes.Load(Name);
    }
}
