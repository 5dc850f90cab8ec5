using Engine;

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
        room.Player.OnEffectExecutedHandler += () => shown.Add($"{panel.upgradeCountText.Text} {panel.steps.Count(static star => star.Picture!.Name == "hud-star")}");
        room.Hit(8);
        Assert.True(room.Game.RunUntil(() => shown.Count == 8));
        Assert.Equal(["× 0 1", "× 0 2", "× 1 3", "× 1 1", "× 1 2", "× 2 3", "× 2 1", "× 2 2"], shown);
    }

    [Fact]
    public void TwoWhetstonesSharpenNothing()
    {
        using var room = Enter();
        room.Hit(2);
        Assert.True(room.UntilLeft());
        Assert.True(room.IsCleared);
        Assert.All(room.SavedRun.playerDecks, ward => Assert.Equal(0, ward.upgradeLevel));
    }
}
