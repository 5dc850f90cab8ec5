/*
 * Turns keys and pad buttons into presses of the shop's reroll and leave buttons, and keeps one
 * upgrade preview that opens on West or Tab and closes on release.
 */
namespace Game;

/// <summary>Lets keys and pad choose among the wares, look at their upgrades, ask for new ones, and leave.</summary>
public sealed class SchoolShopUIFocusInputHandler : ScreenFocusInputBase
{
    private readonly WardPreview preview = new();

    public required Button rerollBtn { get; init; }
    public required Button leaveBtn { get; init; }

    protected override void Move(Vector2 direction)
    {
        base.Move(direction);
        // The preview belongs to the ware that had the focus, so a move closes it even while the
        // key is held.
        preview.Close();
    }

    protected override void OnWestButtonEnter()
    {
        if (Focus.CurrentFocusType == eUIFocusType.Main) preview.Open(Focus.CurrentFocus);
    }

    protected override void OnTabKeyEnter() => OnWestButtonEnter();
    protected override void OnWestButtonRelease() => preview.Close();
    protected override void OnTabKeyRelease() => preview.Close();

    protected override void OnNorthButtonEnter() => Press(rerollBtn);
    protected override void OnRKeyEnter() => Press(rerollBtn);
    protected override void GoBack() => Press(leaveBtn);
}
