namespace Game;

/// <summary>Lets keys and pad play the games of the treasure room, and decide about what came out.</summary>
public sealed class TreasureRoomUIFocusInputHandler : ScreenFocusInputBase
{
    public required TreasureRoomManager Room { get; init; }

    /// <summary>Begins the game wherever the focus is, as long as it has not begun.</summary>
    protected override void OnSouthButtonEnter()
    {
        if (Focus.CurrentFocusType != eUIFocusType.Main || !Press(Room.Played?.StartButton)) ClickFocus();
    }

    /// <summary>Whoever reads the strip decides nothing meanwhile.</summary>
    protected override void OnSpaceKeyEnter()
    {
        if (IsPanelShown || !Press(Room.RewardPanel.KeepBtn)) OnSouthButtonEnter();
    }

    protected override void OnWestButtonEnter() => Press(Room.RewardPanel.KeepBtn);
    protected override void OnNorthButtonEnter() => Press(Room.RewardPanel.GiveBackBtn);

    protected override void OnBackspaceKeyEnter()
    {
        if (IsPanelShown) OnEastButtonEnter();
        else OnNorthButtonEnter();
    }
}
