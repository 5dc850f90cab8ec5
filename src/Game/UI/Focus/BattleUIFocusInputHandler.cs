/*
 * Turns each key and button into an action by asking whether an aim is under way, what the result
 * of the battle is, and which group has the focus. The conditions are read afresh at each press,
 * so no state of the battle is kept here. Some keys call the handler of a pad button, and others
 * share a helper with one, so a change to a pad button can change the keyboard too.
 */
namespace Game;

/// <summary>Lets keys and pad aim, shoot, and use the buttons of a battle. This file: what each key and button does.</summary>
public sealed partial class BattleUIFocusInputHandler : UIFocusInputBase
{
    public Button? turnSkipBtn { get; init; }
    public Button? waitingDeckBtn { get; init; }
    public Button? optionBtn { get; init; }
    public Button? deckSkipBtn { get; init; }
    public Button? relicSkipBtn { get; init; }
    public Button? selectCharacterBtn { get; init; }
    public Button? reStartBtn { get; init; }

    private static BattleSystem Battle => BattleSystem.instance!;
    private static UIFocusManager Focus => UIFocusManager.Instance!;
    private static eResultState Result => Battle.CurrentResultState;
    /// <summary>
    /// Null is a value of the enum and means that no result has been reached yet.
    /// </summary>
    private static bool IsFighting => Result == eResultState.Null;
    private static bool IsOver => Result is eResultState.Lost or eResultState.Clear;

    protected override void Move(Vector2 direction) => Focus.MoveFocus(direction);

    // The game controller

    protected override void OnSouthButtonEnter()
    {
        // Aiming comes first, so the press releases the aim and clicks nothing. In a fight without
        // an aim it clicks only in the Sub or Menu group.
        if (IsAiming) clickHandler.ReleaseAiming();
        else if (!IsFighting || IsPanelShown) ClickFocus();
    }

    protected override void OnEastButtonEnter()
    {
        // After a win the relic button is tried only if pressing the deck button returned false,
        // so one press never skips both.
        if (IsFighting) HideShownGroup();
        else if (Result == eResultState.Won && !Press(deckSkipBtn)) Press(relicSkipBtn);
    }

    protected override void OnWestButtonEnter()
    {
        // Without an aim, this does something only in a fight or once the battle is lost or
        // cleared; after a win or in a cutscene nothing happens.
        if (IsAiming) return;
        if (IsFighting) Press(waitingDeckBtn);
        else if (IsOver) Press(selectCharacterBtn);
    }

    protected override void OnNorthButtonEnter()
    {
        if (IsAiming) return;
        if (IsFighting) Press(turnSkipBtn);
        else if (IsOver) Press(reStartBtn);
    }

    protected override void OnLeftShoulderEnter()
    {
        if (IsAiming) return;
        // In a fight this goes to the Sub group; after a win, a loss or a clear it changes the
        // register list instead.
        if (IsFighting) Focus.ShowSubRegister();
        else if (Result != eResultState.Cutscene) Focus.ChangeRegisterList();
    }

    protected override void OnRightShoulderEnter() => ShowMenu();

    protected override void OnRightTriggerEnter()
    {
        if (IsAiming) clickHandler.ReleaseAiming();
        else if (IsFighting) Focus.ShowMainRegister();
    }

    protected override void OnOptionButtonEnter() => OpenOptions();

    // The keyboard

    protected override void OnUpKeyEnter() => OnArrow(Vector2.UnitY);
    protected override void OnDownKeyEnter() => OnArrow(-Vector2.UnitY);
    protected override void OnLeftKeyEnter() => OnArrow(-Vector2.UnitX);
    protected override void OnRightKeyEnter() => OnArrow(Vector2.UnitX);
    /// <summary>
    /// Up and left turn by plus one step, down and right by minus one, so either pair of arrows can
    /// aim.
    /// </summary>
    protected override void OnUpKeyPress() => Turn(AngleStep);
    protected override void OnLeftKeyPress() => Turn(AngleStep);
    protected override void OnDownKeyPress() => Turn(-AngleStep);
    protected override void OnRightKeyPress() => Turn(-AngleStep);
    protected override void OnAKeyPress() => Draw(PowerStep);
    protected override void OnDKeyPress() => Draw(-PowerStep);

    protected override void OnAKeyEnter()
    {
        // Once the battle is over there is nothing to aim, so A and D serve as buttons of the
        // result screen.
        if (IsOver) Press(selectCharacterBtn);
        else OnKeyboardAiming();
    }

    protected override void OnDKeyEnter()
    {
        if (IsOver) Press(reStartBtn);
        else OnKeyboardAiming();
    }

    protected override void OnSpaceKeyEnter()
    {
        // Narrower than the south button: without an aim, Space clicks neither in a fight nor
        // after a loss or clear.
        if (IsAiming) clickHandler.ReleaseAiming();
        else if (Result is eResultState.Won or eResultState.Cutscene) ClickFocus();
    }

    protected override void OnEnterKeyEnter()
    {
        // The condition depends on the state: in a fight, a focus in Sub clicks and one in Main
        // does not; after a loss the click goes through, in a cutscene it does not.
        if (IsFighting ? IsPanelShown : Result != eResultState.Cutscene) ClickFocus();
    }

    protected override void OnBackspaceKeyEnter()
    {
        // In a fight a group with the focus takes the key first; the turn is skipped only when
        // there was none.
        if (!IsFighting) OnEastButtonEnter();
        else if (!HideShownGroup()) Press(turnSkipBtn);
    }

    protected override void OnCtrlKeyEnter() => CancelAim();

    protected override void OnTabKeyEnter()
    {
        if (IsFighting && !IsAiming) Focus.ShowMainRegister();
    }

    protected override void OnQKeyEnter()
    {
        // Also works after a win and in a cutscene, unlike the left shoulder, which shows this
        // group only in a fight.
        if (!IsAiming && !IsOver) Focus.ShowSubRegister();
    }

    protected override void OnEKeyEnter() => ShowMenu();

    protected override void OnIKeyEnter()
    {
        if (IsOver) Focus.ChangeRegisterList();
    }

    protected override void OnZKeyEnter() => OnWestButtonEnter();
    protected override void OnEscKeyEnter() => OpenOptions();

    /// <summary>The buttons or relics of the HUD have the focus.</summary>
    private static bool IsPanelShown => Focus.CurrentFocusType is eUIFocusType.Sub or eUIFocusType.Menu;

    /// <summary>
    /// Does nothing when no living element has the focus.
    /// </summary>
    private static void ClickFocus() => Focus.CurrentFocus.Alive()?.OnClick();

    /// <summary>
    /// Returns true if one of the three groups had the focus, which tells Backspace that the key is
    /// used up.
    /// </summary>
    private static bool HideShownGroup()
    {
        switch (Focus.CurrentFocusType)
        {
            case eUIFocusType.Main: Focus.ShowMainRegister(); return true;
            case eUIFocusType.Sub: Focus.ShowSubRegister(); return true;
            case eUIFocusType.Menu: Focus.ShowMenuRegister(); return true;
            default: return false;
        }
    }

    private void ShowMenu()
    {
        // The "or" belongs to the pattern, so an aim blocks the menu in both states, Null and Won.
        if (!IsAiming && Result is eResultState.Null or eResultState.Won) Focus.ShowMenuRegister();
    }

    private void OpenOptions()
    {
        if (!IsAiming && Result is eResultState.Null or eResultState.Won) Press(optionBtn);
    }
}
