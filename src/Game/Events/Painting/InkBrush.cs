namespace Game;

/// <summary>The brush in the player's hand. The pointer leads it, or the stick or the arrow keys, and it paints as long as something is held.</summary>
public sealed class InkBrush : Component
{
    private const float Radius = 10;

    /// <summary>The longest piece of a stroke that is drawn straight, and the way between two of its sounds.</summary>
    private const float Step = 5, SoundStep = 30;

    /// <summary>How far keys and stick lead it in a second.</summary>
    private const float Speed = 190;

    /// <summary>Resting so long, it drips.</summary>
    private const float SecondsToDrip = 0.45f;

    private bool isPressed, isPointedAt, isPainting;
    private Vector2 hand, middle, tip, pull;
    private float rest, way;

    public required InkSheet Sheet { get; init; }

    /// <summary>Its picture, which lies on the ink and has its place at the tip.</summary>
    public required SceneObject Picture { get; init; }

    /// <summary>There is time to paint.</summary>
    public bool IsInHand { get; set; }

    /// <summary>It takes the place of the pointer over paper and dark, and wherever a stroke leads. Over the strip the pointer is no brush.</summary>
    private bool IsSeen => IsInHand && (!IsLedByPointer || isPointedAt || isPainting);

    private UIRect Paper => Picture.Parent!.Rect!;

    private bool IsHeld => IsLedByPointer ? isPressed : Pad.OnPressedSouthButton() || Keys.OnPressedSpace() || Keys.OnPressedEnter();

    private static KeyManager Pad => GameDataManager.instance.KeyManager;
    private static KeyboardManager Keys => GameDataManager.instance.KeyboardManager;
    private static bool IsLedByPointer => GameDataManager.instance.Controls.Device is eInputDevice.Mouse or eInputDevice.Null;

    protected override void OnStart()
    {
        hand = middle = tip = Sheet.Size / 2;
        Picture.LocalScale = Vector2.Zero;
    }

    protected override void OnPointerDown(PointerEvent e) => isPressed = true;
    protected override void OnPointerUp(PointerEvent e) => isPressed = false;
    protected override void OnPointerEnter(PointerEvent e) => isPointedAt = true;

    protected override void OnPointerExit(PointerEvent e) => isPointedAt = false;

    protected override void OnDisable()
    {
        if (IsLedByPointer) Input.Cursor = CursorMode.Visible;
    }

    protected override void OnUpdate()
    {
        if (IsLedByPointer) Input.Cursor = IsSeen && !Time.IsPaused ? CursorMode.Hidden : CursorMode.Visible;
        if (Time.IsPaused) return;
        var place = IsLedByPointer ? Pointed() : Led();
        if (IsInHand && IsHeld) Paint(place);
        else Lift(place);
        Sheet.Settle();
        Show();
    }

    /// <summary>Leads the ink on. It takes the way of a hand, which turns no corners, up to the middle between the last two places.</summary>
    private void Paint(Vector2 place)
    {
        if (!isPainting)
        {
            (isPainting, hand, middle, tip, rest) = (true, place, place, Sheet.Guide(place), 0);
            AudioController.PlaySound(new("brushDown"));
        }
        var before = tip;
        DrawTo((hand + place) / 2);
        hand = place;
        var moved = Vector2.Distance(before, tip);
        Rustle(moved);
        Rest(moved);
    }

    private void Lift(Vector2 place)
    {
        if (isPainting) DrawTo(hand);
        (isPainting, hand, middle, tip) = (false, place, place, place);
    }

    private void DrawTo(Vector2 end)
    {
        var (start, steps) = (middle, 1 + (int)(Vector2.Distance(middle, end) / Step));
        for (var i = 1; i <= steps; i++)
        {
            var share = (float)i / steps;
            middle = Vector2.Lerp(Vector2.Lerp(start, hand, share), Vector2.Lerp(hand, end, share), share);
            var next = Sheet.Guide(middle);
            Sheet.Draw(tip, next, Radius);
            tip = next;
        }
    }

    private void Rustle(float moved)
    {
        way += moved;
        if (way < SoundStep) return;
        way = 0;
        AudioController.PlaySound(new($"brush-{Rng.Looks.Range(1, 4)}"), Math.Min(0.35f + moved / 20, 1));
    }

    private void Rest(float moved)
    {
        rest = moved < 0.5f ? rest + Time.Delta : 0;
        if (rest < SecondsToDrip) return;
        rest = -SecondsToDrip;
        Sheet.Drip(tip + new Vector2(Rng.Looks.Range(-6f, 6f), 3 - Radius));
        AudioController.PlaySound(new("brushDrip"));
    }

    /// <summary>The ink comes out of its tip. Lifted, it is a little nearer to the eye, and it leans against its way.</summary>
    private void Show()
    {
        pull = Vector2.Lerp(pull, tip - middle, 0.35f);
        var place = ((middle + pull) / Sheet.Size - new Vector2(0.5f)) * Paper.Size;
        var lean = Math.Clamp(place.X - Picture.Rect!.AnchoredPosition.X, -20, 20);
        Picture.Rect.AnchoredPosition = place;
        Picture.LocalRotation += (lean - Picture.LocalRotation) * 0.2f;
        Picture.LocalScale = Vector2.Lerp(Picture.LocalScale, new Vector2(!IsSeen ? 0 : isPainting ? 1 : 1.15f), 0.4f);
    }

    private Vector2 Pointed()
    {
        var area = Paper.Area;
        return (Paper.ToLocal(Input.Pointer) - area.Min) / area.Size * Sheet.Size;
    }

    private Vector2 Led()
    {
        var way = Pad.OnMoveLeftStick();
        if (way == Vector2.Zero)
        {
            if (Pad.OnPressedRightArrow() || Keys.OnPressedRightArrow()) way.X++;
            if (Pad.OnPressedLeftArrow() || Keys.OnPressedLeftArrow()) way.X--;
            if (Pad.OnPressedUpArrow() || Keys.OnPressedUpArrow()) way.Y++;
            if (Pad.OnPressedDownArrow() || Keys.OnPressedDownArrow()) way.Y--;
        }
        return Vector2.Clamp(hand + Speed * Time.Delta * way / Math.Max(way.Length(), 1), Vector2.Zero, Sheet.Size);
    }
}
