/*
 * Gives the user DebuffImmunity, its amount being the value scaled by the share.
 */
namespace Game;

/// <summary>Keeps bad statuses away.</summary>
public sealed class DebuffImmunityEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_DebuffImmunity";

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.DebuffImmunity, use.ShareOf(value));
}
