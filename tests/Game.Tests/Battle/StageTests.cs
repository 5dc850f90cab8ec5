/*
 * Opens the scene named "stage" without a battle and lets it play until the game quits, checking
 * that the deck uses the player reports match its collector's total and are not zero.
 */
namespace Game.Tests;

/// <summary>The stage that battles and rooms share.</summary>
public sealed class StageTests
{
    [Fact]
    public void AShotNeedsNoBattle()
    {
        using var game = new PlayedGame(TestScene.All.Single(scene => scene.Name == "stage").Open);
        game.RunFrames(1);
        var player = game.Session.Scenes.FindFirst<Player>()!;
        var used = 0;
        player.OnUseDeck += () => used++;

        Assert.True(game.RunUntil(() => game.Session.HasQuit));
        Assert.NotEqual(0, used);
        Assert.Equal(player.ScrollCollector!.TotalCollectCount, used);
        Assert.Empty(game.Faults);
    }
}
