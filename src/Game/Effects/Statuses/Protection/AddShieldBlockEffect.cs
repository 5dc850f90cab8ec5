namespace Game;

/// <summary>Its user gains no more shield this turn, however many wards say so. For an enemy it is one turn for each share.</summary>
public sealed class AddShieldBlockEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_NoShieldThisTurn";

    protected override void Give(WardUse use)
    {
        if (!use.User.StatusMgr.HasDebuffType(eDebuffType.ShieldBlock)) use.User.StatusMgr.AddBuff(eDebuffType.ShieldBlock, use.User.IsPlayer ? value : use.ShareOf(1));
    }
}
