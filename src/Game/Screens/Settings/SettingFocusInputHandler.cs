namespace Game;

/// <summary>Opens the pause menu in every scene of a run, and lets keys and pad lead through it and through the settings.</summary>
public sealed class SettingFocusInputHandler : UIFocusInputBase
{
    /// <summary>How long a press waits for the moment in which the game can be stopped.</summary>
    private const float Patience = 0.25f;

    private float askedAt = float.MinValue;
    private bool wasOpen;

    public required SettingManager settingManager { get; init; }

    protected override IFocusable? CurrentFocus => settingManager.settingFocusManager.CurrentFocus;

    /// <summary>The press that opened a page is not meant for it.</summary>
    protected override bool ReturnCheck()
    {
        var isNew = !wasOpen;
        wasOpen = settingManager.IsOpen;
        return isNew || IsLedByMouse || !settingManager.settingCanvas.IsInteractable || GameDataManager.instance.PopupFocusManager.isOpenPopup;
    }

    protected override void OnUpdate()
    {
        if (settingManager.IsOpen)
        {
            base.OnUpdate();
            return;
        }
        wasOpen = false;
        var game = GameDataManager.instance;
        if (game.PopupFocusManager.isOpenPopup) return;
        if (game.KeyboardManager.OnClickEsc() || game.KeyManager.OnClickOptionButton()) askedAt = Time.RealNow;
        if (Time.RealNow - askedAt < Patience) settingManager.Open(onMenu: true);
        if (settingManager.IsOpen) askedAt = float.MinValue;
    }

    protected override void Move(Vector2 direction) => settingManager.settingFocusManager.MoveFocus(direction);

    protected override void OnSouthButtonEnter() => CurrentFocus.Alive()?.OnClick();
    protected override void OnEnterKeyEnter() => OnSouthButtonEnter();
    protected override void OnSpaceKeyEnter() => OnSouthButtonEnter();

    protected override void OnEastButtonEnter() => GoBack();
    protected override void OnBackspaceKeyEnter() => GoBack();
    protected override void OnEscKeyEnter() => GoBack();
    protected override void OnOptionButtonEnter() => GoBack();

    private void GoBack() => Press(settingManager.settingMenu.continueBtn);
}
