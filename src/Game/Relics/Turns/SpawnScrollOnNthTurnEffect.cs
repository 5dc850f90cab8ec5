/*
 * Counts turn starts and, on reaching turnInterval, spawns spawnCount random scrolls and counts
 * from zero again.
 */
namespace Game;

/// <summary>Every so many turns, wards that were not in the satchel.</summary>
public sealed class SpawnScrollOnNthTurnEffect : BaseRelicEffect, IPostTurnStartHandler
{
    private int turnCounter;

    public required int turnInterval { get; init; }
    public int spawnCount { get; init; }

    public override int DisplayCount => turnCounter;

    public bool OnPostTurnStart()
    {
        if (++turnCounter >= turnInterval)
        {
            player!.BattleSystem!.ScrollSpawner.SpawnRandomScrollsByType(spawnCount);
            PlayRelicIconEffect();
            // Comes before the notice below, so with an interval of 3 the display reads 1, 2, 0.
            turnCounter = 0;
        }
        NotifyCountChanged();
        return false;
    }

    protected override void Join(Player player) => turnCounter = 0;
}
