namespace Game;

/// <summary>Cards in a list that lies over the scene. It slides in, and until it closes keys and pad lead from card to card.</summary>
public abstract class CardListPanel : Component
{
    private const float animDuration = 0.5f, leaveDuration = 0.2f, offsetY = 300;

    private Tween? leaving;

    protected ListUIFocusManager Focus { get; } = new() { Enabled = false };

    public required SceneObject panel { get; init; }
    public required CanvasGroup canvasGroup { get; init; }

    /// <summary>Slides in when the panel opens.</summary>
    public required UIRect panelRect { get; init; }
    public required ScrollView scrollRect { get; init; }
    public required Button cancelBtn { get; init; }

    public bool IsOpen { get; private set; }

    /// <summary>Lays a list over everything that the scene shows below the strip.</summary>
    public static T Lay<T>(T list) where T : CardListPanel
    {
        Scenes.Add(new SceneObject(list.Object.Name) { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera) { Order = 4 }], Children = [list.Object] });
        return list;
    }

    public virtual void ClosePanel()
    {
        if (!IsOpen) return;
        IsOpen = canvasGroup.CatchesPointer = false;
        canvasGroup.Entrance?.Kill();
        leaving = new Sequence(this)
            .Append(panelRect.MoveYTo(-offsetY, leaveDuration).Ease(Ease.InQuad))
            .Join(canvasGroup.FadeTo(0, leaveDuration))
            .OnComplete(() => panel.Active = false)
            .OnRealTime();
        UIPanelEventsController.RaisePanelClosed();
        Focus.CloseListUI();
    }

    protected override void OnCreate()
    {
        cancelBtn.Clicked = ClosePanel;
        panel.Add(Focus);
    }

    /// <summary>The wheel can mean nothing else, unless a question or the menu lies over the list.</summary>
    protected override void OnUpdate() => scrollRect.HearsWheelEverywhere = Focus.IsInFront;

    /// <param name="cards">Each has beside it what takes the focus.</param>
    /// <param name="unfolding">Goes on while the panel comes in.</param>
    protected void Show(eListUIType kind, IEnumerable<Component> cards, Tween? unfolding = null)
    {
        UIPanelEventsController.RaisePanelOpened();
        leaving?.Kill();
        panel.Active = IsOpen = canvasGroup.CatchesPointer = true;
        scrollRect.JumpToTop();
        TakeFocus(kind, cards);
        canvasGroup.Entrance?.Kill();
        canvasGroup.Alpha = 0;
        panelRect.AnchoredPosition = new(0, -offsetY);
        var entrance = new Sequence(this).Append(panelRect.MoveYTo(0, animDuration).Ease(Ease.OutBack)).Join(canvasGroup.FadeTo(1, animDuration).Ease(Ease.Linear));
        if (unfolding is not null) entrance.Join(unfolding);
        canvasGroup.Entrance = entrance.OnComplete(Focus.BeginFocus).OnRealTime();
    }

    protected void TakeFocus(eListUIType kind, IEnumerable<Component> cards)
    {
        Focus.OpenListUI(kind, cancelBtn, scrollRect.Content);
        foreach (var card in cards) Focus.Register(card.Object.Get<IFocusable>()!);
    }
}
