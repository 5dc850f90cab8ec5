namespace Game.Tests;

public sealed class RandomRunTests
{
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(4, true)]
    [InlineData(7, true)]
    [InlineData(3, false, InputDevice.Keyboard)]
    [InlineData(4, true, InputDevice.Keyboard)]
    [InlineData(5, false, InputDevice.Pad)]
    [InlineData(6, true, InputDevice.Pad)]
    public void AWholeRunPlaysItself(int seed, bool isStrong, InputDevice device = InputDevice.Mouse)
    {
        var run = RandomRun.Play(seed, isStrong, device);
        Assert.Empty(run.Faults);
        Assert.True(run.Result is eResultState.Clear or eResultState.Lost, $"{run}");
    }
}
