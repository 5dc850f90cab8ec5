/*
 * Adds DebuffImmunity to the given statuses, with the amount exactly as it is handed in.
 */
namespace Game;

/// <summary>Keeps bad statuses away.</summary>
public sealed class DebuffImmunityEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_DebuffImmunity";

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.DebuffImmunity, amount);
}
