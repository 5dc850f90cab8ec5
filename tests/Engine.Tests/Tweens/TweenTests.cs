/*
 * Checks the timing, the callbacks and the final values of tweens and sequences on one scene
 * object. Each test starts tweens on it, runs a number of frames and then looks at the object or
 * at heard, the list into which the callbacks write. A frame lasts a sixtieth of a second, so
 * Run(30) is half a second. xUnit makes a new instance for each case, so the session, the object
 * and the list start fresh.
 */
namespace Engine.Tests;

public class TweenTests
{
    private readonly Session session = TestSession.New();
    private readonly SceneObject it;
    private readonly List<string> heard = [];

    public TweenTests() => it = session.Scenes.Add(new SceneObject("it"));

    [Fact]
    public void ASequenceKeepsItsOrderAndReadsValuesWhenEachTweenStarts()
    {
        // Both first tweens start at 0, the move ends at 0.5 s, the pause at 0.6 s, where "turn"
        // is called, and the way back at 1.1 s.
        new Sequence(it)
            .Append(it.MoveLocalXTo(2, 0.5f).Ease(Ease.Linear).OnComplete(() => heard.Add("there")))
            .Join(it.ScaleTo(3, 0.25f))
            .AppendPause(0.1f)
            .AppendCall(() => heard.Add("turn"))
            .Append(it.MoveLocalXTo(0, 0.5f).Ease(Ease.Linear))
            .OnComplete(() => heard.Add("back"));
        // 0.25 s: the move is half way to 2, and the joined scaling has just ended.
        session.Run(15);
        Assert.Equal((1f, 3f), (it.LocalPosition.X, it.LocalScale.X), Near);
        session.Run(22);
        Assert.Equal(["there", "turn"], heard);
        // 0.85 s: half of the way back. It passes 1 only if it starts from the 2 reached by then;
        // the 0 from when the sequence was built would leave it at 0. The tolerance is the way of
        // one frame, 2 / 30.
        session.Run(14);
        Assert.Equal(1, it.LocalPosition.X, 0.07f);
        session.Run(20);
        Assert.Equal(["there", "turn", "back"], heard);
        Assert.Equal(0, it.LocalPosition.X);
    }

    /// <summary>Whatever rounding makes of the time at which each begins.</summary>
    [Fact]
    public void EverySequenceInASequenceCompletes()
    {
        var all = new Sequence(it);
        // Each inner sequence lasts 0.4 s. The last begins at 1.1 s and ends at 1.5 s, well within
        // the two seconds that are run.
        for (var i = 0; i < 12; i++) all.Insert(0.1f * i, new Sequence(it).AppendPause(0.15f).AppendPause(0.25f).OnComplete(() => heard.Add("done")));
        session.Run(120);
        Assert.Equal(12, heard.Count);

        heard.Clear();
        // The same with a delay on an outer sequence: the last ends at 1.2 + 0.4 s.
        for (var i = 1; i <= 12; i++) new Sequence(it).Append(new Sequence(it).AppendPause(0.4f).OnComplete(() => heard.Add("done"))).Delay(0.1f * i);
        session.Run(120);
        Assert.Equal(12, heard.Count);
    }

    [Theory]
    [InlineData(false, 1f, "")]
    [InlineData(true, 2f, "done")]
    public void KillingLeavesTheValueUnlessItShallComplete(bool complete, float x, string expected)
    {
        it.MoveLocalXTo(2, 1).Ease(Ease.Linear).OnComplete(() => heard.Add("done"));
        session.Run(30);
        // Half way, x is 1. Killing leaves it there silently; completing sets it to 2 and calls
        // OnComplete. The frames that follow show that nothing moves it any more.
        session.Tweens.KillAllOf(it, complete);
        session.Run(60);
        Assert.Equal(x, it.LocalPosition.X, 0.001f);
        Assert.Equal(expected, string.Join(" ", heard));
    }

