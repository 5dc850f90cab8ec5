/*
 * Passes the amount it is handed to the Counter status without changing it.
 */
namespace Game;

/// <summary>Its user strikes back.</summary>
public sealed class CounterAttackEffect : OwnStatusEffect
{
    public override string? DeckDescKey => "Deck_Add_CounterAttack";

    protected override void Grant(EntityStatusManager statuses, int amount) => statuses.AddBuff(eBuffType.Counter, amount);
}
