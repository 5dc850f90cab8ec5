/*
 * Plays the upgrade room, where whetstones that are hit add up to ward upgrades, three for each.
 * Tests enter through `PlayedRoom`, shoot with `Hit`, and then follow one of the outcomes: too few
 * hits, no ward left to sharpen, or a list in which wards are ticked and confirmed. `IsCleared`
 * and `IsLeft` are checked apart, because the node counts as done while a panel still waits for
 * the player.
 */
namespace Game.Tests;

public sealed class UpgradeRoomTests
{
    private static PlayedRoom Enter() => new(UpgradeRoomScene.Name, NodeType.Upgrade);

    /// <summary>Every third whetstone is worth an upgrade; the stars tell how near the next one is.</summary>
    [Fact]
    public void WhetstonesAreCountedAsTheyAreUsed()
    {
        using var room = Enter();
        Assert.True(room.UntilAim());
        Assert.Equal(12, room.Field.Count);
        room.Game.Tap(Key.Backspace);
        Assert.True(room.Player.CanAim); // nobody leaves without a shot
        var panel = ((UpgradeSystem)room.Room).upgradeCountPanel;
        List<string> shown = [];
        // Subscribed before the shots so that no hit is missed. The panel has already been updated
        // when the handler runs: the first entry shows one star, not none.
        room.Player.OnEffectExecutedHandler += () => shown.Add($"{panel.upgradeCountText.Text} {panel.steps.Count(static star => star.Picture!.Name == "hud-star")}");
        room.Hit(8);
        Assert.True(room.Game.RunUntil(() => shown.Count == 8));
        // After hit n the number is n / 3 rounded down, and the stars are (n - 1) % 3 + 1. Hit 3
        // gives 1 with all three stars lit; they fall back to one only with hit 4.
        Assert.Equal(["× 0 1", "× 0 2", "× 1 3", "× 1 1", "× 1 2", "× 2 3", "× 2 1", "× 2 2"], shown);
    }

    [Fact]
    public void ATrayWithAllWhetstonesLeavesTheCountInSight()
    {
        using var room = Enter();
        room.Hit(12);
        room.Game.Run(0.2f);
        var (tray, count) = (room.Player.ScrollCollector!.layout.Object.Rect!, ((UpgradeSystem)room.Room).upgradeCountPanel.Object.Rect!);
        // The right edge of the tray may touch the left edge of the count but not pass it.
        Assert.InRange(tray.PixelBounds.Max.X, 0, count.PixelBounds.Min.X);
    }

    /// <summary>
    /// Below three hits no list opens: the room is cleared and left without any input.
    /// </summary>
    [Fact]
    public void TwoWhetstonesSharpenNothing()
    {
        using var room = Enter();
        room.Hit(2);
        Assert.True(room.UntilLeft());
        Assert.True(room.IsCleared);
        Assert.All(room.SavedRun.playerDecks, ward => Assert.Equal(0, ward.upgradeLevel));
    }

    /// <summary>The player has earned something, and is told why it does not come.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void WhereEveryWardIsSharpTheWhetstonesSaySo(InputDevice device)
    {
        using var room = Enter();
        // One upgrade for each ward leaves nothing to sharpen, so the three hits below earn an
        // upgrade that cannot be spent.
        foreach (var ward in GameDataManager.instance.Satchel.Wards.GetUpgradeableDecks()) ward.Upgrade();
        room.Hit(3);
        var refusal = ((UpgradeSystem)room.Room).Refusal;
        Assert.True(room.Game.RunUntil(() => refusal.panel.Active));
        // Three seconds without input show that the message waits for the player and does not
        // close by itself.
        room.Game.Run(3);
        Assert.Equal((false, true), (room.IsLeft, room.IsCleared));
        room.Game.Tap(device, refusal.cancelBtn.Object, Key.Return, PadButton.South);
        Assert.True(room.UntilLeft(limit: 3));
    }

    /// <summary>Nobody leaves before so many wards are ticked, and what is sharpened is saved at once.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void SixWhetstonesSharpenTwoWards(InputDevice device)
    {
        using var room = Enter();
        room.Hit(6);
        var (game, system) = (room.Game, (UpgradeSystem)room.Room);
        var list = system.uiDeckListPanel;
        Assert.True(game.RunUntil(() => list.IsOpen));
        game.Run(1);
        Assert.False(Scenes.FindFirst<UIShowOnlyDeck>()!.deckBtn.CanInteract);
        var cards = list.Object.GetAllInChildren<UIDeckItemSlot>();
        if (device == InputDevice.Mouse)
        {
            game.Click(cards[0].Object.Position);
            game.Click(cards[5].Object.Position);
            game.Click(list.selectedBtn.Object.Position);
            game.Run(0.5f);
            game.Click(list.confirmPopup.confirmBtn.Object.Position);
        }
        else if (device == InputDevice.Keyboard)
        {
            // Return ticks the first card, Down goes to the card below it, which is index 5, Space
            // ticks that one and R asks for confirmation. After the pause for the popup, Left
            // moves to its confirm button. The pad takes the same path.
            foreach (var key in new[] { Key.Return, Key.Down, Key.Space, Key.R }) game.Tap(key);
            game.Run(0.5f);
            foreach (var key in new[] { Key.Left, Key.Return }) game.Tap(key);
        }
        else
        {
            foreach (var button in new[] { PadButton.South, PadButton.Down, PadButton.South, PadButton.North }) game.Tap(button);
            game.Run(0.5f);
            foreach (var button in new[] { PadButton.Left, PadButton.South }) game.Tap(button);
        }
        Assert.False(list.IsOpen);
        // Read from the save while the result is still on show: the cards at index 0 and 5 have
        // one level, the others none.
        Assert.Equal([1, 0, 0, 0, 0, 1, 0, 0, 0, 0], room.SavedRun.playerDecks.Select(static ward => ward.upgradeLevel));
        Assert.True(room.IsCleared);

        var leave = system.uiResultDeckListPanel.leaveBtn;
        Assert.True(game.RunUntil(() => leave.CanInteract, limit: 4));
        game.Run(0.5f);
        // The result panel stays until its button is pressed.
        Assert.False(room.IsLeft);
        game.Tap(device, leave.Object, Key.Return, PadButton.South);
        Assert.True(room.UntilLeft(limit: 3));
    }
}
