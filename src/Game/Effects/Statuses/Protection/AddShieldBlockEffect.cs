namespace Game;

/// <summary>Its user gains no shield for a while: an enemy one turn for each share, whatever the ward says.</summary>
public sealed class AddShieldBlockEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_NoShieldThisTurn";

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eDebuffType.ShieldBlock, use.User.IsPlayer ? value : use.ShareOf(1));
}
