namespace Game;

/// <summary>A room where nothing happens yet: it says its name, and the road goes on.</summary>
public sealed class PassingRoom : Component
{
    public const string Meeting = "07_MysteryEvent";

    public required UIBattleTurnPanel Banner { get; init; }

    /// <param name="term">The name of the room.</param>
    /// <param name="landscape">Back to front.</param>
    public static IEnumerable<SceneObject> Build(string term, params string[] landscape)
    {
        var banner = Banners.Turn();
        banner.BattleTurnTxt.Term = term;
        return
        [
            new("Camera") { Components = [new Camera()] },
            new("Room")
            {
                Rect = UIRect.Fill(),
                Components = [new Canvas(CanvasKind.Camera), new PassingRoom { Banner = banner }],
                Children =
                [
                    Landscape.Make(landscape),
                    banner.Object,
                ],
            },
        ];
    }

    protected override void OnStart() => After(0.3f, () => Banner.OpenTurnPanel(triggerGlobalEvent: false, GoOn));

    private static void GoOn()
    {
        GameDataManager.instance.Run.ClearNode();
        FadeSceneManager.Instance.LoadSceneWithFade(GameDataManager.MapScene);
    }
}
