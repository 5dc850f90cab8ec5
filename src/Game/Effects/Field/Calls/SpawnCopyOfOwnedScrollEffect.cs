/*
 * Passes the plain value to the spawner when a player uses it; an enemy's use never reaches Make.
 */
namespace Game;

/// <summary>Copies wards of the satchel.</summary>
public sealed class SpawnCopyOfOwnedScrollEffect : MadeWardsEffect
{
    public override string? DeckDescKey => "Deck_Spawn_Copy_Owned_Scroll";

    protected override void Make(ScrollSpawner spawner) => spawner.SpawnCopiesOfPlayerDeckScrolls(value);
}
