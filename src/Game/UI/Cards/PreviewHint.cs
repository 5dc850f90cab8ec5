namespace Game;

/// <summary>Hides the hint on a page of wards while the mark lies on something without an upgrade: then the key would do nothing.</summary>
public sealed class PreviewHint : Component
{
    private readonly CanvasGroup group = new();

    public static bool HasUpgrade =>
        GameDataManager.instance.Controls.Device == eInputDevice.Mouse
            || FocusOrder.Current.Top?.CurrentFocus is FocusableBase { Exists: true } marked && marked.Object.GetInChildren<UIDeckItemSlot>() is { CanPreview: true };

    protected override void OnCreate() => Object.Add(group);
    protected override void OnLateUpdate() => group.Alpha = HasUpgrade ? 1 : 0;
}
