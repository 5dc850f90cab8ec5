/*
 * Records the poison twice: scaled, with the user's PlayerStateManager, and then as a status. A
 * user without that manager gets the status alone.
 */
namespace Game;

/// <summary>The next attack poisons.</summary>
public sealed class ApplyPoisonOnNextAttackEffect : BuffEffect
{
    public override string? DeckDescKey => "Deck_NextAttackPoison";
    protected override Wait Pause => Wait.Seconds(0.5f);

    protected override void Give(WardUse use)
    {
        use.User.PlayerStateManager?.AddPoisonOnNextAttack(use.ShareOf(value));
        use.User.StatusMgr.AddBuff(eBuffType.PoisonOnNextAttack, value);
    }
}
