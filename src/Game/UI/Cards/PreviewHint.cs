namespace Game;

/// <summary>Hides the hint on a page of wards while the mark lies on something without an upgrade: then the key would do nothing.</summary>
public sealed class PreviewHint : Component
{
    public required CanvasGroup Group { get; init; }

    public static bool HasUpgrade =>
        GameDataManager.instance.Controls.Device == eInputDevice.Mouse
            || FocusOrder.Current.Top?.CurrentFocus is FocusableBase { Exists: true } marked && marked.Object.GetInChildren<UIDeckItemSlot>() is { CanPreview: true };

    protected override void OnLateUpdate() => Group.Alpha = HasUpgrade ? 1 : 0;
}
