namespace Game;

/// <summary>The focus of keys and pad in a popup.</summary>
public sealed class PopupFocusManager : FocusManagerBase
{
    /// <summary>What the cancel key clicks.</summary>
    public FocusableButton? DefaultCancelBtn { get; private set; }
    public Button? LeftShoulderBtn { get; private set; }
    public Button? RightShoulderBtn { get; private set; }

    /// <summary>A popup has the keys.</summary>
    public static bool isOpenPopup => FocusOrder.Current.Top is PopupFocusManager;

    /// <summary>Leads to one button, and to two more on the shoulders of the pad.</summary>
    public void SetPopupFocus(FocusableButton confirm, Button? left, Button? right)
    {
        ClearFocus();
        Register(confirm);
        SetDefaultFocus();
        (LeftShoulderBtn, RightShoulderBtn) = (left, right);
    }

    public void SetDefaultCancel(FocusableButton? button) => DefaultCancelBtn = button;

    public void MoveFocus(Vector2 dir)
    {
        if (FocusSearch.Next(Registered, CurrentFocus, dir, narrowness: 0.5f) is { } next) RequestFocus(next);
    }

    /// <summary>Whatever had the focus last time, a popup begins with its first choice.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        FocusOut();
        SetDefaultFocus();
    }
}
