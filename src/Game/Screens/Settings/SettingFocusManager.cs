namespace Game;

/// <summary>The focus of keys and pad in the pause menu and the settings.</summary>
public sealed class SettingFocusManager : FocusManagerBase
{
    /// <summary>Hands a page to keys and pad, and nothing else.</summary>
    /// <param name="first">Where the player has been, in place of the page's first choice.</param>
    public void LeadThrough(SceneObject page, Selectable? first = null)
    {
        ClearFocus();
        foreach (var target in page.GetAllInChildren<IFocusable>()) Register(target);
        SetDefaultFocus();
        if (first.Exists && !IsMouseInHand) RequestFocus(first.Object.Get<IFocusable>());
    }

    /// <summary>Leads the focus to the next control. Sideways it keeps to its row.</summary>
    public void MoveFocus(Vector2 direction)
    {
        var next = CurrentFocus.Alive()?.OnSelectableFind(direction) ?? FocusSearch.Next(
            Registered, CurrentFocus, direction, narrowness: FocusSearch.IsSideways(direction) ? 0.98f : 0.5f);
        if (next is not null) RequestFocus(next);
    }

    /// <summary>Keys go on in a list that the mouse has opened.</summary>
    protected override void InputDeviceChanged()
    {
        if (!IsMouseInHand && Registered.Find(static target => target is FocusableDropdown { TargetDropdown.IsOpen: true }) is { } open) RequestFocus(open);
        else base.InputDeviceChanged();
    }
}
