namespace Game;

/// <summary>Lets keys and pad play the games of the treasure room, and decide about what came out.</summary>
public sealed class TreasureRoomUIFocusInputHandler : UIFocusInputBase
{
    public required TreasureRoomManager Room { get; init; }

    private static UIFocusManager Focus => UIFocusManager.Instance!;

    protected override void Move(Vector2 direction) => Focus.MoveFocus(direction);

    /// <summary>Begins the game wherever the focus is, as long as it has not begun.</summary>
    protected override void OnSouthButtonEnter()
    {
        if (Focus.CurrentFocusType != eUIFocusType.Main || !Press(Room.Played?.StartButton)) Focus.CurrentFocus.Alive()?.OnClick();
    }

    protected override void OnSpaceKeyEnter()
    {
        if (!Press(Room.RewardPanel.KeepBtn)) OnSouthButtonEnter();
    }

    protected override void OnEnterKeyEnter() => Focus.CurrentFocus.Alive()?.OnClick();
    protected override void OnWestButtonEnter() => Press(Room.RewardPanel.KeepBtn);
    protected override void OnNorthButtonEnter() => Press(Room.RewardPanel.GiveBackBtn);
    protected override void OnBackspaceKeyEnter() => Press(Room.RewardPanel.GiveBackBtn);

    protected override void OnLeftShoulderEnter() => Focus.ShowSubRegister();
    protected override void OnQKeyEnter() => Focus.ShowSubRegister();
    protected override void OnRightShoulderEnter() => Focus.ShowMenuRegister();
    protected override void OnEKeyEnter() => Focus.ShowMenuRegister();
}
