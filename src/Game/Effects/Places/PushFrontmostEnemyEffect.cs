/*
 * Swaps two enemies, of whom only the first must be ordinary; empty places between them are passed
 * over.
 */
namespace Game;

/// <summary>Lets the first ordinary enemy change places with the next one behind it.</summary>
public sealed class PushFrontmostEnemyEffect : EnemyPlacesEffect
{
    public override string? DeckDescKey => "Deck_PushFrontmostEnemy";
    protected override bool IsForPlayer => false;

    protected override bool Regroup(BattleSystem battle)
    {
        if (battle.LivingPlaces(IsOrdinary) is not [var first, ..]) return false;
        var next = battle.LivingPlaces().Find(place => place > first);
        // Find returns 0 when nobody stands further back. A real hit is greater than first, so it
        // cannot be mistaken for this.
        if (next == 0) return false;
        // Both are looked up before either moves, since the first move puts two enemies on one
        // place.
        var (pushed, other) = (battle.EnemyAt(first)!, battle.EnemyAt(next)!);
        battle.MoveEnemy(pushed, next, leaps: true);
        battle.MoveEnemy(other, first, time: BattleSystem.RegroupTime);
        return true;
    }
}
