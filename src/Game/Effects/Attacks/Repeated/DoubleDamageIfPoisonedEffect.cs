/*
 * Decides for each target on its own: one that has Poison takes multiplier hits, any other a
 * single one.
 */
namespace Game;

/// <summary>Strikes the poisoned again.</summary>
public sealed class DoubleDamageIfPoisonedEffect : RepeatedAttackEffect
{
    public override string? DeckDescKey => "Deck_DoubleDamageIfPoisoned";
    public override string description => Describe(value, multiplier);

    protected override bool IsRepeated(WardUse use, Entity target) => target.StatusMgr.HasDebuffType(eDebuffType.Poison);
}
