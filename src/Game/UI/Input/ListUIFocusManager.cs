namespace Game;

/// <summary>The focus of keys and pad in a list that lies over the scene.</summary>
public sealed class ListUIFocusManager : Component
{
    private readonly List<IFocusable> registered = [];

    public static ListUIFocusManager? Instance => Session.Current.State<Known>().Manager.Alive();

    /// <summary>What kind of list is open.</summary>
    public eListUIType CurrentListUIType { get; private set; }
    public IFocusable? CurrentFocus { get; private set; }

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

    public void Register(IFocusable target)
    {
        if (!registered.Contains(target)) registered.Add(target);
    }

    public void Unregister(IFocusable target)
    {
        registered.Remove(target);
        if (CurrentFocus == target) FocusOut();
    }

    /// <summary>Gives the focus to an entry, unless the player uses the mouse.</summary>
    public void RequestFocus(IFocusable? next)
    {
        if (next == CurrentFocus || GameDataManager.instance.LastUsedDevice == eInputDevice.Mouse) return;
        CurrentFocus.Alive()?.OnFocusExit();
        CurrentFocus = next;
        next?.OnFocusEnter();
    }

    public void FocusOut()
    {
        CurrentFocus.Alive()?.OnFocusExit();
        CurrentFocus = null;
    }

    public void ClearFocus()
    {
        GameDataManager.instance.DescManager.ClosePopup();
        FocusOut();
        registered.Clear();
    }

    public void SetDefaultFocus()
    {
        if (FocusSearch.Default(registered) is { } first) RequestFocus(first);
    }

    /// <summary>Leads the focus to the next entry. Sideways it stays in its row, and at the end it goes on at the other one.</summary>
    public void MoveFocus(Vector2 dir)
    {
        if (!CurrentFocus.Exists) return;
        var isList = CurrentListUIType is not (eListUIType.Map or eListUIType.Tutorial);
        var next = FocusSearch.Next(registered, CurrentFocus, dir, narrowness: 0.2f, isList ? way => FocusSearch.IsInLine(way, Vector2.UnitX) == FocusSearch.IsSideways(dir) : null);
        if (next is null && isList) next = FocusSearch.Wrap(registered, CurrentFocus, dir);
        if (next is null) return;
        FocusSearch.ScrollTo(ScrollContentRect, next);
        RequestFocus(next);
    }

    /// <summary>Hands the keys back to the scene.</summary>
    public void CloseListUI()
    {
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
    protected override void OnEnable() => GameDataManager.OnChangedInputDevice += InputDeviceChanged;

    protected override void OnDisable()
    {
        GameDataManager.OnChangedInputDevice -= InputDeviceChanged;
        if (UIFocusManager.Instance is not { isOpenListUI: true }) isOpenListUIDelay = false;
    }

    private void InputDeviceChanged()
    {
        if (!isOpenListUIDelay) return;
        if (GameDataManager.instance.LastUsedDevice == eInputDevice.Mouse) FocusOut();
        else if (CurrentFocus.Exists) CurrentFocus.OnFocusEnter();
        else SetDefaultFocus();
    }

    private sealed class Known
    {
        public ListUIFocusManager? Manager;
    }
}

public enum eListUIType { Deck, Relic, CodexDeck, CodexRelic, Map, WaitingDeck, Tutorial, UpgradeDeck, Shop, Event }
