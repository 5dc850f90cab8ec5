/*
 * Routes presses of pad and keyboard by the state of the battle. While the result is Null, they go
 * to the base class or press the buttons of the battle; afterwards they work the focused item, the
 * reward or the buttons that follow an end. Several keys only forward to a pad handler, so a
 * change to East, West or North also changes Backspace or Z. The result is read anew at each
 * press, and a battle must have been set up before the first one.
 */
namespace Game;

/// <summary>Lets keys and pad play a battle, and use the screens that follow it.</summary>
public sealed class BattleUIFocusInputHandler : StageUIFocusInputBase
{
    /// <summary>
    /// Opened by West or Tab for the focused item, and closed when either is released or the focus
    /// moves.
    /// </summary>
    private readonly WardPreview preview = new();

    public Button? turnSkipBtn { get; init; }
    public Button? waitingDeckBtn { get; init; }

    public required RewardChoice Reward { get; init; }
    public Button? selectCharacterBtn { get; init; }
    public Button? reStartBtn { get; init; }

    protected override bool IsPlaying => Result == eResultState.Null;
    protected override bool LeadsBack => base.LeadsBack || Reward.CanChooseAnew;

    private static eResultState Result => BattleSystem.instance!.CurrentResultState;
    /// <summary>
    /// Won does not count, since a reward can still be taken or skipped; nor does Cutscene.
    /// </summary>
    private static bool IsOver => Result is eResultState.Lost or eResultState.Clear;

    protected override void Move(Vector2 direction)
    {
        base.Move(direction);
        // The preview was opened for the item that had the focus before, so it must not outlast
        // the move.
        preview.Close();
    }

    // The game controller

    protected override void OnSouthButtonEnter()
    {
        if (IsPlaying || IsAiming) base.OnSouthButtonEnter();
        else ClickFocus();
    }

    /// <summary>Leads back from what was only read, or only chosen, before it leaves anything behind.</summary>
    protected override void OnEastButtonEnter()
    {
        // One press undoes one step: first the focus returns to the main group, then a choice is
        // taken back, and only when ChooseAnew returns false is the reward skipped.
        if (IsPlaying) base.OnEastButtonEnter();
        else if (Focus.CurrentFocusType != eUIFocusType.Main) Focus.SetDefaultMainFocus();
        else if (Result == eResultState.Won && !Reward.ChooseAnew()) Press(Reward.SkipBtn);
    }

    protected override void OnWestButtonEnter()
    {
        if (IsAiming) return;
        if (IsPlaying) Press(waitingDeckBtn);
        else if (IsOver) Press(selectCharacterBtn);
        else preview.Open(Focus.CurrentFocus);
    }

    protected override void OnWestButtonRelease() => preview.Close();

    protected override void OnNorthButtonEnter()
    {
        if (IsAiming) return;
        if (IsPlaying) Press(turnSkipBtn);
        else if (IsOver) Press(reStartBtn);
    }

    protected override void OnLeftShoulderEnter()
    {
        if (IsPlaying) base.OnLeftShoulderEnter();
        else if (!IsAiming && Result != eResultState.Cutscene) Focus.ChangeRegisterList();
    }

    protected override void OnRightShoulderEnter()
    {
        if (Result is eResultState.Null or eResultState.Won) base.OnRightShoulderEnter();
    }

    protected override void OnRightTriggerEnter()
    {
        if (IsPlaying || IsAiming) base.OnRightTriggerEnter();
    }

    // The keyboard

    protected override void OnAKeyEnter()
    {
        if (IsOver) Press(selectCharacterBtn);
        else base.OnAKeyEnter();
    }

    protected override void OnDKeyEnter()
    {
        if (IsOver) Press(reStartBtn);
        else base.OnDKeyEnter();
    }

    protected override void OnSpaceKeyEnter()
    {
        if (IsPlaying || IsAiming) base.OnSpaceKeyEnter();
        else ClickFocus();
    }

    protected override void OnEnterKeyEnter()
    {
        if (IsPlaying) base.OnEnterKeyEnter();
        else ClickFocus();
    }

    protected override void OnBackspaceKeyEnter()
    {
        // In play a shown group is hidden first. Only when there was none does the press reach
        // North and end the turn, so one press never does both.
        if (!IsPlaying) OnEastButtonEnter();
        else if (!HideShownGroup()) OnNorthButtonEnter();
    }

    protected override void OnTabKeyEnter()
    {
        if (IsPlaying) base.OnTabKeyEnter();
        else preview.Open(Focus.CurrentFocus);
    }

    protected override void OnTabKeyRelease() => preview.Close();

    protected override void OnQKeyEnter()
    {
        if (Result is eResultState.Null or eResultState.Won) base.OnQKeyEnter();
    }

    protected override void OnIKeyEnter()
    {
        if (IsOver) Focus.ChangeRegisterList();
    }

    protected override void OnZKeyEnter()
    {
        // While a reward is offered Z does nothing; otherwise it is the same as West, though
        // without closing on release.
        if (Result != eResultState.Won) OnWestButtonEnter();
    }
}
