namespace Game.Tests;

public class EarlierTreasureTests
{
    /// <summary>
    /// They draw again until they have enough, so they have to know what enough is when few relics are left. One press plays them all: held, it turns the lever,
    /// and let go, it was a click.
    /// </summary>
    [Theory]
    [InlineData("earlier-capsules")]
    [InlineData("earlier-sticks")]
    [InlineData("earlier-cups")]
    public void TheLastRelicComesOut(string scene)
    {
        using var game = new PlayedGame(() =>
        {
            var catalogue = GameDataManager.instance.Catalogue;
            var last = catalogue.RelicsOf(RelicPool.Ordinary).Last(static relic => relic.Rarity == eObjectRarity.Common);
            catalogue.Relics.RemoveAll(relic => relic != last);
            TestScene.All.Single(test => test.Name == scene).Open();
        });
        game.RunFrames(2);
        var room = Scenes.FindFirst<TreasureRoomManager>()!;
        for (var i = 0; i < 40 && !room.RewardPanel.Object.Active; i++) game.Drag(new Vector2(0, -2.7f), new Vector2(0, -2.7f), seconds: 0.4f);
        Assert.True(room.RewardPanel.Object.Active);
        Assert.Equal(GameDataManager.instance.Catalogue.Relics[0], GameDataManager.instance.Satchel.Relics[^1]);
        Assert.Empty(game.Faults);
    }
}
