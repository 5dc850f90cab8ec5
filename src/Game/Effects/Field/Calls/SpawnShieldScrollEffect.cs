/*
 * Lets the spawner pick random wards from three types, so some of them may also strike or counter.
 */
namespace Game;

/// <summary>Makes random shield wards.</summary>
public sealed class SpawnShieldScrollEffect : MadeWardsEffect
{
    public override string? DeckDescKey => "Deck_Spawn_ShieldScroll";

    protected override void Make(ScrollSpawner spawner) =>
        spawner.SpawnRandomScrollsByType(value, eDeckType.Shield, eDeckType.AttackDefense, eDeckType.ShieldCounter);
}
