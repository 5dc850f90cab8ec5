namespace Game;

/// <summary>The next hits that get through miss.</summary>
public sealed class AvoidanceEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Add_Evasion";

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.Avoidance, use.ShareOf(value));
}
