namespace Engine;

/// <summary>Chooses one of several texts from a list that opens below it.</summary>
public sealed class Dropdown : Selectable
{
    private readonly List<Toggle> entries = [];
    private int value;

    /// <summary>Makes one entry of the list: an object with a <see cref="Toggle"/>, and a <see cref="Label"/> on it or below it.</summary>
    public required Template Entry { get; init; }

    /// <summary>Where the entries go: an object below the dropdown, with a layout. Shown while the list is open.</summary>
    public required SceneObject List { get; init; }

    /// <summary>Shows the chosen text.</summary>
    public Label? Caption { get; init; }

    /// <summary>May be replaced at any time. The number of the choice stays as long as there is such an option.</summary>
    public IReadOnlyList<string> Options
    {
        get;
        set
        {
            field = value;
            SetSilently(this.value);
        }
    } = [];

    /// <summary>The number of the chosen option. Setting it tells <see cref="Changed"/>.</summary>
    public int Value
    {
        get => value;
        set
        {
            var before = this.value;
            SetSilently(value);
            if (this.value != before && Changed is { } changed) Running.Log.Guard(() => changed(this.value), this);
        }
    }

    public bool IsOpen => List.Active;

    /// <summary>Hears every change, by the player or by code. Add with <c>+=</c>, replace with <c>=</c>.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>Shows a choice without telling anybody.</summary>
    public void SetSilently(int value)
    {
        this.value = Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));
        if (Caption is not null && Options.Count > 0) Caption.Text = Options[this.value];
    }

    /// <summary>Shows the list and selects the chosen entry. Switching an entry on or off chooses it and closes the list.</summary>
    public void Open()
    {
        if (IsOpen) return;
        foreach (var option in Options) AddEntry(option);
        List.Active = true;
        if (entries.Count > 0) entries[value].Select();
    }

    public void Close()
    {
        if (!IsOpen) return;
        List.Active = false;
        foreach (var entry in entries)
        {
            entry.Object.Active = false;
            entry.Object.Destroy();
        }
        entries.Clear();
        if (IsRunning) Select();
    }

    protected override void OnCreate() => List.Active = false;

    protected override void OnPointerClick(PointerEvent e)
    {
        if (IsOpen) Close();
        else if (CanInteract) Open();
    }

    /// <summary>A press anywhere else closes the list.</summary>
    protected override void OnUpdate()
    {
        if (IsOpen && Running.Input.PointerDown && !IsHovered) Close();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Close();
    }

    private void AddEntry(string option)
    {
        var entry = List.Add(Entry()).Get<Toggle>()!;
        var number = entries.Count;
        if (entry.Object.GetInChildren<Label>(includeInactive: true) is { } label) label.Text = option;
        entry.SetSilently(number == value);
        entry.Changed = _ => Choose(number);
        entry.Navigation = Navigation.Explicit;
        if (number > 0) (entry.Up, entries[^1].Down) = (entries[^1], entry);
        entries.Add(entry);
    }

    private void Choose(int number)
    {
        Close();
        Value = number;
    }
}
