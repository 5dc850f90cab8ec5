/*
 * Plays whole runs with a SkilledPlayer, whose hands are read from the content folder beside the
 * test program, and checks that one seed leads to the same battles twice.
 */
namespace Game.Tests;

public sealed class SkilledRunTests
{
    private static readonly List<Hand> hands = Hand.ReadAll(Path.Combine(AppContext.BaseDirectory, "content"));

    [Fact]
    public void EveryPupilHasThreeHands() => Assert.All(hands.GroupBy(static hand => hand.Pupil), static pupil => Assert.Equal(3, pupil.Count()));

    [Theory]
    [InlineData("Wren")]
    [InlineData("Flint")]
    [InlineData("Clover")]
    [InlineData("Pebble")]
    public void TheSameRunGoesTheSameWay(string pupil)
    {
        var hand = hands.Find(hand => hand.Pupil == pupil)!;
        // Each call makes a new player with seed 1, so the second run can differ only through
        // something that the seed does not govern.
        var (run, again) = (Play(), Play());
        Assert.Empty(run.Faults);
        Assert.True(run.Battles.Count(static battle => battle.IsWon) > 3, "Whoever knows the game wins the first battles.");
        Assert.Equal(run.Battles, again.Battles);

        SkilledRun Play()
        {
            using var player = new SkilledPlayer(hand, Skill.Good, seed: 1);
            return player.Play();
        }
    }
}
