namespace Game;

/// <summary>Lets keys and pad use the dropdown beside it.</summary>
public sealed class FocusableDropdown : FocusableBase
{
    public Dropdown TargetDropdown => Object.Get<Dropdown>()!;

    /// <summary>The entries of a list that keys or pad have opened.</summary>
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
        var isOfKeys = dropdownToggleList is [{ Exists: true }, ..];
        if (isOfKeys || GameDataManager.instance.Controls.Device != eInputDevice.Mouse) OnCancel(); // the mouse goes on in a list of its own
    }

    public void OnCancel() => TargetDropdown.Close();
}
