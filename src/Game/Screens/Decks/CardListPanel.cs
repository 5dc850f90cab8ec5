namespace Game;

/// <summary>Cards in a list that lies over the scene. It slides in, and until it closes keys and pad lead from card to card.</summary>
public abstract class CardListPanel : Component
{
    private const float animDuration = 0.5f, leaveDuration = 0.2f, offsetY = 300;

    private Tween? leaving;

    public required SceneObject panel { get; init; }
    public required CanvasGroup canvasGroup { get; init; }

    /// <summary>Slides in when the panel opens.</summary>
    public required UIRect panelRect { get; init; }
    public required ScrollView scrollRect { get; init; }
    public required Button cancelBtn { get; init; }

    public bool IsOpen { get; private set; }

    public virtual void ClosePanel()
    {
        if (!IsOpen) return;
        IsOpen = canvasGroup.CatchesPointer = false;
        canvasGroup.Entrance?.Kill();
        leaving = new Sequence(this).Append(panelRect.MoveYTo(-offsetY, leaveDuration).Ease(Ease.InQuad)).Join(canvasGroup.FadeTo(0, leaveDuration)).OnComplete(() => panel.Active = false).OnRealTime();
        UIPanelEventsController.RaisePanelClosed();
        ListUIFocusManager.Instance?.CloseListUI();
        ListUIFocusManager.Instance?.ClearFocus();
    }

    protected override void OnCreate() => cancelBtn.Clicked = ClosePanel;

    protected void Show(eListUIType kind, IEnumerable<UIBaseItemSlot> cards)
    {
        UIPanelEventsController.RaisePanelOpened();
        leaving?.Kill();
        panel.Active = IsOpen = canvasGroup.CatchesPointer = true;
        scrollRect.JumpToTop();
        TakeFocus(kind, cards);
        canvasGroup.Entrance?.Kill();
        canvasGroup.Alpha = 0;
        panelRect.AnchoredPosition = new(0, -offsetY);
        canvasGroup.Entrance = new Sequence(this).Append(panelRect.MoveYTo(0, animDuration).Ease(Ease.OutBack)).Join(canvasGroup.FadeTo(1, animDuration).Ease(Ease.Linear))
            .OnComplete(() => ListUIFocusManager.Instance?.SetDefaultFocus()).OnRealTime();
    }

    private void TakeFocus(eListUIType kind, IEnumerable<UIBaseItemSlot> cards)
    {
        if (ListUIFocusManager.Instance is not { } focus) return;
        UIFocusManager.Instance?.isOpenListUI = true;
        focus.ClearFocus();
        focus.SetPopupType(kind);
        focus.SetScrollRect(scrollRect.Content);
        focus.SetDefaultCancel(cancelBtn);
        foreach (var card in cards) focus.Register(card.Object.Get<IFocusable>()!);
    }
}
