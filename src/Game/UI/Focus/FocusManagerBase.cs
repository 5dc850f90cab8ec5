namespace Game;

/// <summary>Gives the focus of keys and pad to one of its targets.</summary>
public abstract class FocusManagerBase<T> : Component where T : class, IFocusable
{
    protected List<T> Registered { get; } = [];

    public T? CurrentFocus { get; private set; }

    public void Register(T target) => Add(Registered, target);

    public virtual void Unregister(T target)
    {
        Registered.Remove(target);
        if (CurrentFocus == target) FocusOut();
    }

    /// <summary>Gives the focus to a target, or to none.</summary>
    public virtual void RequestFocus(T? next)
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

    public virtual void ClearFocus()
    {
        FocusOut();
        Registered.Clear();
    }

    /// <summary>Gives the focus to the first choice, unless the player uses the mouse.</summary>
    public abstract void SetDefaultFocus();

    protected override void OnEnable() => GameDataManager.OnChangedInputDevice += InputDeviceChanged;
    protected override void OnDisable() => GameDataManager.OnChangedInputDevice -= InputDeviceChanged;

    /// <summary>With the mouse nothing has the focus.</summary>
    protected virtual void InputDeviceChanged()
    {
        if (GameDataManager.instance.Controls.Device == eInputDevice.Mouse) FocusOut();
        else if (CurrentFocus.Exists) CurrentFocus.OnFocusEnter();
        else SetDefaultFocus();
    }

    protected static void Add(List<T> group, T target)
    {
        if (!group.Contains(target)) group.Add(target);
    }
}
