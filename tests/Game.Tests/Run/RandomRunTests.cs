/*
 * Lets RandomRun play whole runs from fixed seeds, with mouse, keys or pad, through the shared
 * Play. A run passes if it met no faults and came to an end.
 */
namespace Game.Tests;

// Whole runs take long. As classes of their own the three ways of playing go on side by side.

public sealed class RandomRunTests
{
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(4, true)]
    [InlineData(7, true)]
    public void AWholeRunPlaysItself(int seed, bool isStrong) => Play(seed, isStrong, InputDevice.Mouse);

    internal static void Play(int seed, bool isStrong, InputDevice device)
    {
        var run = RandomRun.Play(seed, isStrong, device);
        Assert.Empty(run.Faults);
        // Winning and losing both count. A run that got stuck has neither result, and the message
        // then shows its state.
        Assert.True(run.Result is eResultState.Clear or eResultState.Lost, $"{run}");
    }
}

public sealed class RandomKeyboardRunTests
{
    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void AWholeRunPlaysItselfWithKeysAlone(int seed, bool isStrong) => RandomRunTests.Play(seed, isStrong, InputDevice.Keyboard);
}

public sealed class RandomPadRunTests
{
    [Theory]
    [InlineData(5, false)]
    [InlineData(6, true)]
    public void AWholeRunPlaysItselfWithAPadAlone(int seed, bool isStrong) => RandomRunTests.Play(seed, isStrong, InputDevice.Pad);
}
