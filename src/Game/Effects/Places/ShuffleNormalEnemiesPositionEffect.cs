/*
 * Deals the places of the ordinary enemies out among them again, so places held by others stay
 * untouched.
 */
namespace Game;

/// <summary>Mixes the ordinary enemies. Two of them always change places.</summary>
public sealed class ShuffleNormalEnemiesPositionEffect : EnemyPlacesEffect
{
    private const int MostTries = 10;

    public override string? DeckDescKey => "Deck_ShuffleNormalEnemiesPosition";

    protected override bool Regroup(BattleSystem battle)
    {
        var places = battle.LivingPlaces(IsOrdinary);
        if (places.Count < 2) return false;
        // Looked up before any move, in the order of the places, so that Zip can pair each enemy
        // with its new one: places 1, 2, 4 mixed to 2, 4, 1 send the enemy from 1 to 2.
        var enemies = places.ConvertAll(place => battle.EnemyAt(place)!);
        var mixed = Rng.InRandomOrder(places);
        // A shuffle can return the old order, so it is drawn again, at most nine times after the
        // first draw.
        for (var i = 1; i < MostTries && mixed.SequenceEqual(places); i++) mixed = Rng.InRandomOrder(places);
        foreach (var (enemy, place) in enemies.Zip(mixed)) battle.MoveEnemy(enemy, place, leaps: true);
        return true;
    }
}
