namespace Game;

/// <summary>Lets keys and pad aim in the first lesson, read what has been taught, and leave it. There is nothing else to press yet.</summary>
public sealed class TutorialUIFocusInputHandler : StageUIFocusInputBase
{
    public required Button turnSkipBtn { get; init; }

    /// <summary>The way out is open as long as nobody aims or shoots, also while the pupil talks and while a guide has the other keys.</summary>
    public static bool IsSkipHeard => FocusOrder.Current.Listener is UIFocusManager or ListUIFocusManager && UIFocusManager.Instance is { IsBusy: false };

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var game = GameDataManager.instance;
        if (!IsSkipHeard || !game.KeyManager.OnClickNorthButton() && !game.KeyboardManager.OnClickBackspace()) return;
        if (FocusOrder.Current.Listener is ListUIFocusManager { CurrentFocus: FocusableDescription } guide) guide.SetDefaultFocus(); // from a ward to the page
        else if (!Focus.IsListening || !CurrentFocus.Exists || !HideShownGroup()) Press(turnSkipBtn);
    }

    protected override void OnRightTriggerEnter()
    {
        if (IsAiming || Focus.CanRead) base.OnRightTriggerEnter();
    }

    protected override void OnLeftShoulderEnter() { }
    protected override void OnTabKeyEnter()
    {
        if (Focus.CanRead) base.OnTabKeyEnter();
    }

    protected override void OnBackspaceKeyEnter() { }
    protected override void OnQKeyEnter() { }
    protected override void OnEKeyEnter() { }
}
