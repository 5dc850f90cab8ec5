/*
 * Follows objects and components through the frames of a session and checks which hooks run, in
 * which order and when; the last test checks how places follow a parent. A Witness writes its name
 * and hook into the list it was given, and Heard reads the shared list out, so an assertion sees
 * just what happened since the last reading. The test framework makes a new instance for each
 * test, so that list starts empty.
 */
namespace Engine.Tests;

public class LifeTests
{
    private readonly List<string> heard = [];

    /// <summary>
    /// Empties the list as it reads, so a bare call serves to discard what is of no interest.
    /// </summary>
    private string Heard()
    {
        var text = string.Join(" ", heard);
        heard.Clear();
        return text;
    }

    [Fact]
    public void ATreeIsCreatedAndEnabledWithinTheCallAndStartsInTheNextFrame()
    {
        using var session = TestSession.New();
        session.Scenes.Add(new SceneObject("parent")
        {
            Components = [new Witness(heard, "a")],
            Children = [new("child") { Components = [new Witness(heard, "b")] }, new("hidden") { Active = false, Components = [new Witness(heard, "c")] }],
        });
        // Creation goes through the whole tree before anything is enabled. The component on the
        // inactive child is not even created until line c is switched on below.
        Assert.Equal("a:create b:create a:enable b:enable", Heard());
        session.Run(1);
        Assert.Equal("a:start b:start a:update b:update a:late b:late", Heard());
        session.Scenes.Find("hidden")!.Active = true;
        Assert.Equal("c:create c:enable", Heard());
        session.Scenes.Find("parent")!.Active = false;
        Assert.Equal("a:disable b:disable c:disable", Heard());
        session.Scenes.Find("parent")!.Active = true;
        Assert.Equal("a:enable b:enable c:enable", Heard());
    }

    [Fact]
    public void ADestroyedObjectActsUntilTheFrameEndsAndThenCountsAsNone()
    {
        using var session = TestSession.New();
        var witness = new Witness(heard, "a");
        var it = session.Scenes.Add(new SceneObject("it") { Components = [witness] });
        session.Run(1);
        Heard();
        it.Destroy();
        // Destroy only marks the object: it still gets its update and late hooks in the coming
        // frame, and goes at the end of it.
        Assert.True(it.Exists);
        session.Run(1);
        Assert.Equal("a:update a:late a:disable a:destroy", Heard());
        Assert.False(it.Exists);
        Assert.False(witness.Exists);
        Assert.Null(session.Scenes.Find("it"));
    }

    [Fact]
    public void AnObjectThatDestroysItselfWhileItIsCreatedIsNeverEnabled()
    {
        using var session = TestSession.New();
        var it = new SceneObject("it");
        it.Add(new Witness(heard, "a") { Then = hook => { if (hook == "create") it.Destroy(); } });
        session.Scenes.Add(it);
        // Two frames, so that an enable or start that came late would be heard too.
        session.Run(2);
        Assert.Equal("a:create a:destroy", Heard());
    }

    [Fact]
    public void AComponentMadeDuringUpdatesHasItsFirstUpdateInTheNextFrame()
    {
        using var session = TestSession.New();
        var made = false;
        session.Scenes.Add(new SceneObject("maker")
        {
            Components = [new Witness([], "maker")
            {
                Then = hook =>
                {
                    // The maker is updated in each frame; without the flag the second one would
                    // add another object.
                    if (hook != "update" || made) return;
                    made = true;
                    session.Scenes.Add(new SceneObject("new") { Components = [new Witness(heard, "new")] });
                },
            }],
        });
        session.Run(1);
        Assert.Equal("new:create new:enable new:start", Heard());
        session.Run(1);
        Assert.Equal("new:update new:late", Heard());
    }

    [Fact]
    public void AFaultInOneHookIsLoggedWithItsOwnerAndStopsNobodyElse()
    {
        using var session = TestSession.New();
        session.Scenes.Add(new SceneObject("bad") { Components = [new Witness([], "bad") { Then = _ => throw new InvalidOperationException("torn") }] });
        session.Scenes.Add(new SceneObject("good") { Components = [new Witness(heard, "good")] });
        session.Run(2);
        // The lines for create, enable and start come before these, hence Contains. The second
        // update shows that the fault next door did not end the run.
        Assert.Contains("good:update good:late good:update", Heard());
        Assert.NotEmpty(session.Faults());
        Assert.All(session.Faults(), line => Assert.Contains("Witness on bad", line));
    }

    [Fact]
    public void PlacesFollowTheParentAndStayWhenAsked()
    {
        using var session = TestSession.New();
        var parent = session.Scenes.Add(new SceneObject("parent") { LocalPosition = new(2, 1), LocalRotation = 90, LocalScale = new(2) });
        var child = parent.Add(new SceneObject("child") { LocalPosition = new(1, 0) });
        // The local (1, 0) is doubled to (2, 0), turned by 90 degrees to (0, 2) and moved by (2,
        // 1), which gives (2, 3).
        AssertNear(new(2, 3), child.Position);
        parent.LocalRotation = 180;
        AssertNear(new(0, 1), child.Position);
        child.SetParent(null, keepPlace: true);
        AssertNear(new(0, 1), child.Position);
        Assert.Equal(180, child.Rotation);
        // Without keepPlace the local position (0, 1) stays and is read anew under the parent:
        // doubled to (0, 2), turned by 180 degrees to (0, -2), moved to (2, -1).
        child.SetParent(parent, keepPlace: false);
        AssertNear(new(2, -1), child.Position);
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.0001f, $"expected {expected}, got {actual}");
}
