/*
 * Adds Counter to the user, in the amount that ShareOf makes of value.
 */
namespace Game;

/// <summary>Its user strikes back.</summary>
public sealed class CounterAttackEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Add_CounterAttack";

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.Counter, use.ShareOf(value));
}
