/*
 * Puts together the objects of a meeting and wires them to the one manager that runs it. The parts
 * are made first, because the manager, the input handler and the object tree must all hold the
 * same instances. Nothing happens here yet: the manager's start draws the meeting, and it fills
 * the empty frame and desk later.
 */
namespace Game;

/// <summary>The scene of every strange meeting: a print of it, a sheet with the tale, and the answers below.</summary>
public static class MysteryEventScene
{
    public const string Name = "07_MysteryEvent";

    /// <summary>
    /// Not an iterator, so the whole scene is made at the call. The run must already have its
    /// pupil, whose figure is read here.
    /// </summary>
    public static IEnumerable<SceneObject> Build()
    {
        var (relics, banner, wards, list, end) = (new RelicManager(), Banners.Turn(), SatchelResult.Make(), WardList.Make(), ResultScreen.Make());
        var info = UIBattleInfoPanel.Make(relics);
        var (exit, challenge) = (Onward("CommonUI/Btn_Leave"), Onward("CommonUI/Btn_Fight"));
        var (frame, desk) = (new SceneObject("Frame") { Rect = UIRect.Box(30, 96, 1100, 760) }, new SceneObject("Desk") { Rect = UIRect.Fill() });
        var pupil = new Animator();
        // The manager finds nothing by itself; a part given here but left out of the tree below
        // would be driven without belonging to the scene.
        var manager = new MysteryEventManager
        {
            Relics = relics, Banner = banner, InfoPanel = info, Frame = frame, Desk = desk, Pupil = pupil, ExitBtn = exit,
            ChallengeBtn = challenge, WardsPanel = wards, WardList = list, RunEnd = end,
        };
        return
        [
            new("Camera") { Components = [new Camera()] },
            UIFocusManager.Make(eSceneType.MysteryEvent, new MysteryEventUIFocusInputHandler { Meeting = manager }),
            Landscape.Make(GameDataManager.instance.Run.Place.Select(static layer => layer.Name)),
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
                    desk, exit.Object, challenge.Object, wards.Object, list.Object, banner.Object,
                ],
            },
            end.Object,
        ];
    }

    /// <summary>
    /// Both ways on share this box, since the manager shows only one of them. Its middle, 780 + 360
    /// / 2 = 960, is also that of the row of answers, which have sunk by then.
    /// </summary>
    private static Button Onward(string term)
    {
        var button = WordButton.Red(term, UIRect.Box(780, 930, 360, 108, Anchors.Bottom), letters: 36);
        button.Object.Add(new FocusableButton());
        button.Object.Add(new SlideInUI { direction = SlideDirection.BottomToTop, slideDistance = 40, duration = 0.3f });
        return button;
    }
}
