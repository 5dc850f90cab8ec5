/*
 * Checks when routines go on, what ends them and how they treat standing time. A routine is an
 * iterator of Wait values that an Owner component starts; it runs to its first yield inside Start,
 * and session.Update carries it further. The tests count frames or collect words in heard, and
 * compare these after a known number of updates. The session and the owner are made anew for each
 * test, as xUnit constructs the class once per case.
 */
namespace Engine.Tests;

public class RoutineTests
{
    private readonly Session session = TestSession.New();
    private readonly List<string> heard = [];
    private readonly Owner owner;

    public RoutineTests() => owner = (Owner)session.Scenes.Add(new SceneObject("owner") { Components = [new Owner()] }).Components[0];

    /// <summary>The frame in which a routine goes on after each kind of wait, started between frame 0 and 1.</summary>
    [Theory]
    [InlineData("frame", 1)]
    [InlineData("half a second", 30)]
    [InlineData("condition that holds already", 1)]
    [InlineData("obstacle that is not there", 0)]
    [InlineData("routine that ended in its first step", 1)]
    [InlineData("routine of two frames", 3)]
    public void AWaitEndsInItsFrame(string kind, int frame)
    {
        var wentOnIn = 0;
        owner.Start(Go());
        // Forty updates outlast the longest wait, half a second, which is 30 frames at 60 frames a
        // second.
        for (var i = 0; i < 40; i++) session.Update();
        Assert.Equal(frame, wentOnIn);

        IEnumerator<Wait> Go()
        {
            // Start runs the inner routine's first step here, in frame 0. Frames(2) then ends in
            // frame 2, and the outer routine goes on one frame later, in 3. A While whose
            // condition is false from the start costs no frame, whereas an Until that already
            // holds costs one.
            yield return kind switch
            {
                "frame" => Wait.Frame,
                "half a second" => Wait.Seconds(0.5f),
                "condition that holds already" => Wait.Until(() => true),
                "obstacle that is not there" => Wait.While(() => false),
                "routine that ended in its first step" => owner.Start(Frames(0)),
                _ => owner.Start(Frames(2)),
            };
            wentOnIn = session.Time.Frame;
        }
    }

    [Fact]
    public void TheFirstStepRunsAtOnceAndLaterOnesAfterAllUpdates()
    {
        session.Scenes.Add(new SceneObject("w") { Components = [new Witness(heard, "w")] });
        // Drops the create and enable hooks that adding the witness has called, so that only the
        // order within the frame is left.
        heard.Clear();
        owner.Start(Go());
        Assert.Equal(["step 1"], heard);
        session.Update();
        // Step 2 falls between the update and the late update of the same frame.
        Assert.Equal(["step 1", "w:start", "w:update", "step 2", "w:late"], heard);

        IEnumerator<Wait> Go()
        {
            heard.Add("step 1");
            yield return Wait.Frame;
            heard.Add("step 2");
        }
    }

    [Theory]
    [InlineData("stop", "given back, inner goes on")]
    [InlineData("stop with awaited", "given back")]
    [InlineData("deactivate", "given back")]
    [InlineData("destroy", "given back")]
    [InlineData("fault", "given back")]
    public void WhateverEndsARoutineItGivesBackWhatItHolds(string end, string expected)
    {
        var fault = false;
        var routine = owner.Start(Outer());
        // Two frames leave the inner wait of 0.2 seconds, 12 frames, still running when the end
        // comes.
        session.Run(2);
        switch (end)
        {
            // Stops only the outer routine; the inner one belongs to the owner as well and
            // finishes its wait.
            case "stop": routine.Stop(); break;
            case "stop with awaited": routine.StopWithAwaited(); break;
            case "deactivate": owner.Object.Active = false; break;
            case "destroy": owner.Object.Destroy(); break;
            // The waiting condition becomes true, so Outer throws from inside its own step in a
            // later frame.
            case "fault": fault = true; break;
        }
        session.Run(20);
        Assert.Equal(expected, string.Join(", ", heard));

        IEnumerator<Wait> Outer()
        {
            // An iterator that is left hanging at a yield runs its finally block only when its
            // enumerator is disposed, so every way of ending a routine has to do that.
            try
            {
                if (end == "fault")
                {
                    yield return Wait.Until(() => fault);
                    throw new InvalidOperationException("torn");
                }
                yield return owner.Start(Inner());
            }
            finally
            {
                heard.Add("given back");
            }
        }

        IEnumerator<Wait> Inner()
        {
            yield return Wait.Seconds(0.2f);
            heard.Add("inner goes on");
        }
    }

    [Fact]
    public void StandingTimeHoldsGameTimeWaitsButNotRealOnes()
    {
        // Game time stands still until this claim is disposed. That happens below and once more at
        // the end of the method, so a second Dispose must do no harm.
        using var pause = session.Time.Claim(0, 0, owner);
        owner.Start(Go(Wait.Seconds(0.1f), "game"));
        owner.Start(Go(Wait.RealSeconds(0.1f), "real"));
        session.Run(30);
        Assert.Equal(["real"], heard);
        pause.Dispose();
        // 0.1 seconds are exactly 6 frames, so none of the 30 paused frames may be missing from or
        // added to the game wait.
        session.Run(6);
        Assert.Equal(["real", "game"], heard);

        IEnumerator<Wait> Go(Wait wait, string name)
        {
            yield return wait;
            heard.Add(name);
        }
    }

    /// <summary>Otherwise whatever the game does next would come a little earlier after each pause. Only what has stopped it goes on.</summary>
    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 14)]
    public void FramesWithoutGameTimeDoNotCountInAScene(bool outlivesScenes, int expected)
    {
        var frames = 0;
        session.Scenes.Define("scene", static () => []);
        session.Scenes.Load("scene");
        session.Run(2);
        // This local owner hides the field, whose object was added before the scene was loaded.
        var owner = new Owner();
        session.Scenes.Add(new SceneObject("counter") { Components = [owner] });
        if (outlivesScenes) owner.Object.SurviveSceneLoads();
        owner.Start(Count());
        session.Run(2);
        // Of the 2 + 10 + 2 frames the middle ten have no game time. In a scene 4 are counted; an
        // object that survives scene loads counts all 14.
        using (session.Time.Claim(0, 0, owner)) session.Run(10);
        session.Run(2);
        Assert.Equal(expected, frames);

        IEnumerator<Wait> Count()
        {
            // The count rises only when the routine goes on after a yield, so the first step
            // inside Start adds nothing.
            for (; ; frames++) yield return Wait.Frame;
        }
    }

    private static IEnumerator<Wait> Frames(int count)
    {
        // With a count of 0 the routine ends in its first step without yielding.
        for (var i = 0; i < count; i++) yield return Wait.Frame;
    }
}
