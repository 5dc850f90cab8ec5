using Playtest;

namespace Game.Tests;

public sealed class RandomRunTests
{
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(4, true)]
    [InlineData(7, true)]
    public void AWholeRunPlaysItself(int seed, bool isStrong)
    {
        var run = RandomRun.Play(seed, isStrong);
        Assert.Empty(run.Faults);
        Assert.True(run.Result is eResultState.Clear or eResultState.Lost, $"{run}");
    }
}
