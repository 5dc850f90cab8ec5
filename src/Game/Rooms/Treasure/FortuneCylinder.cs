namespace Game;

/// <summary>
/// A cylinder for fortune sticks. It can be taken and shaken: the sticks rattle whenever the hand turns back, and after a few turns it goes on by itself.
/// </summary>
public sealed class FortuneCylinder : Component
{
    /// <summary>How far it follows the hand at most, and how far the hand goes back before that is a turn.</summary>
    private const float Reach = 110, Stroke = 30;

    /// <summary>How many turns of the hand it takes.</summary>
    private const int Resistance = 4;

    private const float ShakeTime = 0.1f, Tilt = 15;

    private readonly List<RattlingStick> sticks = [];

    /// <summary>Where it stands, where the hand took it, where the hand last turned, and how far it has come since then.</summary>
    private Vector2 home, grip, turn, end;
    private int turns;
    private Tween? settling;

    public required Button Button { get; init; }

    /// <summary>Between its back and its front.</summary>
    public required SceneObject Inside { get; init; }
    public required FigureSprite Front { get; init; }

    public static FortuneCylinder Make(Vector2 place)
    {
        var (button, front) = (new Button { IsInteractable = false }, new FigureSprite("game-cylinder") { Clip = "calm" });
        var inside = new SceneObject("Inside") { Rect = Foot(), Components = [new CanvasGroup { CatchesPointer = false }] };
        var cylinder = new FortuneCylinder { Button = button, Inside = inside, Front = front };
        _ = new SceneObject("Cylinder")
        {
            Rect = new() { AnchoredPosition = place, SizeBeyondAnchors = new(260, 430), Pivot = Anchors.Bottom },
            Components = [button, cylinder],
            Children =
            [
                new("Back") { Rect = Foot(), LocalScale = new(0.9f), Components = [new FigureSprite("game-cylinder") { Clip = "back" }] },
                inside,
                new("Front") { Rect = Foot(), LocalScale = new(0.9f), Components = [front] },
                ShortcutIcon.Make(eControllerKey.SouthButton, eKeyboardKey.Space, new(0, -265), mouse: "hud-mouse"),
            ],
        };
        return cylinder;

        static UIRect Foot() => new() { Anchor = Anchors.Bottom, SizeBeyondAnchors = Vector2.Zero };
    }

    /// <summary>Lets a stick drop in.</summary>
    /// <param name="place">From the middle: the outer ones lean outwards.</param>
    public void Take(SceneObject stick, float place)
    {
        const float DropTime = 0.12f;
        var lean = -6 * place;
        var rest = new Vector2(8 * place, 55) + Angle.Direction(90 + lean) * 200;
        stick.SetParent(Inside, keepPlace: true);
        stick.RotateTo(lean, DropTime);
        stick.Rect!.AnchoredPosition = rest + new Vector2(0, 220);
        stick.Rect.MoveTo(rest, DropTime).Ease(Ease.InQuad).OnComplete(() =>
        {
            sticks.Add(stick.Add(new RattlingStick { Home = rest }));
            Object.PunchScale(new(0.04f, -0.05f), 0.15f, vibrato: 4);
            Rattle(0.3f);
        });
    }

    /// <summary>Lets a stick go, where it is.</summary>
    public void Release(SceneObject stick)
    {
        var rattling = stick.Get<RattlingStick>()!;
        sticks.Remove(rattling);
        rattling.Enabled = false;
        stick.SetParent(Object.Parent, keepPlace: true);
    }

    /// <summary>Ends when the player has shaken it enough, or has pressed it.</summary>
    public Steps WaitForHand()
    {
        Button.IsInteractable = true;
        Button.Clicked = () => Button.IsInteractable = false;
        AudioController.PlaySound(new("sticks"), 0.5f);
        Rattle(0.4f);
        Start(Fidget());
        yield return Wait.Until(() => !Button.IsInteractable);
    }

    public Steps Shake()
    {
        settling?.Kill();
        Front.Clip = "dizzy";
        AudioController.PlaySound(new("sticks"), time: 1);
        GameDataManager.instance.KeyManager.VibrationController(0.1f, 0.1f, 0.6f);
        for (var left = Rng.Range(5, 8); left > 0; left--)
        {
            Rattle(1);
            Object.RotateTo(left % 2 == 0 ? Tilt : -Tilt, ShakeTime).Ease(Ease.OutBack);
            Object.Rect!.MoveTo(home + new Vector2(Rng.Looks.Range(-20f, 20f), Rng.Looks.Range(-10f, 10f)), ShakeTime).Ease(Ease.OutBack);
            yield return Wait.Seconds(ShakeTime);
        }
        Settle();
    }

    protected override void OnCreate() => home = Object.Rect!.AnchoredPosition;

    protected override void OnPointerDown(PointerEvent e)
    {
        if (!Button.CanInteract) return;
        settling?.Kill();
        (grip, turn, end, turns) = (HandAt(e), Vector2.Zero, Vector2.Zero, 0);
        AudioController.PlayUISound(new("sticks"), 0.5f, pitch: 0.8f);
        Rattle(0.4f);
    }

    protected override void OnPointerDrag(PointerEvent e)
    {
        if (!Button.CanInteract) return;
        var hand = HandAt(e) - grip;
        var way = hand * (Reach / (Reach + hand.Length()));
        Object.Rect!.AnchoredPosition = home + way;
        Object.LocalRotation = -Tilt * way.X / Reach;
        if (Vector2.Dot(hand - end, end - turn) >= 0) end = hand;
        else if (Vector2.Distance(hand, end) > Stroke) TurnBack(hand);
    }

    protected override void OnPointerUp(PointerEvent e)
    {
        if (Button.CanInteract) Settle();
    }

    private void TurnBack(Vector2 hand)
    {
        (turn, end) = (end, hand);
        Front.Clip = "dizzy";
        AudioController.PlayUISound(new("sticks"), pitch: 0.9f + 0.1f * turns);
        Rattle(1);
        if (++turns == Resistance) Button.Click();
    }

    /// <summary>Asks to be taken.</summary>
    private Steps Fidget()
    {
        while (true)
        {
            yield return Wait.Seconds(1.5f);
            if (!Button.IsInteractable) yield break;
            Object.PunchScale(new(0.03f, -0.04f), 0.3f, vibrato: 6);
            Rattle(0.4f);
        }
    }

    private void Rattle(float strength)
    {
        foreach (var stick in sticks) stick.Jolt(strength);
    }

    private void Settle() =>
        settling = new Sequence(this)
            .Append(Object.Rect!.MoveTo(home, 0.3f).Ease(Ease.OutBack))
            .Join(Object.RotateTo(0, 0.3f).Ease(Ease.OutBack))
            .AppendCall(() => Front.Clip = "calm");

    private Vector2 HandAt(PointerEvent e) => Object.Parent!.ToLocal(e.World);
}
