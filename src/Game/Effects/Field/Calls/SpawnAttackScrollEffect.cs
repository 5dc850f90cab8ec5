/*
 * Asks the spawner for as many random wards as the value says, from the four types that strike,
 * mixed ones included.
 */
namespace Game;

/// <summary>Makes random attack wards.</summary>
public sealed class SpawnAttackScrollEffect : MadeWardsEffect
{
    public override string? DeckDescKey => "Deck_Spawn_AttackScroll";

    protected override void Make(ScrollSpawner spawner) =>
        spawner.SpawnRandomScrollsByType(value, eDeckType.Attack, eDeckType.AttackDefense, eDeckType.AttackDebuff, eDeckType.AttackCounter);
}
