/*
 * Plays a draw that picks one relic out of a list. Make builds the scene objects and wires them to
 * the machine. Play then runs as a chain of timed steps: the capsules fall, the lever is awaited,
 * Turn shows the pull, Mix stirs the heap, and LetOut brings the winner forward. The button's
 * handler tells Play about the pull through isTurned. Tweens run beside these steps without being
 * awaited, so a tween's length and the wait that covers it have to be changed together.
 */
namespace Game;

/// <summary>The capsule machine: the player turns its lever, two imps stir up the capsules in its mouth, and one of them drops out.</summary>
public sealed class CapsuleMachine : TreasureGame
{
    private const float CapsuleSize = 104, PulseTime = 1, FallTime = 0.4f, FallDelay = 0.06f;

    /// <summary>
    /// Set by the click and not set back, so a second Play on the same machine would not wait for
    /// the lever.
    /// </summary>
    private bool isTurned;
    /// <summary>
    /// Kept because it loops without end: Turn has to kill it, or it would go on working against
    /// the fade to 0.
    /// </summary>
    private Tween? pulse;

    public override string Title => "CommonUI/TurnPanel_Title_Treasure_DrawMachine";
    /// <summary>
    /// Matches the heap in Lay, 4 + 3 + 1. From index 7 on, capsules would all share the spot at
    /// the top.
    /// </summary>
    public override int Places => 8;

    /// <summary>Where the capsules lie.</summary>
    public required SceneObject Mouth { get; init; }

    /// <summary>Shakes with all that it holds.</summary>
    public required SceneObject Body { get; init; }
    public required SceneObject Lever { get; init; }
    public required SceneObject Door { get; init; }

    /// <summary>Behind the door.</summary>
    public required SceneObject Exit { get; init; }

    /// <summary>The machine's face, and the imps.</summary>
    public required Animator[] Figures { get; init; }
    public required Image LeverGlow { get; init; }
    public required Image ExitGlow { get; init; }
    public required Image[] EyeGlows { get; init; }
    public required Particles Scraps { get; init; }
    public required Particles Sparks { get; init; }

    public static TreasureGame Make()
    {
        var (leverGlow, exitGlow) = (MakeGlow(), MakeGlow());
        Image[] eyes = [MakeGlow(), MakeGlow()];
        var (face, first, second, lever) = (new Animator(), new Animator(), new Animator(), new Button());
        // Loops once started, so it needs the Stop in Play; the sparks are a single short burst
        // and end by themselves.
        var scraps = new Particles
        {
            Pictures = [Assets.Picture("fx-scrap")], PlaysAtOnce = false, Loops = true, Rate = 24, Area = new(380, 200),
            Speed = (40, 160), Life = (0.4f, 0.8f), Size = (12, 26), Angle = (0, 360), Spin = (-200, 200),
        };
        var sparks = new Particles
        {
            Pictures = [Assets.Picture("fx-spark")], PlaysAtOnce = false, Duration = 0.1f, Burst = 14, Area = new(90, 60), FliesOutwards = true,
            Speed = (160, 420), Drag = 3, Life = (0.4f, 0.8f), Size = (22, 44), Color = Color.Hex("#ffe29a"), Glows = true,
        };
        var mouth = new SceneObject("Mouth") { Rect = UIRect.At(0, -24, 350, 180) };
        var exit = new SceneObject("Exit") { Rect = UIRect.At(100, -282, 0, 0) };
        var door = new SceneObject("Door") { Rect = UIRect.At(0, 0, 0, 0), Components = [Part("door")] };
        // The lever's origin is the hub it turns about. Its picture is moved back by the same
        // amount (-124 + 124 = 0, -281 + 281 = 0), so it lines up with the other parts, which are
        // placed around the machine's middle.
        var handle = new SceneObject("Lever")
        {
            Rect = UIRect.At(-124, -281, 140, 180),
            Components = [lever, new HeavyLever { Button = lever }],
            Children =
            [
                new("Picture") { Rect = UIRect.At(124, 281, 0, 0), Components = [Part("lever")] },
                ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Space, new(0, -124), mouse: "hud-mouse"),
            ],
        };
        // The order is the depth, later children lying over earlier ones: the exit comes before
        // the door, so the door hides the capsule until it slides up.
        var body = new SceneObject("Machine")
        {
            Rect = UIRect.At(0, 0, 0, 0),
            Children =
            [
                new("Inside") { Rect = UIRect.At(0, 0, 0, 0), Components = [Part("inside")] },
                exit, door,
                new("Body") { Rect = UIRect.At(0, 0, 0, 0), Components = [Part("body")] },
                mouth,
                new("Scraps") { Rect = UIRect.At(0, -24, 0, 0), Components = [scraps] },
                new("Face") { Rect = UIRect.At(0, 0, 0, 0), Components = [Part("face"), face] },
                new("Left eye") { Rect = UIRect.At(-114, 221, 260, 260), Components = [eyes[0]] },
                new("Right eye") { Rect = UIRect.At(114, 221, 260, 260), Components = [eyes[1]] },
                new("Exit glow") { Rect = UIRect.At(100, -281, 340, 340), Components = [exitGlow] },
                new("Sparks") { Rect = UIRect.At(100, -281, 0, 0), Components = [sparks] },
                new("Lever glow") { Rect = UIRect.At(-124, -281, 320, 320), Components = [leverGlow] },
                handle,
            ],
        };
        var machine = new CapsuleMachine
        {
            StartButton = lever, Mouth = mouth, Body = body, Lever = handle, Door = door, Exit = exit, Figures = [face, first, second],
            LeverGlow = leverGlow, ExitGlow = exitGlow, EyeGlows = eyes, Scraps = scraps, Sparks = sparks,
        };
        _ = new SceneObject("Capsule machine")
        {
            Rect = UIRect.At(0, 43, 0, 0),
            Components = [machine],
            Children =
            [
                new("First imp") { Rect = UIRect.At(-520, -100, 0, 0), Components = [new FigureSprite("game-capsule-imp-1"), first] },
                new("Second imp") { Rect = UIRect.At(520, -100, 0, 0), Components = [new FigureSprite("game-capsule-imp-2"), second] },
                body,
            ],
        };
        return machine;

