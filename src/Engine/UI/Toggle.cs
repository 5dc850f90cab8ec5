namespace Engine;

/// <summary>Is on or off. In a <see cref="ToggleGroup"/> at most one is on.</summary>
public sealed class Toggle : Selectable
{
    private bool isOn;

    /// <summary>Setting it tells <see cref="Changed"/>.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (!value && Group is { MayBeAllOff: false }) return;
            Set(value, isSilent: false);
        }
    }

    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Members.Remove(this);
            field = value;
            value?.Members.Add(this);
        }
    }

    /// <summary>Shown while the toggle is on, and while it is off.</summary>
    public SceneObject? OnMark { get; set; }
    public SceneObject? OffMark { get; set; }

    /// <summary>Hears every change, by the player or by code. Add with <c>+=</c>, replace with <c>=</c>.</summary>
    public Action<bool>? Changed { get; set; }

    /// <summary>Shows a state without telling anybody.</summary>
    public void SetSilently(bool isOn) => Set(isOn, isSilent: true);

    protected override void OnCreate() => ShowMarks();

    protected override void OnPointerClick(PointerEvent e)
    {
        if (CanInteract) IsOn = !IsOn;
    }

    protected override void OnDestroy() => Group?.Members.Remove(this);

    internal void Set(bool value, bool isSilent)
    {
        if (value == isOn) return;
        isOn = value;
        if (value) Group?.SwitchOffOthers(this, isSilent);
        ShowMarks();
        if (!isSilent && Changed is { } changed) Running.Log.Guard(() => changed(value), this);
    }

    private void ShowMarks()
    {
        OnMark?.Active = isOn;
        OffMark?.Active = !isOn;
    }
}
