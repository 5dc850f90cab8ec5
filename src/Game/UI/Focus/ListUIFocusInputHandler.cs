/*
 * Turns presses into actions on the list manager in front, and what a key does depends on the kind
 * of that list. The manager is looked up anew for each press, so nothing has to be reset when
 * lists open, close or cover each other. Most keyboard hooks lead to the pad hook with the same
 * meaning; they part where the tutorial or the waiting deck needs it. The ward preview is the only
 * state: a press opens it, and a release or a move closes it.
 */
namespace Game;

/// <summary>Reads keys and pad for the list that lies over the scene.</summary>
public sealed class ListUIFocusInputHandler : UIFocusInputBase
{
    private readonly WardPreview preview = new();

    public FocusableBase? tutorialPrevFocusBtn { get; init; }
    public FocusableBase? tutorialNextFocusBtn { get; init; }
    public FocusableBase? tutorialConfirmFocusBtn { get; init; }

    protected override FocusManagerBase? Manager => List;

    private static ListUIFocusManager? List => FocusOrder.Current.Top as ListUIFocusManager;
    /// <summary>
    /// Null when something other than a list is in front. A Kind that equals some value thus proves
    /// that List is not null, which each List! below relies on.
    /// </summary>
    private static eListUIType? Kind => List?.CurrentListUIType;
    private static bool IsMap => Kind == eListUIType.Map;
    private static bool IsTutorial => Kind == eListUIType.Tutorial;

    protected override void Move(Vector2 direction)
    {
        List?.MoveFocus(direction);
        // The preview belonged to the entry just left. Holding the button does not bring it back;
        // it takes a new press.
        preview.Close();
    }

    protected override void OnLeftButtonPress() => SteerMap(-1);
    protected override void OnRightButtonPress() => SteerMap(1);
    protected override void OnLeftKeyPress() => SteerMap(-1);
    protected override void OnRightKeyPress() => SteerMap(1);

    /// <summary>On the map the legend has the focus only when the player asks for it.</summary>
    protected override void OnLeftShoulderEnter()
    {
        if (Kind == eListUIType.CodexRelic) Press(List!.SelectDeckListBtn);
        if (!IsMap) return;
        // Works as a switch: one press gives the legend the focus, the next takes it away and lets
        // left and right steer the map again.
        if (CurrentFocus is null) List!.SetDefaultFocus();
        else List!.FocusOut();
    }

    protected override void OnRightShoulderEnter()
    {
        if (Kind == eListUIType.CodexDeck) Press(List!.SelectRelicListBtn);
    }

    protected override void OnLeftTriggerEnter() => ChangeCategory(List?.CategoryUpBtnAction);
    protected override void OnRightTriggerEnter() => ChangeCategory(List?.CategoryDownBtnAction);

    protected override void OnQKeyEnter() => OnLeftShoulderEnter();
    protected override void OnEKeyEnter() => OnRightShoulderEnter();

    protected override void OnAKeyEnter()
    {
        // In the tutorial A and D turn its pages; in other lists they do the same as the triggers.
        if (IsTutorial) IsThere(tutorialPrevFocusBtn)?.OnClick();
        else OnLeftTriggerEnter();
    }

    protected override void OnDKeyEnter()
    {
        if (IsTutorial) IsThere(tutorialNextFocusBtn)?.OnClick();
        else OnRightTriggerEnter();
    }

    protected override void OnSouthButtonEnter()
    {
        // Confirm goes before next, so where both can be seen South confirms. With neither, the
        // press falls through to the focused entry.
        if (IsTutorial && (IsThere(tutorialConfirmFocusBtn) ?? IsThere(tutorialNextFocusBtn)) is { } button) button.OnClick();
        else ClickEntry();
    }

    protected override void OnSpaceKeyEnter()
    {
        // Unlike South, Space does not turn to the next page: without a confirm button it clicks
        // the focused entry.
        if (IsTutorial && IsThere(tutorialConfirmFocusBtn) is { } button) button.OnClick();
        else ClickEntry();
    }

    protected override void OnEnterKeyEnter() => ClickEntry();

    protected override void OnEastButtonEnter()
    {
        if (IsTutorial) IsThere(tutorialPrevFocusBtn)?.OnClick();
        else Close();
    }

    protected override void OnBackspaceKeyEnter()
    {
        // The tutorial cannot be left this way, nor by Escape or the option button, which both
        // lead here; East goes back a page there instead.
        if (!IsTutorial) Close();
    }

    protected override void OnEscKeyEnter() => OnBackspaceKeyEnter();
    protected override void OnOptionButtonEnter() => OnBackspaceKeyEnter();

    protected override void OnWestButtonEnter()
    {
        // In the waiting deck West closes the list, so there only Tab opens the preview; Z is the
        // keyboard's way to close it.
        if (Kind == eListUIType.WaitingDeck) Close();
        else preview.Open(CurrentFocus);
    }

    protected override void OnZKeyEnter()
    {
        if (Kind == eListUIType.WaitingDeck) Close();
    }

    protected override void OnTabKeyEnter() => preview.Open(CurrentFocus);
    protected override void OnWestButtonRelease() => preview.Close();
    protected override void OnTabKeyRelease() => preview.Close();

    protected override void OnNorthButtonEnter()
    {
        if (Kind == eListUIType.Deck) Press(List!.SelectDeckListBtn);
    }

    protected override void OnRKeyEnter() => OnNorthButtonEnter();

    /// <summary>
    /// A button that was never given, or that lies on a hidden page, counts as absent, so callers
    /// can use ?. and ?? on the result.
    /// </summary>
    private static FocusableBase? IsThere(FocusableBase? button) => button is { Object.ActiveInTree: true } ? button : null;

    private static void SteerMap(float direction)
    {
        // Left is -1 and right is 1. While a legend entry has the focus the map stays where it is.
        if (IsMap && List!.CurrentFocus is null) GameDataManager.instance.publicMapView.ScrollNonUi.Steer(direction);
    }

    private static void ChangeCategory(Action? step)
    {
        // Outside the two codex lists the step is dropped, even if the list has one.
        if (Kind is eListUIType.CodexDeck or eListUIType.CodexRelic) step?.Invoke();
    }

    private static void ClickEntry() => List?.CurrentFocus.Alive()?.OnClick();

    /// <summary>
    /// Closes by pressing the list's own cancel button, so whatever that button does happens here
    /// too.
    /// </summary>
    private static void Close() => Press(List?.DefaultCancelBtn);
}
