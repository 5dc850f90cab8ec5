/*
 * Changes only the count that the base class calls: under a Counter buff conditionSpawnCount
 * replaces the value and is not added to it, so 2 becomes 4, not 6.
 */
namespace Game;

/// <summary>Calls more wards for whoever strikes back.</summary>
public sealed class SpawnScrollCounterBonusEffect : SpawnScrollEffect
{
    public int conditionSpawnCount { get; init; } = 4;

    public override string? DeckDescKey => "Deck_Spawn_Scroll_CounterBonus";
    public override string description => Describe(value, conditionSpawnCount);

    protected override int CountFor(Entity user) => user.StatusMgr.HasBuffType(eBuffType.Counter) ? conditionSpawnCount : value;
}
