/*
 * Feeds FrameClock with made-up times between pictures, so no window or real waiting is involved.
 * Advance takes the seconds since the last picture and the display's refresh rate and returns how
 * many updates are due; Share tells how far the way to the next update has come. The tests check
 * the long-run speed, the evenness of steps and the limit after a stall.
 */
using Engine.Desktop;

namespace Desktop.Tests;

public sealed class FrameClockTests
{
    [Theory]
    [InlineData(30, 30)]
    [InlineData(59.94, 60)]
    [InlineData(60, 60)]
    [InlineData(60.06, 60)]
    [InlineData(75, 75)]
    [InlineData(144, 144)]
    [InlineData(500, 60)] // a display that does not make the game wait
    public void SixtyUpdatesASecondOnEveryDisplay(double picturesASecond, float refreshRate)
    {
        // A hundred seconds of pictures, hence about 6000 updates.
        Assert.InRange(UpdatesBefore(picturesASecond, refreshRate).Take((int)(picturesASecond * 100)).Sum(), 5998, 6002);
    }

    /// <summary>Every seventeen seconds the two are a whole update apart.</summary>
    [Theory]
    [InlineData(59.94, 60, 1)]
    [InlineData(29.97, 30, 2)]
    public void ADisplayOfTheGamesOwnSpeedOrHalfOfItShowsEvenSteps(double picturesASecond, float refreshRate, int updates)
    {
        // In 100 seconds 5994 pictures must carry about 6000 updates, so some six of them show one
        // more.
        Assert.InRange(UpdatesBefore(picturesASecond, refreshRate).Take((int)(picturesASecond * 100)).Count(due => due != updates), 1, 10);
    }

    [Theory]
    [InlineData(240, 0.25f, 0.5f, 0.75f, 0f)]
    [InlineData(50, 0.2f, 0.4f, 0.6f, 0.8f)]
    public void ADisplayOfAnotherSpeedShowsTheWayBetweenTwoUpdates(float refreshRate, params float[] shares)
    {
        var clock = new FrameClock();
        clock.Advance(0, refreshRate);
        Assert.Equal(shares, shares.Select(_ =>
        {
            // The extra microsecond keeps rounding from leaving a picture just short of its step.
            clock.Advance(1 / refreshRate + 1e-6, refreshRate);
            return MathF.Round(clock.Share, 2);
        }));
    }

    [Fact]
    public void AfterAStallFourUpdatesAreCaughtUpAndTheRestForgotten()
    {
        var clock = new FrameClock();
        clock.Advance(0, 60);
        // Three seconds would be 180 updates.
        Assert.Equal([4, 1, 1], [clock.Advance(3, 60), clock.Advance(1 / 60.0, 60), clock.Advance(1 / 60.0, 60)]);
    }

    /// <summary>The updates before each picture, when the pictures come up to a fifth too early or too late.</summary>
    private static IEnumerable<int> UpdatesBefore(double picturesASecond, float refreshRate)
    {
        // The fixed seed repeats the same jitter in each run. It is laid on the absolute time of
        // each picture, so it does not add up.
        var (clock, random, last) = (new FrameClock(), new Random(1), 0.0);
        // Never ends by itself; callers limit it with Take.
        for (var i = 1;; i++)
        {
            var now = (i + 0.4 * random.NextDouble() - 0.2) / picturesASecond;
            yield return clock.Advance(now - last, refreshRate);
            last = now;
        }
    }
}
