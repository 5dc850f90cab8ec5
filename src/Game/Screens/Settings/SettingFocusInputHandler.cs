namespace Game;

/// <summary>Opens the pause menu in every scene of a run, and lets keys and pad lead through it and through the settings.</summary>
public sealed class SettingFocusInputHandler : UIFocusInputBase
{
    /// <summary>How long a press waits for the moment in which the game can be stopped.</summary>
    private const float Patience = 0.25f;

    /// <summary>A held key pulls a bead so far, and so often.</summary>
    private const float SliderStep = 0.01f, SliderPause = 0.05f;

    private float askedAt = float.MinValue, sliderTime;

    public required SettingManager settingManager { get; init; }

    protected override FocusManagerBase Manager => settingManager.settingFocusManager;

    /// <summary>The entry of an open list that Enter would choose.</summary>
    private Toggle? Entry => CurrentFocus is FocusableDropdown { TargetDropdown.IsOpen: true } ? Pointer.Selected?.Get<Toggle>() : null;

    /// <summary>Over a question, and over a list that can be left, the press leads back instead.</summary>
    private static bool CanAsk => FadeSceneManager.Instance.IsShut || FocusOrder.Current.Listener is UIFocusManager or ListUIFocusManager { CanBeLeft: false };

    protected override bool ReturnCheck() => base.ReturnCheck() || !settingManager.settingCanvas.IsInteractable;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var game = GameDataManager.instance;
        if (CanAsk && (game.KeyboardManager.OnClickEsc() || game.KeyManager.OnClickOptionButton())) askedAt = Time.RealNow;
        if (Time.RealNow - askedAt < Patience) settingManager.Open(onMenu: true);
        if (settingManager.IsOpen) askedAt = float.MinValue;
    }

    /// <summary>A press along a slider pulls its bead. Where that is at the end of its cord, the press leads on to the next column.</summary>
    protected override void Move(Vector2 direction)
    {
        if (Entry is { } entry) entry.Neighbour(direction)?.Select();
        else if (CurrentFocus is FocusableSlider { TargetSlider: var slider } && direction.X != 0 && slider.Value != (direction.X < 0 ? slider.Min : slider.Max)) Pull(direction.X);
        else settingManager.settingFocusManager.MoveFocus(direction);
    }

    protected override void OnLeftButtonPress() => Pull(-1);
    protected override void OnRightButtonPress() => Pull(1);
    protected override void OnLeftKeyPress() => Pull(-1);
    protected override void OnRightKeyPress() => Pull(1);

    protected override void OnSouthButtonEnter()
    {
        if (Entry is { } entry) entry.IsOn = !entry.IsOn; // either way it is the choice
        else CurrentFocus.Alive()?.OnClick();
    }

    protected override void OnEnterKeyEnter() => OnSouthButtonEnter();
    protected override void OnSpaceKeyEnter() => OnSouthButtonEnter();

    protected override void OnEastButtonEnter() => GoBack();
    protected override void OnBackspaceKeyEnter() => GoBack();
    protected override void OnEscKeyEnter() => GoBack();

    protected override void OnWestButtonEnter() => PressOnSheet(settingManager.settingPC.applyBtn);
    protected override void OnSKeyEnter() => OnWestButtonEnter();
    protected override void OnNorthButtonEnter() => PressOnSheet(settingManager.settingPC.initializeBtn);
    protected override void OnRKeyEnter() => OnNorthButtonEnter();
    protected override void OnCKeyEnter() => PressOnSheet(settingManager.settingPC.controllerBtn);

    protected override void OnOptionButtonEnter()
    {
        if (!PressOnSheet(settingManager.settingPC.controllerBtn)) GoBack();
    }

    private void GoBack()
    {
        if (settingManager.settingPC.OpenList is { } list) list.Close(); // also one that the mouse has opened
        else _ = Press(settingManager.settingController.scpConfirmBtn) || PressOnPage(settingManager.settingPC.cancelBtn) || PressOnPage(settingManager.settingMenu.continueBtn);
    }

    /// <summary>Presses a button of the settings, unless something lies over them.</summary>
    private bool PressOnSheet(Button button) => !Entry.Exists && !settingManager.settingController.Object.Active && PressOnPage(button);

    private bool PressOnPage(Button button) => settingManager.Page is { } page && button.Object.IsWithin(page) && Press(button);

    private void Pull(float way)
    {
        if (CurrentFocus is not FocusableSlider { TargetSlider: var slider } || Time.RealNow - sliderTime < SliderPause) return;
        sliderTime = Time.RealNow;
        slider.Value += way * SliderStep;
    }
}
