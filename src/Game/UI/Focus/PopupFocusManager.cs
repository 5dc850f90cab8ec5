namespace Game;

/// <summary>The focus of keys and pad in a popup, which takes them from everything else.</summary>
public sealed class PopupFocusManager : FocusManagerBase<FocusableButton>
{
    private Routine? closing;

    /// <summary>What the cancel key clicks.</summary>
    public FocusableButton? DefaultCancelBtn { get; private set; }
    public Button? LeftShoulderBtn { get; private set; }
    public Button? RightShoulderBtn { get; private set; }

    /// <summary>A popup has the keys. Opening one calls off the end of the last one.</summary>
    public bool isOpenPopup
    {
        get;
        set
        {
            closing?.Stop();
            closing = null;
            field = value;
        }
    }

    /// <summary>Opens with one button, and two more on the shoulders of the pad.</summary>
    public void SetPopupFocus(FocusableButton confirm, Button? left, Button? right)
    {
        ClearFocus();
        Register(confirm);
        SetDefaultFocus();
        (DefaultCancelBtn, LeftShoulderBtn, RightShoulderBtn, isOpenPopup) = (null, left, right, true);
    }

    public void SetDefaultCancel(FocusableButton? button) => DefaultCancelBtn = button;
    public void SetLeftSoulderButton(Button? button) => LeftShoulderBtn = button;
    public void SetRightShoulderButton(Button? button) => RightShoulderBtn = button;

    public override void SetDefaultFocus()
    {
        if (GameDataManager.instance.Controls.Device != eInputDevice.Mouse && FocusSearch.Default(Registered) is { } first) RequestFocus(first);
    }

    public void MoveFocus(Vector2 dir)
    {
        if (FocusSearch.Next(Registered, CurrentFocus, dir, narrowness: 0.5f) is { } next) RequestFocus(next);
    }

    /// <summary>Gives the keys back in the next frame, so that nobody else sees the press that closed the popup.</summary>
    public void ClosePopup()
    {
        closing = Start(Close());

        Steps Close()
        {
            yield return Wait.Frame;
            closing = null;
            isOpenPopup = false;
        }
    }

    protected override void InputDeviceChanged()
    {
        if (isOpenPopup) base.InputDeviceChanged();
    }
}
