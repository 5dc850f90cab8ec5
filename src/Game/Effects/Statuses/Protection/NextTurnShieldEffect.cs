namespace Game;

/// <summary>Shield at the next turn start.</summary>
public sealed class NextTurnShieldEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_Next_Turn_Shield";

    protected override void Give(WardUse use) => use.User.StatusMgr.AddBuff(eBuffType.NextTurnShield, use.ShareOf(value));
}
