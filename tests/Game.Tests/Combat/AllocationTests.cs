/*
 * Checks that a hit between prepared combatants allocates zero bytes.
 */
namespace Game.Tests;

public class AllocationTests
{
    [Fact]
    public void AHitBetweenWellPreparedCombatantsLeavesNoRubbish() => Assert.Equal(0, HitTrial.Run().Bytes);
}
