/*
 * Holds the hit measured by HitTrial to zero bytes and at most 20 microseconds.
 */
using Playtest;

namespace Game.Tests;

public class SpeedTests
{
    [Fact]
    public void AHitBetweenWellPreparedCombatantsIsNotFelt()
    {
        var (microseconds, bytes) = HitTrial.Run();
        Assert.Equal(0, bytes);
        Assert.InRange(microseconds, 0, 20);
    }
}
