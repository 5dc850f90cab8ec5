namespace Game;

/// <summary>Pays for shield that is left at the next turn start.</summary>
public sealed class GetGoldOnHaveShieldEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_GetGoldOnHaveShield";
    protected override bool IsForPlayer => true;

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.Savings, value);
}
