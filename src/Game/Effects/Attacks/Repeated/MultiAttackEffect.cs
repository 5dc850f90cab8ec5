/*
 * Returns the same attackCount for every target; the hit pattern stops sooner if the target or the
 * user dies.
 */
namespace Game;

/// <summary>Strikes its target several times.</summary>
public sealed class MultiAttackEffect : AttackEffect
{
    public int attackCount { get; init; }

    public override string? DeckDescKey => "Deck_MultiAttack";
    public override string description => Describe(value, attackCount);

    public override int HitsOn(WardUse use, Entity target) => attackCount;
}
