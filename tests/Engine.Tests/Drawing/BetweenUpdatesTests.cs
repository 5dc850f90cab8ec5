/*
 * Checks where things appear when a picture is composed between two updates. Places(0.5f) composes
 * halfway from the update before last to the last one, and Places() at the last one. A picture is
 * taken before the change in each test, so the step under test has a drawn place to start from.
 */
namespace Engine.Tests;

public sealed class BetweenUpdatesTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(0.3f, 0.15f)] // a step is shown halfway
    [InlineData(4, 4)] // a jump is not
    public void ThingsAreShownBetweenTheLastTwoUpdates(float step, float shown)
    {
        var thing = stage.Add(default, stage.Sprite(1));
        stage.Session.Run(1);
        stage.Places(0.5f);
        thing.Position = new(step, 0);
        stage.Session.Run(1);

        Assert.Equal(shown, stage.Places(0.5f)[0].X, 0.001);
        // Asked again without an update, the place must not have moved on.
        Assert.Equal(shown, stage.Places(0.5f)[0].X, 0.001);
        Assert.Equal(step, stage.Places()[0].X, 0.001);
    }

    [Fact]
    public void WhatWasAwayAppearsAtOnceInItsPlace()
    {
        var thing = stage.Add(default, stage.Sprite(1));
        stage.Session.Run(1);
        stage.Places(0.5f);
        thing.Active = false;
        stage.Session.Run(2);
        stage.Places(0.5f);
        // Blending from the old place at 0 would show 0.25 here.
        thing.Position = new(0.5f, 0);
        thing.Active = true;
        stage.Session.Run(1);

        Assert.Equal(0.5, stage.Places(0.5f)[0].X, 0.001);
    }

    [Fact]
    public void TheCameraMovesAsSmoothly()
    {
        var camera = stage.Add(default, new Camera());
        stage.Add(default, stage.Sprite(1));
        stage.Session.Run(1);
        stage.Places(0.5f);
        // Composed with the camera at 0.2, but ToWorld counts from 0.4: 0 - 0.2 + 0.4 = 0.2.
        camera.Position = new(0.4f, 0);
        stage.Session.Run(1);

        // Seen from where the camera is now, the thing has gone only half the way to the left.
        Assert.Equal(0.2, stage.Places(0.5f)[0].X, 0.001);
    }
}
