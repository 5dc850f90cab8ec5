/*
 * Each case builds a small scene of a camera, a moving ball and a distance label inside the
 * PlayedGame callback, then runs twenty frames so that the label can settle. The asserts then
 * compare the chosen side with the expected one and check the text, the view and the distance to
 * the ball.
 */
using static Game.ShotputDistanceUI;

namespace Game.Tests;

public sealed class DistanceLabelTests
{
    /// <summary>Behind the ball, but inside the view, and not over the ball.</summary>
    [Theory]
    [InlineData(0, 0, 0, 14, FollowSide.Down)]
    [InlineData(0, 0, 0, -14, FollowSide.Up)]
    [InlineData(0, 0, 14, 3, FollowSide.Left)]
    [InlineData(0, 0, -14, 3, FollowSide.Right)]
    [InlineData(0, 0, 0, 0, FollowSide.Left)]
    [InlineData(-9, 0, 0.5f, 0, FollowSide.Right)]
    public void TheNumberKeepsOutOfTheWay(float x, float y, float speedX, float speedY, FollowSide side)
    {
        SceneObject ball = null!;
        ShotputDistanceUI label = null!;
        using var game = new PlayedGame(() =>
        {
            var edge = new CircleCollider(0.05f);
            Scenes.Add(new SceneObject("Camera") { Components = [new Camera()] });
            ball = Scenes.Add(new SceneObject("Ball") { Components = [edge, new Body { Velocity = new(speedX, speedY) }] }, new(x, y));
            label = Scenes.Add(Balls.DistanceLabel()).Get<ShotputDistanceUI>()!;
            label.UpdateDistance(7.25f);
            label.BindTarget(ball, edge);
        });
        game.RunFrames(20);
        // The larger part of the speed decides: (14, 3) puts the label on the left. At x = -9 a
        // ball moving right would also get it there, but the edge of the view turns it to the
        // right.
        Assert.Equal(side, label.CurrentSide);
        Assert.Equal("7.25m", label.distanceText.Text);
        Assert.True(Screen.Visible.Contains(label.Object.Position));
        Assert.InRange(Vector2.Distance(label.Object.Position, ball.Position), 0.9f, 2.5f);
        Assert.Empty(game.Faults);
    }
}
