namespace Game;

/// <summary>The scene of every strange meeting: a print of it, a sheet with the tale, and the answers below.</summary>
public static class MysteryEventScene
{
    public const string Name = "07_MysteryEvent";

    public static IEnumerable<SceneObject> Build()
    {
        var (relics, banner, wards, list, end) = (new RelicManager(), Banners.Turn(), SatchelResult.Make(), WardList.Make(), ResultScreen.Make());
        var info = UIBattleInfoPanel.Make(relics, speed: null);
        var exit = WordButton.Red("CommonUI/Btn_Leave", UIRect.Box(780, 930, 360, 108, Anchors.Bottom), letters: 36);
        exit.Object.Add(new FocusableButton { targetButton = exit });
        exit.Object.Add(new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f });
        var (frame, answers) = (new SceneObject("Frame") { Rect = UIRect.Box(30, 96, 1100, 760) }, new SceneObject("Answers") { Rect = UIRect.Fill() });
        var (tale, result) = (TalePaper.Make(UIRect.Box(1150, 130, 720, 330)), TalePaper.Make(UIRect.Box(1150, 130, 720, 400), new SceneObject("Line") { Rect = UIRect.At(0, -30, 520, 3), Components = [new Image { Color = Color.Hex("#cdb78c") }] }));
        var pupil = new Animator();
        var manager = new MysteryEventManager
        {
            Relics = relics, Banner = banner, InfoPanel = info, Frame = frame, AnswerRow = answers, Pupil = pupil, Tale = tale, Result = result, ExitBtn = exit, WardsPanel = wards, WardList = list, RunEnd = end,
        };
        return
        [
            new("Camera") { Components = [new Camera()] },
            new("Focus")
            {
                Components = [new UIFocusManager { SceneType = eSceneType.MysteryEvent }, new ListUIFocusManager(), new ListUIFocusInputHandler(), new MysteryEventUIFocusInputHandler { Meeting = manager }],
            },
            new("Place")
            {
                Rect = UIRect.Fill(),
                Components = [new Canvas(CanvasKind.Camera) { Order = -2 }],
                Children =
                [
                    new("Landscape")
                    {
                        Rect = new() { SizeBeyondAnchors = new(1920, 1080) },
                        Components = [new CoversWindow()],
                        Children = [.. GameDataManager.instance.Run.Place.Select(static layer => new SceneObject(layer.Name) { Rect = new(), Components = [new FigureSprite(layer.Name), new Animator()] })],
                    },
                ],
            },
            info.Object,
            new("Meeting")
            {
                Rect = UIRect.Fill(),
                Components = [new Canvas(CanvasKind.Camera), relics, manager],
                Children =
                [
                    frame,
                    new("Pupil")
                    {
                        Rect = UIRect.Box(1510, 862, 0, 0, Anchors.Bottom),
                        LocalScale = new(1.36f),
                        Components = [new FigureSprite(GameDataManager.instance.Run.Pupil!.Figure) { FlipX = true }, pupil],
                    },
                    tale.Object, result.Object, answers, exit.Object, wards.Object, list.Object, banner.Object,
                ],
            },
            end.Object,
        ];
    }
}
