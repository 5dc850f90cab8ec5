namespace Game;

/// <summary>The focus of keys and pad in a list that lies over the scene.</summary>
public sealed class ListUIFocusManager : FocusManagerBase
{
    /// <summary>The foremost list that is open.</summary>
    public static ListUIFocusManager? Instance => FocusOrder.Current.Open<ListUIFocusManager>().LastOrDefault();

    public eListUIType CurrentListUIType { get; private set; }

    public UIRect? ScrollContentRect { get; private set; }
    public Button? SelectDeckListBtn { get; private set; }
    public Button? SelectRelicListBtn { get; private set; }
    public Action? CategoryUpBtnAction { get; private set; }
    public Action? CategoryDownBtnAction { get; private set; }
    public Button? DefaultCancelBtn { get; private set; }

    /// <summary>The player may close the list, and need not choose from it or read it first.</summary>
    public bool CanBeLeft => DefaultCancelBtn is { Object.ActiveInTree: true, CanInteract: true };

    /// <summary>Whoever takes the whole screen closes the lists that lie over it, and the tooltip.</summary>
    public static void CloseLists()
    {
        GameDataManager.instance.DescManager.ClosePopup();
        foreach (var list in FocusOrder.Current.Open<ListUIFocusManager>().ToArray())
            if (list.CanBeLeft) list.DefaultCancelBtn!.Click();
    }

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
        if (!IsMouseInHand) base.RequestFocus(next);
    }

    public override void ClearFocus()
    {
        GameDataManager.instance.DescManager.ClosePopup();
        base.ClearFocus();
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

    /// <summary>Begins to lead through a list whose entries are registered next.</summary>
    /// <param name="cancel">Closes the list.</param>
    /// <param name="content">What scrolls to an entry that has the focus.</param>
    public void OpenListUI(eListUIType type, Button cancel, UIRect? content = null)
    {
        ClearFocus();
        SetPopupType(type);
        SetDefaultCancel(cancel);
        SetScrollRect(content);
        Enabled = true;
    }

    /// <summary>For a list that can still be seen on its way out.</summary>
    public void CloseListUI() => Enabled = false;

    /// <summary>Begins where the mouse has scrolled to. On the map nothing has the focus before the player asks for it: the keys scroll.</summary>
    protected override void InputDeviceChanged()
    {
        if (CurrentListUIType == eListUIType.Map && CurrentFocus is null) return;
        if (IsMouseInHand || CurrentFocus.Exists || FocusSearch.Default(Registered) is not { } first)
        {
            base.InputDeviceChanged();
            return;
        }
        var seen = FocusFrame.IsInSight(first) ? first : Registered.Find(static entry => FocusSearch.IsShown(entry) && FocusFrame.IsInSight(entry)) ?? first;
        FocusSearch.ScrollTo(ScrollContentRect, seen, () => RequestFocus(seen));
    }
}

/// <summary>Wards are looked at and chosen in lists of the kind Deck, wherever that is.</summary>
public enum eListUIType { Deck, Relic, CodexDeck, CodexRelic, Map, WaitingDeck, Tutorial }
