/*
 * Checks which claim on the speed of time is in force, how long it lasts, and how floats are
 * rounded to whole numbers.
 */
namespace Engine.Tests;

public class GameTimeTests
{
    [Fact]
    public void TheFirstRankIsInForceAndAClaimEndsWithItsOwner()
    {
        using var session = TestSession.New();
        var owner = new Owner();
        var other = new Owner();
        session.Scenes.Add(new SceneObject("a") { Components = [owner] });
        session.Scenes.Add(new SceneObject("b") { Components = [other] });
        var fast = session.Time.Claim(3, 1.5f, owner);
        Assert.Equal(1.5f, session.Time.Scale);
        // Rank 2 wins over rank 3 although it was claimed later, and it brings its own physics
        // step.
        session.Time.Claim(2, 0.15f, other, physicsStep: 0.003f);
        Assert.Equal((0.15f, 0.003f), (session.Time.Scale, session.Time.PhysicsStep));
        other.Object.Active = false;
        Assert.Equal((1.5f, 0.02f), (session.Time.Scale, session.Time.PhysicsStep));
        session.Run(1);
        // The claim ended when its owner was switched off; switching the owner on again does not
        // bring it back.
        other.Object.Active = true;
        Assert.Equal(1.5f, session.Time.Scale);
        fast.Dispose();
        Assert.Equal(1, session.Time.Scale);
    }

    /// <summary>
    /// 1.3f * 45 is just below 58.5 as a float, so both ways give 58. What is too large for an int
    /// stops at int.MaxValue.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 3, 2)]
    [InlineData(-2.5f, -3, -2)]
    [InlineData(1.3f * 45, 58, 58)]
    [InlineData(float.MaxValue, int.MaxValue, int.MaxValue)]
    public void BothRoundingsMeetAtTheHalf(float value, int away, int even)
    {
        Assert.Equal(away, Rounding.RoundAway(value));
        Assert.Equal(even, Rounding.RoundEven(value));
    }
}
