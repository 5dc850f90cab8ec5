/*
 * Turns pad and keyboard events into aiming, releasing an aim or moving the focus between groups
 * of buttons. What a key does depends on two states: whether an aim is going on, and which group
 * has the focus. Enter handlers begin, release or cancel an aim, while the press handlers only
 * change a stored angle and power, which OnUpdate passes on as long as the keys lead.
 */
namespace Game;

/// <summary>Lets keys and pad aim, shoot, and use the buttons of a stage. This file: what each key and button does.</summary>
public abstract partial class StageUIFocusInputBase : ScreenFocusInputBase
{
    public required Player player { get; init; }

    /// <summary>Whether the stage is still played on.</summary>
    protected virtual bool IsPlaying => true;

    /// <summary>
    /// Since &amp;&amp; binds tighter than ||, IsPlaying limits only the Main case; a true base
    /// result stands even after play has ended.
    /// </summary>
    protected override bool LeadsBack => base.LeadsBack || IsPlaying && Focus.CurrentFocusType == eUIFocusType.Main;

    // The game controller

    protected override void OnSouthButtonEnter()
    {
        if (IsAiming) clickHandler.ReleaseAiming();
        else if (IsPanelShown) ClickFocus();
    }

    protected override void OnEastButtonEnter() => HideShownGroup();

    protected override void OnLeftShoulderEnter()
    {
        if (!IsAiming) Focus.ShowSubRegister();
    }

    protected override void OnRightShoulderEnter()
    {
        if (!IsAiming) Focus.ShowMenuRegister();
    }

    protected override void OnRightTriggerEnter()
    {
        if (IsAiming) clickHandler.ReleaseAiming();
        else Focus.ShowMainRegister();
    }

    // The keyboard

    protected override void OnUpKeyEnter()
    {
        if (IsPlaying && IsPanelShown) LeaveFocus(); // nothing lies above the strip
        else OnArrow(Vector2.UnitY);
    }

    protected override void OnDownKeyEnter() => OnArrow(-Vector2.UnitY);
    protected override void OnLeftKeyEnter() => OnArrow(-Vector2.UnitX);
    protected override void OnRightKeyEnter() => OnArrow(Vector2.UnitX);
    /// <summary>
    /// Up and Left both add 1.5 degrees, Down and Right take it off; IsBackwardControll swaps the
    /// signs.
    /// </summary>
    protected override void OnUpKeyPress() => Turn(AngleStep);
    protected override void OnLeftKeyPress() => Turn(AngleStep);
    protected override void OnDownKeyPress() => Turn(-AngleStep);
    protected override void OnRightKeyPress() => Turn(-AngleStep);
    protected override void OnAKeyEnter() => LeaveFocus();
    protected override void OnDKeyEnter() => LeaveFocus();
    protected override void OnAKeyPress() => Draw(PowerStep);
    /// <summary>
    /// Power starts at 1 and is clamped to 0 to 1, so one call here gives 0.95, and A can only win
    /// back what was let go.
    /// </summary>
    protected override void OnDKeyPress() => Draw(-PowerStep);

    protected override void OnSpaceKeyEnter()
    {
        // The aim is checked first, so with no focus one press starts an aim at 180 degrees and
        // full power, and the next releases it.
        if (IsAiming) clickHandler.ReleaseAiming();
        else if (Focus.CurrentFocusType == eUIFocusType.Menu) ClickFocus();
        else LeaveFocus();
    }

    protected override void OnEnterKeyEnter()
    {
        if (IsPanelShown) ClickFocus();
    }

    protected override void OnBackspaceKeyEnter() => HideShownGroup();
    protected override void OnCtrlKeyEnter() => CancelAim();

    protected override void OnTabKeyEnter()
    {
        if (!IsAiming) Focus.ShowMainRegister();
    }

    protected override void OnQKeyEnter()
    {
        if (!IsAiming) Focus.ShowSubRegister();
    }

    protected static bool HideShownGroup()
    {
        // False tells the caller that none of these groups had the focus.
        switch (Focus.CurrentFocusType)
        {
            case eUIFocusType.Main: Focus.ShowMainRegister(); return true;
            case eUIFocusType.Sub: Focus.ShowSubRegister(); return true;
            case eUIFocusType.Menu: Focus.ShowMenuRegister(); return true;
            default: return false;
        }
    }
}
