namespace Game;

/// <summary>The focus of keys and pad in a list that lies over the scene.</summary>
public sealed class ListUIFocusManager : FocusManagerBase<IFocusable>
{
    public static ListUIFocusManager? Instance => Session.Current.State<Known>().Manager.Alive();

    /// <summary>What kind of list is open.</summary>
    public eListUIType CurrentListUIType { get; private set; }

    /// <summary>The list takes keys; ends a frame after it has closed, so that the scene does not see the same press.</summary>
    public bool isOpenListUIDelay { get; set; }

    public UIRect? ScrollContentRect { get; private set; }
    public Button? SelectDeckListBtn { get; private set; }
    public Button? SelectRelicListBtn { get; private set; }
    public Action? CategoryUpBtnAction { get; private set; }
    public Action? CategoryDownBtnAction { get; private set; }
    public Button? DefaultCancelBtn { get; private set; }

    public void SetPopupType(eListUIType type) => CurrentListUIType = type;
    public void SetSelectDeckListButton(Button? button) => SelectDeckListBtn = button;
    public void SetSelectRelicListButton(Button? button) => SelectRelicListBtn = button;
    public void SetDefaultCancel(Button? button) => DefaultCancelBtn = button;
    public void SetCategoryUpAction(Action? action) => CategoryUpBtnAction = action;
    public void SetCategoryDownAction(Action? action) => CategoryDownBtnAction = action;
    public void SetScrollRect(UIRect? content) => ScrollContentRect = content;

    /// <summary>Gives the focus to an entry, unless the player uses the mouse.</summary>
    public override void RequestFocus(IFocusable? next)
    {
        if (GameDataManager.instance.Controls.Device != eInputDevice.Mouse) base.RequestFocus(next);
    }

    public override void ClearFocus()
    {
        GameDataManager.instance.DescManager.ClosePopup();
        base.ClearFocus();
    }

    public override void SetDefaultFocus()
    {
        if (FocusSearch.Default(Registered) is { } first) RequestFocus(first);
    }

    /// <summary>Leads the focus to the next entry. Sideways it stays in its row, and at the end it goes on at the other one.</summary>
    public void MoveFocus(Vector2 dir)
    {
        if (!CurrentFocus.Exists) return;
        var isList = CurrentListUIType is not (eListUIType.Map or eListUIType.Tutorial);
        var next = FocusSearch.Next(
            Registered, CurrentFocus, dir, narrowness: 0.2f,
            isList ? way => FocusSearch.IsInLine(way, Vector2.UnitX) == FocusSearch.IsSideways(dir) : null);
        if (next is null && isList) next = FocusSearch.Wrap(Registered, CurrentFocus, dir);
        if (next is not null) FocusSearch.ScrollTo(ScrollContentRect, next, () => RequestFocus(next));
    }

    /// <summary>Takes the keys from the scene, for a list whose entries are registered next.</summary>
    /// <param name="cancel">Closes the list.</param>
    /// <param name="content">What scrolls to an entry that has the focus.</param>
    public void OpenListUI(eListUIType type, Button cancel, UIRect? content = null)
    {
        UIFocusManager.Instance?.isOpenListUI = true;
        ClearFocus();
        SetPopupType(type);
        SetDefaultCancel(cancel);
        SetScrollRect(content);
    }

    /// <summary>Hands the keys back to the scene.</summary>
    public void CloseListUI()
    {
        ClearFocus();
        if (UIFocusManager.Instance is { } scene) scene.isOpenListUI = false;
        if (IsRunning) Start(Close());
        else isOpenListUIDelay = false;

        Steps Close()
        {
            yield return Wait.Frame;
            isOpenListUIDelay = false;
        }
    }

    protected override void OnCreate() => Session.Current.State<Known>().Manager = this;

    protected override void OnDisable()
    {
        base.OnDisable();
        if (UIFocusManager.Instance is not { isOpenListUI: true }) isOpenListUIDelay = false;
    }

    /// <summary>On the map nothing has the focus before the player asks for it: the keys scroll.</summary>
    protected override void InputDeviceChanged()
    {
        if (isOpenListUIDelay && (CurrentListUIType != eListUIType.Map || CurrentFocus is not null)) base.InputDeviceChanged();
    }

    private sealed class Known
    {
        public ListUIFocusManager? Manager;
    }
}

/// <summary>Wards are looked at and chosen in lists of the kind Deck, wherever that is.</summary>
public enum eListUIType { Deck, Relic, CodexDeck, CodexRelic, Map, WaitingDeck, Tutorial }
