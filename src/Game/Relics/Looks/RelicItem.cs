namespace Game;

/// <summary>A relic on the relic bar, with its count.</summary>
public sealed class RelicItem : Component
{
    private static readonly Color disabledColor = new(0.3f, 0.3f, 0.3f);

    public const float Size = 46;

    private RuntimeRelic? relic;

    public required Image iconImage { get; init; }
    public required Label countTxt { get; init; }
    public required DescriptionHandler descHandler { get; init; }

    public static SceneObject Make()
    {
        var (icon, count, handler) = (new Image { KeepsShape = true }, new Label { Style = TextStyles.Badge, Wraps = false, Order = 1 }, new DescriptionHandler()); // its figure may reach over the next relic
        return new("Relic")
        {
            Rect = new() { Anchor = Anchors.Left, SizeBeyondAnchors = new(Size) },
            Components =
            [
                icon, handler, new FocusableDescription(), new UIButtonAnimation(),
                new RelicItem { iconImage = icon, countTxt = count, descHandler = handler },
            ],
            Children = [new("Count") { Rect = new() { Anchor = Anchors.BottomRight, AnchoredPosition = new(-6, 11), SizeBeyondAnchors = Vector2.Zero }, Components = [count] }],
        };
    }

    /// <summary>Shows a relic. What it does from now on flashes here.</summary>
    public void Setup(RuntimeRelic runtimeRelic)
    {
        StopListening();
        relic = runtimeRelic;
        iconImage.Picture = relic.RelicSO.SpawnSprite;
        relic.Effect.LinkUI(this);
        UIFocusManager.Instance?.SubRegister(Object.Get<FocusableDescription>()!);
        Listen();
    }

    public void UpdateCountText(int count)
    {
        countTxt.Object.Active = count > 0;
        if (count > 0) countTxt.Text = count.ToString();
    }

    /// <summary>Opens the tooltip. It tells what the relic does by itself, not what has become of it.</summary>
    public void SetDescItemList() => GameDataManager.instance.DescManager.OpenDescriptionPopup(descHandler, Object, [relic!.RelicSO.Explanation]);

    protected override void OnCreate() => descHandler.SetDescAction(SetDescItemList);
    protected override void OnEnable() => Listen();
    protected override void OnDisable() => StopListening();

    private void Listen()
    {
        if (relic is null) return;
        StopListening();
        if (relic.Effect.ShowCounterText) relic.Effect.onDisplayCountChanged += UpdateCountText;
        UpdateCountText(relic.Effect.ShowCounterText ? relic.Effect.DisplayCount : 0);
        InfoUIEventDispatcher.OnGoldChanged += ShowState;
        ShowState();
    }

    private void StopListening()
    {
        relic?.Effect.onDisplayCountChanged -= UpdateCountText;
        InfoUIEventDispatcher.OnGoldChanged -= ShowState;
    }

    /// <summary>A relic that pays no more turns grey. Others keep their colours: what has acted in this battle acts again in the next one, and a gift has been received.</summary>
    private void ShowState() => iconImage.Color = relic!.Effect is { UsageScope: RelicEffectUsageScope.Global, IsAvailable: false } ? disabledColor : Color.White;
}