    [Theory]
    [InlineData(false, 0.5f)]
    [InlineData(true, 1.5f)]
    public void EndlessLoopsStartAgainOrTurnBackAndEndWithTheirObject(bool backAndForth, float x)
    {
        it.MoveLocalXTo(2, 1).Ease(Ease.Linear).Loop(backAndForth: backAndForth).OnComplete(() => heard.Add("never"));
        // 1.25 s is a quarter into the second pass: 0.5 when it starts again at 0, 1.5 when it
        // turns back from 2.
        session.Run(75);
        Assert.Equal(x, it.LocalPosition.X, 0.001f);
        it.Destroy();
        session.Run(5);
        Assert.Empty(heard);
        Assert.Empty(session.Faults());
    }

    [Fact]
    public void ALoopedSequenceRunsItsCallsInEveryPass()
    {
        // The call at time zero has to come again in each pass, while OnComplete waits for the end
        // of the third.
        new Sequence(it).AppendCall(() => heard.Add("a")).AppendPause(0.1f).AppendCall(() => heard.Add("b")).Loop(3).OnComplete(() => heard.Add("end"));
        session.Run(60);
        Assert.Equal("a b a b a b end", string.Join(" ", heard));
    }

    [Fact]
    public void AnEmptySequenceCompletesAtItsFirstUpdate()
    {
        new Sequence(it).OnComplete(() => heard.Add("done"));
        Assert.Empty(heard);
        session.Run(1);
        Assert.Equal(["done"], heard);
    }

    [Fact]
    public void PunchesAndShakesEndWhereTheyBegan()
    {
        it.LocalPosition = new(3, 4);
        it.ShakePosition(0.3f, new(1), vibrato: 20);
        it.PunchScale(new(0.5f), 0.3f);
        // Five frames lie within the 0.3 s of both effects, 25 lie behind them. The end is
        // compared exactly, so no remainder of the shaking may stay.
        session.Run(5);
        Assert.NotEqual(new Vector2(3, 4), it.LocalPosition);
        session.Run(20);
        Assert.Equal((new Vector2(3, 4), Vector2.One), (it.LocalPosition, it.LocalScale));
    }

    /// <summary>The price on a button that is pressed and says no, or a place of the map that is clicked again and again.</summary>
    [Fact]
    public void WhatIsPushedOrShakenAgainWhileItShakesComesToRestInItsPlace()
    {
        it.LocalPosition = new(3, -2);
        for (var time = 0; time < 5; time++)
        {
            if (time % 2 == 0) it.PunchPosition(new(12, 0), 0.2f);
            else it.ShakePosition(0.2f, new(8, 0));
            // An effect lasts twelve frames and the next starts after five, so each begins while
            // the object is still out of its place.
            session.Run(5);
        }
        // Something else moves the object during the shaking. This step must survive, -2 + 6 = 4,
        // so an effect may not put back a position it remembered at its start.
        it.LocalPosition += new Vector2(0, 6);
        session.Run(20);
        Assert.Equal((3, 4), (it.LocalPosition.X, it.LocalPosition.Y), Near);
    }

    /// <summary>A ward that is strengthened while it pops in, and one that has just come to the tray and hops with the others.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(9)]
    public void WhatIsPunchedWhileItGrowsOrSwellsComesToItsSize(int frames)
    {
        it.LocalScale = Vector2.Zero;
        it.ScaleTo(1, 0.3f);
        session.Run(frames);
        for (var time = 0; time < 5; time++)
        {
            // The delays and the frames between the calls both grow, so the punches overlap each
            // other and the growth, which takes 18 frames. With 0 frames the first punch is added
            // before any growth, with 9 half way through it.
            it.PunchScale(new(0.25f), 0.3f).Delay(0.03f * time);
            session.Run(time);
        }
        session.Run(40);
        Assert.Equal(Vector2.One, it.LocalScale);
    }

    /// <summary>
    /// Handed to Assert.Equal as its comparison, for pairs that rounding may shift a little.
    /// </summary>
    private static bool Near((float, float) a, (float, float) b) => MathF.Abs(a.Item1 - b.Item1) < 0.001f && MathF.Abs(a.Item2 - b.Item2) < 0.001f;
}
