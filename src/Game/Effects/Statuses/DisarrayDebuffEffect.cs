/*
 * Affects only a Player: for another user the cast yields null and nothing is added.
 */
namespace Game;

/// <summary>Its user shoots without aiming.</summary>
public sealed class DisarrayDebuffEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Apply_Disarray_MySelf";

    protected override void Give(WardUse use) => (use.User as Player)?.StatusMgr.AddBuff(eDebuffType.Disarray, value);
}