        static FigureSprite Part(string name) => new("game-capsule-machine") { Clip = name };
    }

    /// <summary>
    /// Needs at least one relic, and Decided must be set beforehand. Capsules keep the order of the
    /// relics, so one index serves both lists.
    /// </summary>
    public override Steps Play(List<RelicSO> relics)
    {
        var capsules = relics.ConvertAll(static relic => Show(relic, "game-capsule", CapsuleSize));
        for (var i = 0; i < capsules.Count; i++) Lay(capsules[i], i);
        // Eight capsules give 0.4 + 8 * 0.06 = 0.88 s, just after the last has landed at 0.82 s.
        // The lever works earlier than that, and after an early pull the focus that Turn cleared
        // must not come back.
        After(FallTime + FallDelay * capsules.Count, () =>
        {
            if (!isTurned) UIFocusManager.Instance!.OfferMainFocus(); // nobody reads about what is still falling
        });
        pulse = LeverGlow.FadeTo(1, PulseTime).Ease(Ease.InOutSine).Loop(backAndForth: true);
        StartButton.IsInteractable = true;
        yield return Wait.Until(() => isTurned);

        yield return Start(Turn());
        foreach (var figure in Figures) figure.SetBool("isDraw", true);
        // The only draw here from Rng itself. Angles, order and hops use Rng.Looks, and new
        // decoration should do the same.
        var won = Rng.Range(0, relics.Count);
        // Reported before the stirring, so the result does not depend on the animation reaching
        // its end.
        Decided!(relics[won]);
        Mix(capsules, won);
        // As long as the shaking and the flashing eyes in Mix: 8 * 0.2 s.
        yield return Wait.Seconds(1.6f);

        foreach (var figure in Figures) figure.SetBool("isDraw", false);
        Scraps.Stop();
        yield return Start(LetOut(capsules[won]));
    }

    protected override void OnCreate()
    {
        StartButton.IsInteractable = false;
        // The button is dead until Play enables it, and goes dead again with the first click, so
        // one pull counts.
        StartButton.Clicked = () =>
        {
            isTurned = true;
            StartButton.IsInteractable = false;
        };
    }

    /// <summary>Lets it fall on a heap of four, three and one.</summary>
    private void Lay(SceneObject capsule, int place)
    {
        const float Pitch = 100, Bottom = -78, Top = 170;
        // Columns are centred on 0 in each row. Place 0 gives -1.5, so x = -150; place 4 gives row
        // 1 and column -1, so x = -100 and y = -78 + 100 = 22; place 7 lies at x = 0, y = 122.
        var (row, column) = place < 4 ? (0, place - 1.5f) : place < 7 ? (1, place - 5f) : (2, 0);
        capsule.Rect!.AnchoredPosition = new(Pitch * column, Top);
        capsule.LocalRotation = Rng.Looks.Range(-180f, 180f);
        capsule.Add(new StandsUpright());
        Mouth.Add(capsule);
        capsule.Rect.MoveYTo(Bottom + Pitch * row, FallTime).Ease(Ease.OutBounce).Delay(FallDelay * place);
    }

    private Steps Turn()
    {
        UIFocusManager.Instance!.ClearFocus(eUIFocusType.Main);
        GameDataManager.instance.DescManager.ClosePopup();
        pulse?.Kill();
        LeverGlow.FadeTo(0, 0.2f);
        // Enlarges the whole game, imps included, while the lever turns; the second scaling below
        // takes it back.
        Object.ScaleTo(1.5f, 0.3f);
        yield return Wait.Seconds(0.3f);
        AudioController.PlaySound(AudioController.Sounds.uiLever);
        // A full turn, so the lever ends as it began; the wait after it has the same 0.5 s.
        Lever.RotateTo(-360, 0.5f, wholeAngle: true).Ease(Ease.OutBounce);
        yield return Wait.Seconds(0.5f);
        Scraps.Play();
        Object.ScaleTo(1, 0.3f);
        yield return Wait.Seconds(0.3f);
    }

    private void Mix(List<SceneObject> capsules, int won)
    {
        AudioController.PlaySound(new("dice"));
        AudioController.PlaySound(new("voice-3"), 0.6f);
        GameDataManager.instance.KeyManager.VibrationController(0.1f, 0.1f, 1.5f);
        Body.ShakePosition(0.2f, new(10)).Loop(8, backAndForth: true);
        foreach (var eye in EyeGlows) eye.FadeTo(1, 0.2f).Ease(Ease.InOutSine).Loop(8, backAndForth: true);
        var order = capsules.OrderBy(static _ => Rng.Looks.Value()).ToList();
        // Read before any capsule tumbles, and only once all are at rest: even if the lever is
        // pulled at once, Turn takes 1.1 s and the last of eight lands after 0.82 s. A shorter
        // Turn or a slower fall would record places in mid-air.
        var places = order.ConvertAll(static capsule => capsule.Rect!.AnchoredPosition);
        // Each takes the place of the next in the shuffled order: of A, B and C, A goes to B's, B
        // to C's and C to A's. The place meant for the winner stays empty, which leaves a gap in
        // the heap.
        for (var i = 0; i < order.Count; i++)
        {
            var (capsule, place) = (order[i], places[(i + 1) % order.Count]); // never the one that it had
            var way = Tumble(capsule);
            // The winner must vanish before LetOut shows it again at 1.6 s, or this call would
            // hide it for good. Even 15 hops of 0.1 s take only 1.5 s, so more or longer hops need
            // a longer wait in Play.
            if (capsule == capsules[won]) way.AppendCall(() => capsule.Active = false);
            else way.Append(capsule.Rect!.MoveTo(place, 0.25f).Ease(Ease.OutBack));
        }
    }

    private Sequence Tumble(SceneObject capsule)
    {
        const float HopTime = 0.1f;
        var (way, area) = (new Sequence(capsule), Mouth.Rect!.Area);
        for (var hops = Rng.Looks.Range(8, 15); hops > 0; hops--)
        {
            var place = new Vector2(Rng.Looks.Range(area.Min.X, area.Max.X), Rng.Looks.Range(area.Min.Y, area.Max.Y));
            way.Append(capsule.Rect!.MoveTo(place, HopTime).Ease(Ease.InOutSine));
            // Joined to the move, not appended, so that a hop with its turn still takes 0.1 s.
            way.Join(capsule.RotateTo(Rng.Looks.Range(-180f, 180f), HopTime, wholeAngle: true).Ease(Ease.InOutSine));
        }
        return way;
    }

    /// <summary>The capsule appears behind the door, and comes to the player.</summary>
    private Steps LetOut(SceneObject capsule)
    {
        // Tumble leaves the capsule at a random spot and angle, so position, rotation and scale
        // are all reset before it is shown.
        capsule.SetParent(Exit, keepPlace: false);
        capsule.Rect!.AnchoredPosition = Vector2.Zero;
        capsule.LocalRotation = 0;
        capsule.LocalScale = new(0.5f);
        capsule.Active = true;
        foreach (var eye in EyeGlows) eye.FadeTo(0, 0.2f).Ease(Ease.InOutSine);
        yield return Wait.Seconds(0.2f);
        ExitGlow.FadeTo(1, 0.5f);
        yield return Wait.Seconds(0.5f);
        AudioController.PlaySound(new("door"));
        Sparks.Play();
        ExitGlow.FadeTo(0.2f, 0.3f);
        Door.Rect!.MoveYTo(127, 0.5f).Ease(Ease.OutBack);
        capsule.ScaleTo(0.8f, 0.5f).Ease(Ease.OutBack);
        capsule.Rect.MoveYTo(-25, 0.5f).Ease(Ease.OutBack);
        yield return Wait.Seconds(0.6f);
        // Leaves the exit for the root of the game, so that door and body no longer cover it.
        // Keeping its place avoids a jump before it glides to the middle.
        capsule.SetParent(Object, keepPlace: true);
        capsule.Rect.MoveTo(Vector2.Zero, 0.4f).Ease(Ease.InOutSine);
        capsule.ScaleTo(2.6f, 0.4f).Ease(Ease.InQuad);
        yield return Wait.Seconds(0.4f);
    }
}
