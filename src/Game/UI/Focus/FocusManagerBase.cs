namespace Game;

/// <summary>Gives the focus of keys and pad to one of its targets. It lies on the panel that it leads through, and has the keys while nothing covers that.</summary>
public abstract class FocusManagerBase : Component
{
    protected List<IFocusable> Registered { get; } = [];

    /// <summary>While something else has the keys it is only remembered.</summary>
    public IFocusable? CurrentFocus { get; private set; }

    /// <summary>Nothing covers what it leads through.</summary>
    public bool IsInFront => FocusOrder.Current.Top == this;

    /// <summary>Reads keys and pad.</summary>
    public bool IsListening => FocusOrder.Current.Listener == this;

    protected static bool IsMouseInHand => GameDataManager.instance.Controls.Device == eInputDevice.Mouse;

    private bool IsGreeted => FocusOrder.Current.Greeted == this;

    public void Register(IFocusable target) => Add(Registered, target);

    public virtual void Unregister(IFocusable target)
    {
        Registered.Remove(target);
        if (CurrentFocus == target) FocusOut();
    }

    /// <summary>Gives the focus to a target, or to none.</summary>
    public virtual void RequestFocus(IFocusable? next)
    {
        if (next == CurrentFocus) return;
        FocusOut();
        CurrentFocus = next;
        Greet();
    }

    public void FocusOut()
    {
        var last = CurrentFocus.Alive();
        CurrentFocus = null;
        if (IsGreeted) last?.OnFocusExit();
    }

    public virtual void ClearFocus()
    {
        FocusOut();
        Registered.Clear();
    }

    /// <summary>Gives the focus to the first choice, unless the player uses the mouse.</summary>
    public virtual void SetDefaultFocus()
    {
        if (!IsMouseInHand && FocusSearch.Default(Registered) is { } first) RequestFocus(first);
    }

    /// <summary>The same for a panel that has come in: the player may have been quicker.</summary>
    public void BeginFocus()
    {
        if (!CurrentFocus.Exists) SetDefaultFocus();
    }

    protected override void OnEnable()
    {
        FocusOrder.Current.Enter(this);
        GameDataManager.OnChangedInputDevice += InputDeviceChanged;
    }

    protected override void OnDisable()
    {
        FocusOrder.Current.Leave(this);
        GameDataManager.OnChangedInputDevice -= InputDeviceChanged;
    }

    /// <summary>With the mouse nothing has the focus.</summary>
    protected virtual void InputDeviceChanged()
    {
        if (IsMouseInHand) FocusOut();
        else if (CurrentFocus.Exists) Greet();
        else SetDefaultFocus();
    }

    protected void Greet()
    {
        if (!IsGreeted || CurrentFocus.Alive() is not { } focus) return;
        GameDataManager.instance.DescManager.ClosePopup(); // the mouse has asked about something else
        focus.OnFocusEnter();
    }

    protected static void Add(List<IFocusable> group, IFocusable target)
    {
        if (!group.Contains(target)) group.Add(target);
    }
}
