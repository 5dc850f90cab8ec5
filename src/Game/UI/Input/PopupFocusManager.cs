namespace Game;

/// <summary>The focus of keys and pad in a popup, which takes them from everything else.</summary>
public sealed class PopupFocusManager : Component
{
    private readonly List<FocusableButton> registered = [];
    private Routine? closing;

    public FocusableButton? CurrentFocus { get; private set; }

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
        (LeftShoulderBtn, RightShoulderBtn, isOpenPopup) = (left, right, true);
    }

    public void SetDefaultCancel(FocusableButton? button) => DefaultCancelBtn = button;
    public void SetLeftSoulderButton(Button? button) => LeftShoulderBtn = button;
    public void SetRightShoulderButton(Button? button) => RightShoulderBtn = button;

    public void Register(FocusableButton button)
    {
        if (!registered.Contains(button)) registered.Add(button);
    }

    public void Unregister(FocusableButton button)
    {
        registered.Remove(button);
        if (CurrentFocus == button) FocusOut();
    }

    public void RequestFocus(FocusableButton? next)
    {
        if (next == CurrentFocus) return;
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
        FocusOut();
        registered.Clear();
    }

    public void SetDefaultFocus()
    {
        if (GameDataManager.instance.LastUsedDevice != eInputDevice.Mouse && FocusSearch.Default(registered) is { } first) RequestFocus(first);
    }

    public void MoveFocus(Vector2 dir)
    {
        if (FocusSearch.Next(registered, CurrentFocus, dir, narrowness: 0.5f) is { } next) RequestFocus(next);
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

    protected override void OnEnable() => GameDataManager.OnChangedInputDevice += InputDeviceChanged;
    protected override void OnDisable() => GameDataManager.OnChangedInputDevice -= InputDeviceChanged;

    private void InputDeviceChanged()
    {
        if (!isOpenPopup) return;
        if (GameDataManager.instance.LastUsedDevice == eInputDevice.Mouse) FocusOut();
        else if (CurrentFocus.Exists) CurrentFocus.OnFocusEnter();
        else SetDefaultFocus();
    }
}
