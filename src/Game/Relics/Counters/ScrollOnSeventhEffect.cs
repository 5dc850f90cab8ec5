/*
 * Counts AfterScrollCollectPhase triggers and requests wards from the ScrollSpawner each time
 * shotInterval is reached.
 */
namespace Game;

/// <summary>Every so many shots, more wards on the field.</summary>
public sealed class ScrollOnSeventhEffect : BaseRelicEffect
{
    private int shotCounter;

    public int scrollSpawnCount { get; init; }
    public required int shotInterval { get; init; }

    public override int DisplayCount => shotCounter;

    public override void Trigger(RelicEffectTrigger trigger, Entity? target)
    {
        if (trigger != RelicEffectTrigger.AfterScrollCollectPhase) return;
        // With an interval of 7, six triggers show 1 to 6, and the seventh requests the wards and
        // shows 0.
        if (++shotCounter >= shotInterval)
        {
            PlayRelicIconEffect();
            player!.BattleSystem!.ScrollSpawner.RequestSpawn(scrollSpawnCount);
            shotCounter = 0;
        }
        NotifyCountChanged();
    }

    protected override void Join(Player player) => shotCounter = 0;
}
