namespace Game;

/// <summary>A dropdown for keys and pad.</summary>
public sealed class FocusableDropdown : FocusableBase
{
    public required Dropdown TargetDropdown { get; init; }

    /// <summary>The entries of the open list.</summary>
    public List<Toggle> dropdownToggleList { get; } = [];

    protected override Selectable? selectableItem => TargetDropdown;

    public override void OnClick()
    {
        TargetDropdown.Open();
        dropdownToggleList.Clear();
        dropdownToggleList.AddRange(TargetDropdown.Object.GetAllInChildren<Toggle>(includeInactive: true));
    }

    public void OnCancel() => TargetDropdown.Close();
}
