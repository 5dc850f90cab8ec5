/*
 * Translates keys and pad buttons into actions of the panel that is on top. Most handlers look at
 * the type of Title.Top, so one button can mean different things on different panels. Keyboard
 * handlers pass on to the pad handlers, which keeps both ways of playing alike.
 */
namespace Game;

/// <summary>Lets keys and pad lead through the title.</summary>
public sealed class UIFocusInputHandler : UIFocusInputBase
{
    public required TitleManager Title { get; init; }

    /// <summary>
    /// While a run is being entered or the intro plays, Title.Top still names a panel, so the base
    /// check alone would not know of either state.
    /// </summary>
    protected override bool ReturnCheck() => base.ReturnCheck() || Title.IsLeaving || Title.IsIntro;

    protected override void Move(Vector2 direction)
    {
        // The watch panel uses left and right to step; a purely vertical direction does nothing
        // there.
        if (Title.Top is not DifficultyPanelManager watches) UIFocusManager.Instance?.MoveFocus(direction);
        else if (direction.X < 0) watches.TriggerPrevDepth();
        else if (direction.X > 0) watches.TriggerNextDepth();
    }

    /// <summary>The second of two quick presses is not meant for what has only just come in.</summary>
    protected override void OnSouthButtonEnter()
    {
        if (Title.Top.IsSettled) CurrentFocus?.OnClick();
    }

    protected override void OnEnterKeyEnter() => OnSouthButtonEnter();
    protected override void OnSpaceKeyEnter() => OnSouthButtonEnter();

    protected override void OnEastButtonEnter() => Title.CloseTopPanel();
    protected override void OnBackspaceKeyEnter() => Title.CloseTopPanel();
    protected override void OnEscKeyEnter() => Title.CloseTopPanel();

    protected override void OnWestButtonEnter()
    {
        if (!Title.Top.IsSettled) return;
        if (Title.Top is CharacterPanelManager pupils) pupils.startButton.OnClick();
        else if (Title.Top is DifficultyPanelManager watches) watches.startBtn.OnClick();
    }

    protected override void OnDKeyEnter()
    {
        // One key for two buttons: the first call presses the credits on the menu, the second
        // starts from the pupil or watch panel.
        OnLeftShoulderEnter();
        OnWestButtonEnter();
    }

    protected override void OnNorthButtonEnter() => Press((Title.Top as SlotPanelManager)?.CurrentSlotItem?.slotItemDeleteBtn);
    protected override void OnDelKeyEnter() => OnNorthButtonEnter();

    protected override void OnLeftShoulderEnter() => Press((Title.Top as TitlePanelManager)?.CreditsBtn);
    protected override void OnRightShoulderEnter() => Press(Title.Top is TitlePanelManager menu ? menu.IntroBtn : (Title.Top as CharacterPanelManager)?.Sheet.characterInfoBtn);
    protected override void OnIKeyEnter() => OnRightShoulderEnter();
}
