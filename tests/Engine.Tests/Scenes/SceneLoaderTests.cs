/*
 * Checks the order in which scenes are replaced and the states a load goes through. Scenes are
 * defined as functions that return their objects; Load asks for one, and the change happens in a
 * later session.Run. Witness components write their hooks into a list, which shows the order.
 */
namespace Engine.Tests;

public class SceneLoaderTests
{
    [Fact]
    public void ANewSceneComesAfterTheOldOneHasGoneAndItsObjectsFindEachOther()
    {
        using var session = TestSession.New();
        List<string> heard = [];
        session.Scenes.Define("old", () => [new("o") { Components = [new Witness(heard, "old")] }]);
        // The first object looks for the second from its own create hook, before the second has
        // been created, and must find it.
        session.Scenes.Define("new", () =>
        [
            new("first") { Components = [new Witness(heard, "first") { Then = h => { if (h == "create") heard.Add($"sees {session.Scenes.Find("second")}"); } }] },
            new("second") { Components = [new Witness(heard, "second")] },
        ]);
        session.Scenes.Loaded += s => heard.Add($"loaded {s.Name}");
        session.Scenes.Load("old");
        session.Run(1);
        // Added to the old scene after its load, this object must still exist when that scene has
        // gone.
        session.Scenes.Add(new SceneObject("kept")).SurviveSceneLoads();
        heard.Clear();

        session.Scenes.Load("new");
        // Load alone calls no hook; the old scene lives on until the next frame.
        Assert.Empty(heard);
        session.Run(1);
        // The list is read up to the first update, so it holds the whole change and the starts,
        // all from one frame.
        Assert.Equal(
            "old:disable old:destroy first:create sees second first:enable second:create second:enable loaded new first:start second:start",
            string.Join(" ", heard.TakeWhile(h => !h.EndsWith("update"))));
        Assert.True(session.Scenes.Find("kept").Exists);
        Assert.Equal("new", session.Scenes.Active.Name);
    }

    [Fact]
    public void AHeldLoadWaitsReadyAndAnUnknownSceneFailsWithALine()
    {
        using var session = TestSession.New();
        session.Scenes.Define("there", () => []);
        var load = session.Scenes.Load("there");
        load.AllowActivation = false;
        session.Run(3);
        // While activation is held back, progress stops at 0.9 and the load is not done, however
        // many frames pass.
        Assert.Equal((0.9f, false), (load.Progress, load.IsDone));
        load.AllowActivation = true;
        session.Run(1);
        Assert.True(load is { IsDone: true, HasFailed: false });

        // An unknown name fails inside Load itself, without a frame, and leaves the active scene
        // in place.
        var lost = session.Scenes.Load("nowhere");
        Assert.True(lost is { IsDone: true, HasFailed: true });
        Assert.Contains("nowhere", Assert.Single(session.Faults()));
        Assert.Equal("there", session.Scenes.Active.Name);
    }
}
