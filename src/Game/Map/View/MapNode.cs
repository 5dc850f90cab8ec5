namespace Game;

/// <summary>A place on the drawn map. Those that can be entered are larger than the others, shine and breathe.</summary>
public sealed class MapNode : FocusableBase
{
    private const float IconSize = 90, WhetstoneSize = 81, LordSize = 260, FieldSize = 112;
    private const float OpenGrowth = 0.24f, HoverGrowth = 0.2f, PressGrowth = -0.12f, Breath = 0.12f, BreathTime = 0.5f;

    /// <summary>How much paper lies over what cannot be entered now. It is faint without the land shining through.</summary>
    private const float LockedPaper = 0.3f;

    /// <summary>How fast a place takes another size.</summary>
    private const float ChangeTime = 0.08f;
    private const float RingTime = 0.3f, StampTime = 0.15f;

    /// <summary>Whoever presses longer has thought better of it.</summary>
    private const float MaxClickDuration = 0.5f;

    private static readonly Look shining = new() { Outline = TextStyles.BrightPaper };

    private bool isHovered, isPressed;
    private float mouseDownTime;

    public required Node Node { get; init; }
    public required Image nodeIconSR { get; init; }

    /// <summary>The ring around a place that the pupil has entered.</summary>
    public required Image nodeEnterImg { get; init; }
    public required Image nodeClearImg { get; init; }

    /// <summary>The player wants to go there.</summary>
    public required Action<MapNode> OnSelect { get; init; }

    public NodeStates nodeState { get; private set; }

    /// <summary>False also while the map still shows its whole way.</summary>
    public override bool HasAppeared => base.HasAppeared && !GameDataManager.instance.publicMapView.ScrollNonUi.IsTravelling;

    /// <summary>On the drawing.</summary>
    public Vector2 Place => Object.Rect!.AnchoredPosition;

    /// <summary>From its middle to where ways begin.</summary>
    public float Reach => IsLord ? LordSize / 2 + 10 : 70;

    private bool IsLord => Node.nodeType == NodeType.Boss;

    /// <summary>How much larger it shall be than it is drawn.</summary>
    private float Growth
    {
        get
        {
            var growth = (isHovered ? HoverGrowth : 0) + (isPressed ? PressGrowth : 0);
            if (nodeState == NodeStates.Attainable) growth += OpenGrowth + Breath * (0.5f - 0.5f * MathF.Cos(MathF.PI * Time.RealNow / BreathTime));
            return IsLord ? growth / 4 : growth; // lords are large enough as they are
        }
    }

    public static MapNode Make(Node node, Picture look, Vector2 place, Action<MapNode> onSelect)
    {
        var size = node.nodeType switch { NodeType.Boss => LordSize, NodeType.Upgrade => WhetstoneSize, _ => IconSize };
        var (icon, ring, cleared) = (new Image(look), new Image("map-ring") { FillFrom = FillFrom.Clockwise }, new Image("map-cleared"));
        var drawn = new MapNode { Node = node, nodeIconSR = icon, nodeEnterImg = ring, nodeClearImg = cleared, OnSelect = onSelect };
        _ = new SceneObject($"{node.nodeType} {node.point.x},{node.point.y}")
        {
            Rect = UIRect.At(place.X, place.Y, Math.Max(size, FieldSize), Math.Max(size, FieldSize)),
            Components = [drawn],
            Children =
            [
                Part("Ring", 1.44f * size, ring),
                Part("Icon", size, icon),
                new("Cleared") { Rect = UIRect.At(0.4f * size, -0.38f * size, 44, 44), Components = [cleared] },
            ],
        };
        return drawn;

        static SceneObject Part(string name, float size, Image image) => new(name) { Rect = UIRect.At(0, 0, size, size), Components = [image] };
    }

    /// <param name="isCleared">Only matters for a place that was entered.</param>
    public void SetState(NodeStates state, bool isCleared = true)
    {
        nodeState = state;
        nodeIconSR.Look = state == NodeStates.Attainable ? shining : Look.Plain;
        nodeEnterImg.Object.Active = state == NodeStates.Visited;
        nodeClearImg.Object.Active = state == NodeStates.Visited && isCleared;
    }

    /// <summary>The ring is drawn: the pupil is on the way.</summary>
    public void ShowSwirlAnimation()
    {
        AudioController.PlayUISound(AudioController.Sounds.nodeSelect);
        nodeEnterImg.Fill = 0;
        nodeEnterImg.FillTo(1, RingTime).OnRealTime();
    }

    /// <summary>The stamp of a place that has just been cleared falls on it.</summary>
    public void Stamp()
    {
        var stamp = nodeClearImg.Object;
        stamp.LocalScale = Vector2.Zero;
        stamp.ScaleTo(1, StampTime).Delay(0.3f).OnStart(() => stamp.LocalScale = new(2.4f)).OnRealTime();
    }

    /// <summary>Nobody can go there now.</summary>
    public void Refuse() => nodeIconSR.Object.PunchPosition(new(8, 0), 0.2f, vibrato: 30).OnRealTime();

    /// <summary>Jumps up, to be seen.</summary>
    public void Beckon() => nodeIconSR.Object.LocalScale = new(1.6f);

    public override void OnClick() => OnSelect(this);

    protected override void OnEnable()
    {
        base.OnEnable();
        Change(1);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        isHovered = isPressed = false;
    }

    protected override void OnUpdate() => Change(Math.Min(1, Time.RealDelta / ChangeTime));

    protected override void OnPointerEnter(PointerEvent e) => isHovered = true;
    protected override void OnPointerExit(PointerEvent e) => isHovered = false;
    protected override void OnPointerDown(PointerEvent e) => (isPressed, mouseDownTime) = (true, Time.RealNow);
    protected override void OnPointerUp(PointerEvent e) => isPressed = false;

    protected override void OnPointerClick(PointerEvent e)
    {
        if (Time.RealNow - mouseDownTime < MaxClickDuration) OnSelect(this);
    }

    /// <summary>Comes nearer to how it shall look, by a share of the difference.</summary>
    private void Change(float share)
    {
        var (icon, paper) = (nodeIconSR.Object, nodeState == NodeStates.Locked && !isHovered ? LockedPaper : 0);
        icon.LocalScale = new(float.Lerp(icon.LocalScale.X, 1 + Growth, share));
        nodeIconSR.Look = nodeIconSR.Look with { Flash = TextStyles.Paper.WithAlpha(float.Lerp(nodeIconSR.Look.Flash.A, paper, share)) };
    }
}
