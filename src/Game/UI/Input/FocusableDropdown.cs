namespace Game;

/// <summary>A dropdown for keys and pad.</summary>
public sealed class FocusableDropdown : FocusableBase
{
    public required Dropdown TargetDropdown { get; init; }

    /// <summary>The entries of the open list.</summary>
    public List<Toggle> dropdownToggleList { get; } = [];

    protected override Selectable? selectableItem => TargetDropdown;

    public override void OnClick() => throw new NotImplementedException();
    public void OnCancel() => TargetDropdown.Close();
}
