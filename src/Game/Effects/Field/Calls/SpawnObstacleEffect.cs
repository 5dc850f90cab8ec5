/*
 * Scales the number of ghosts by the use's share, and does nothing for a user without a battle.
 */
namespace Game;

/// <summary>Puts ghosts onto the field.</summary>
public sealed class SpawnObstacleEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_Spawn_Obstacle";

    protected override void Act(WardUse use) => use.User.BattleSystem?.CreateObstacles(use.ShareOf(value));
}
