namespace Game;

/// <summary>What the screen tells beside the field. It makes room while the player aims.</summary>
public sealed class UIBattleInfoPanel : Component
{
    private const float startDelayTime = 0.5f;
    private const Ease tweenEase = Ease.OutCubic;

    private readonly List<Tween> changes = [];

    /// <summary>Unrolled and rolled up.</summary>
    public Image[] maskImages { get; init; } = [];

    /// <summary>What comes and goes with the strip. Scenes add pieces of their own.</summary>
    public List<CanvasGroup> canvasGroup { get; init; } = [];
    public float duration { get; init; } = 0.4f;

    /// <param name="speed">The button of those scenes that can run faster.</param>
    public static UIBattleInfoPanel Make(RelicManager relics, GameSpeedBtn? speed = null)
    {
        var strip = InfoStrip.Make(relics, speed);
        var panel = new UIBattleInfoPanel
        {
            maskImages = [strip.Ground],
            canvasGroup = [strip.Details],
        };
        strip.Hp.Add(new SlideInUI { direction = SlideDirection.TopToBottom, slideDistance = 80, duration = panel.duration, delay = startDelayTime });
        _ = new SceneObject("Info") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera) { Order = -1 }, panel], Children = [strip.Object] };
        return panel;
    }

    public void AppearPanel() => Change(1);
    public void DisappearPanel() => Change(0);

    /// <summary>Lets keys and pad ask about what the strip tells, and press its buttons.</summary>
    public void TakeFocus()
    {
        if (UIFocusManager.Instance is not { } focus) return;
        foreach (var told in Object.GetAllInChildren<FocusableDescription>()) focus.SubRegister(told);
        foreach (var button in Object.GetAllInChildren<FocusableButton>()) focus.MenuRegister(button);
    }

    protected override void OnCreate()
    {
        foreach (var image in maskImages) image.Fill = 0;
        foreach (var group in canvasGroup) group.Alpha = 0;
    }

    protected override void OnStart() => After(startDelayTime, AppearPanel);

    private void Change(float share)
    {
        foreach (var change in changes) change.Kill();
        changes.Clear();
        foreach (var image in maskImages) Run(image.FillTo(share, duration));
        foreach (var group in canvasGroup)
        {
            Run(group.FadeTo(share, duration));
            group.CatchesPointer = share > 0;
        }

        void Run(Tween change) => changes.Add(change.Ease(tweenEase).OnRealTime());
    }
}
