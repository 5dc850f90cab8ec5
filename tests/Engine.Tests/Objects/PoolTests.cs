/*
 * Checks that pools hand out resting objects again, in their first state, and that delayed returns
 * and changes of scene leave no wrong object in them. All tests share one session, one row to hang
 * objects on and one template, Icon, which doubles as the key of its pool. Objects are told apart
 * by reference.
 */
namespace Engine.Tests;

public sealed class PoolTests : IDisposable
{
    private readonly Session session = TestSession.New();
    private readonly SceneObject row;
    private int made;

    public PoolTests()
    {
        session.Scenes.Define("next", () => []);
        row = session.Scenes.Add(new SceneObject("row"));
        // The counter gives each object that is really made its own name, so that "icon 1" is the
        // first one.
        Icon = () => new SceneObject($"icon {++made}") { LocalScale = new(0.5f), Components = [new Owner()] };
    }

    private Template Icon { get; }

    public void Dispose() => session.Dispose();

    [Fact]
    public void AReturnedObjectLeavesItsRowAndComesBackAtRest()
    {
        var icon = session.Pools.Take(Icon, row);
        Assert.True(icon.ActiveInTree);
        var routine = icon.Get<Owner>()!.After(1, () => { });
        var tween = icon.ScaleTo(0, 1);
        session.Run(10);
        session.Pools.Return(icon);
        // Returning twice must not put the object into the pool twice; the last assertion, where a
        // second Take gets another object, depends on that.
        session.Pools.Return(icon);
        Assert.Equal((0, false, false, false), (row.Children.Length, icon.ActiveInTree, routine.IsRunning, tween.IsActive));
        Assert.Null(session.Scenes.Find("icon 1"));

        Assert.Same(icon, session.Pools.Take(Icon, row));
        Assert.True(icon.ActiveInTree);
        // The tween had begun to shrink the object, so the scale has to be restored.
        Assert.Equal(new Vector2(0.5f), icon.LocalScale);
        Assert.NotSame(icon, session.Pools.Take(Icon, row));
    }

    [Fact]
    public void ADelayedReturnBelongsToItsTake()
    {
        var icon = session.Pools.Take(Icon, row);
        session.Pools.Return(icon, after: 0.5f);
        session.Pools.Return(icon);
        // Hands out the same icon again, as it is the one at rest.
        session.Pools.Take(Icon, row);
        session.Pools.Return(icon, after: 1);
        // Forty frames outlast the old delay of 0.5 but not the new one of 1, so a return left
        // over from the first take would show here.
        session.Run(40);
        Assert.True(icon.ActiveInTree);
        session.Run(30);
        Assert.False(icon.ActiveInTree);
    }

    [Fact]
    public void AnObjectThatHidesItselfStaysOutUntilItIsReturned()
    {
        var icon = session.Pools.Take(Icon, row);
        icon.Active = false;
        // Being inactive does not make an object free; only Return does.
        Assert.NotSame(icon, session.Pools.Take(Icon, row));
    }

    /// <summary>Only what lives on with a survivor is still out after a change of scenes, and can be returned.</summary>
    [Fact]
    public void WhatRestsGoesWithItsScene()
    {
        session.Scenes.Load("next");
        session.Run(1);
        var resting = session.Pools.Take(Icon, new Vector2(1, 2));
        var lost = session.Pools.Take(Icon, new Vector2(3, 4));
        var kept = session.Pools.Take(Icon, session.Scenes.Survivors.Add(new SceneObject("keeper")));
        Assert.Equal(new Vector2(1, 2), resting.Position);
        session.Pools.Return(resting);
        // Still pending when the scene goes; the empty list of faults at the end covers it.
        session.Pools.Return(lost, after: 0.1f);
        session.Scenes.Load("next");
        session.Run(20);
        Assert.Equal((false, false, true), (resting.Exists, lost.Exists, kept.ActiveInTree));

        session.Pools.Return(kept);
        Assert.False(kept.ActiveInTree);
        Assert.Same(kept, session.Pools.Take(Icon, Vector2.Zero));
        // A taken object moves to the active scene, even if it lived among the survivors before.
        Assert.Same(session.Scenes.Active, kept.Scene);
        Assert.Empty(session.Faults());
    }
}
