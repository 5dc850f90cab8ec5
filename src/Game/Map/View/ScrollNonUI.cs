namespace Game;

/// <summary>Moves the map sideways: with the hand, which can also throw it, with the wheel, wherever the pointer rests, and with keys and stick.</summary>
public sealed class ScrollNonUI : Component
{
    /// <summary>For one notch of the wheel.</summary>
    private const float NotchLength = 250;

    /// <summary>Canvas units a second while a key is held.</summary>
    private const float SteerSpeed = 2000;

    /// <summary>How soon a movement has almost ended.</summary>
    private const float GlideTime = 0.12f;

    private float toGlide, grip, speed;
    private bool isDragging, isUIPanelOpen;
    private Tween? journey;

    /// <summary>What moves.</summary>
    public required UIRect Content { get; init; }

    /// <summary>How far it may go, in canvas units. The hand can pull it further, but it comes back.</summary>
    public FloatMinMax xConstraints { get; set; }

    public float X
    {
        get => Content.AnchoredPosition.X;
        private set => Content.AnchoredPosition = Content.AnchoredPosition with { X = value };
    }

    /// <summary>The whole way is being shown.</summary>
    public bool IsTravelling => journey is { IsActive: true };

    private float Goal => Math.Clamp(X + toGlide, xConstraints.min, xConstraints.max);

    /// <summary>Looks further to the right (1) or to the left (-1); for every frame in which a key or the stick asks for it.</summary>
    public void Steer(float direction) => OnMapScroll(-direction * SteerSpeed * Time.RealDelta);

    /// <summary>Moves the map on by so much, smoothly.</summary>
    public void OnMapScroll(float distance)
    {
        if (!isUIPanelOpen && !EndJourney()) toGlide = Goal + distance - X;
    }

    /// <summary>Moves it to a place, at once or smoothly.</summary>
    public void ScrollTo(float x, bool atOnce = false)
    {
        journey?.Kill();
        toGlide = x - X;
        if (atOnce) (X, toGlide) = (Goal, 0);
    }

    /// <summary>Shows the whole way backwards, from its end to where the map stands now. Whoever touches it has seen enough.</summary>
    public void Travel(float seconds)
    {
        var start = X;
        X = xConstraints.min;
        journey = TweenKinds.Number(this, seconds, () => xConstraints.min, x => X = x, start).Ease(Ease.InOutSine).Delay(0.5f);
    }

    /// <summary>True when there was one; the map then hurries to its end.</summary>
    public bool EndJourney()
    {
        if (!IsTravelling) return false;
        ScrollTo(xConstraints.max);
        return true;
    }

    protected override void OnEnable()
    {
        UIPanelEventsController.OnBlockingPanelOpened += HandlePanelOpened;
        UIPanelEventsController.OnBlockingPanelClosed += HandlePanelClosed;
    }

    protected override void OnDisable()
    {
        UIPanelEventsController.OnBlockingPanelOpened -= HandlePanelOpened;
        UIPanelEventsController.OnBlockingPanelClosed -= HandlePanelClosed;
        (isDragging, isUIPanelOpen, toGlide) = (false, false, 0);
    }

    protected override void OnPointerDown(PointerEvent e)
    {
        if (isUIPanelOpen || EndJourney()) return;
        (isDragging, toGlide, speed) = (true, 0, 0);
        grip = X - PlaceOf(e);
    }

    protected override void OnPointerDrag(PointerEvent e)
    {
        if (!isDragging) return;
        var before = X;
        X = grip + PlaceOf(e);
        speed = (X - before) / Time.RealDelta;
    }

    protected override void OnPointerUp(PointerEvent e)
    {
        if (isDragging) toGlide = speed * GlideTime;
        isDragging = false;
    }

    protected override void OnUpdate()
    {
        if (isDragging)
        {
            speed *= 0.8f; // a hand that rests throws nothing
            return;
        }
        if (Input.Wheel != 0) OnMapScroll(Input.Wheel * NotchLength);
        if (IsTravelling) return;
        var way = Goal - X;
        var step = way * Math.Min(1, Time.RealDelta / GlideTime);
        (X, toGlide) = (X + step, way - step);
    }

    private void HandlePanelOpened() => isUIPanelOpen = true;

    /// <summary>When the settings close, a list may still be open below them.</summary>
    private void HandlePanelClosed() => isUIPanelOpen = Scenes.FindAll<CardListPanel>().Any(static list => list.IsOpen);

    private float PlaceOf(PointerEvent e) => Object.Rect!.ToLocal(e.Pixels).X;
}
