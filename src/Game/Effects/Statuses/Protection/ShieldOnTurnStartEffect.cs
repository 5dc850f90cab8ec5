/*
 * Gives the user ShieldOnTurnStart with the value first and the shield second. The share scales
 * only the shield, never the value.
 */
namespace Game;

/// <summary>Shield at each turn start.</summary>
public sealed class ShieldOnTurnStartEffect : BuffEffect
{
    public int shieldAmount { get; init; }

    public override string? DeckDescKey => "Deck_Shield_On_Turn_Start";
    public override string description => Describe(value, shieldAmount);

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.ShieldOnTurnStart, value, use.ShareOf(shieldAmount));
}
