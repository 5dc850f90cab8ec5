namespace Game;

/// <summary>Lets keys and pad play at a rest site, and leave it.</summary>
public sealed class RestSiteUIFocusInputHandler : StageUIFocusInputBase
{
    public required Button turnSkipBtn { get; init; }

    protected override void OnNorthButtonEnter()
    {
        if (!IsAiming) Press(turnSkipBtn);
    }

    protected override void OnBackspaceKeyEnter()
    {
        if (!HideShownGroup()) OnNorthButtonEnter();
    }
}
