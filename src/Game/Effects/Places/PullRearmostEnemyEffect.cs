/*
 * Moves the enemy to the first living place, whoever stands there, and shifts those in between
 * back by one.
 */
namespace Game;

/// <summary>Pulls the last ordinary enemy to the front.</summary>
public sealed class PullRearmostEnemyEffect : EnemyPlacesEffect
{
    public override string? DeckDescKey => "Deck_PullRearmostEnemy";

    protected override bool Regroup(BattleSystem battle)
    {
        if (battle.LivingPlaces() is not [var front, ..] || battle.LivingPlaces(IsOrdinary) is not [.., var rear] || front >= rear) return false;
        var pulled = battle.EnemyAt(rear)!;
        // Goes from back to front so that each one steps into a place just left: with front 1 and
        // rear 3, 2 goes to 3, then 1 to 2, and the pulled enemy takes 1.
        for (var place = rear - 1; place >= front; place--)
            if (battle.EnemyAt(place) is { } other) battle.MoveEnemy(other, place + 1);
        battle.MoveEnemy(pulled, front, leaps: true);
        return true;
    }
}
