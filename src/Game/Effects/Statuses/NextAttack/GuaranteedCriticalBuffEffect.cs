/*
 * Books a reward for later: at the end of the player's turn, or for an enemy at the player's
 * OnPreTurnStart. Only then is it asked whether the user attacked.
 */
namespace Game;

/// <summary>The next attacks are critical when the user's turn ends without an attack.</summary>
public sealed class GuaranteedCriticalBuffEffect : ActingEffect
{
    public override string? DeckDescKey => "Deck_GuaranteedCritical";
    protected override Wait Pause => Wait.Frame;

    protected override void Act(WardUse use)
    {
        if (use.User.BattleSystem is not { } battle) return;
        if (use.User.IsPlayer) battle.OnMyTurnEnded += Reward;
        else battle.Player.OnPreTurnStart += Reward;

        void Reward()
        {
            // Reward runs once per use. Removing a handler that was not added does nothing, so
            // both go, whoever the user is.
            battle.OnMyTurnEnded -= Reward;
            battle.Player.OnPreTurnStart -= Reward;
            if (!use.User.DidAttackThisTurn) use.User.StatusMgr.AddBuff(eBuffType.GuaranteedCritical, value);
        }
    }
}
