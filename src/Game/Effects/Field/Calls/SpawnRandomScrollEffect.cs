/*
 * Names no deck type to the spawner, unlike the effects that ask for attack or shield wards.
 */
namespace Game;

/// <summary>Makes random wards.</summary>
public sealed class SpawnRandomScrollEffect : MadeWardsEffect
{
    public override string? DeckDescKey => "Deck_Spawn_Random_Scroll_All";

    protected override void Make(ScrollSpawner spawner) => spawner.SpawnRandomScrollsByType(value);
}
