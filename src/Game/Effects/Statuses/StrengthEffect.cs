/*
 * Adds Strength to the user by its share: 4 at a half gives 2.
 */
namespace Game;

/// <summary>Gives power.</summary>
public sealed class StrengthEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Add_Strength";

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.Strength, use.ShareOf(value));
}
