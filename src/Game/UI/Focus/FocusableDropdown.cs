namespace Game;

/// <summary>Lets keys and pad use the dropdown beside it.</summary>
public sealed class FocusableDropdown : FocusableBase
{
    public Dropdown TargetDropdown => Object.Get<Dropdown>()!;

    /// <summary>The entries of the open list.</summary>
    public List<Toggle> dropdownToggleList { get; } = [];

    protected override Selectable? selectableItem => TargetDropdown;

    public override void OnClick()
    {
        TargetDropdown.Open();
        dropdownToggleList.Clear();
        dropdownToggleList.AddRange(TargetDropdown.Object.GetAllInChildren<Toggle>(includeInactive: true));
    }

    public override void OnFocusExit()
    {
        base.OnFocusExit();
        OnCancel();
    }

    public void OnCancel() => TargetDropdown.Close();
}
