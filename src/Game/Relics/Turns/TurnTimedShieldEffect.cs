/*
 * Gives shieldAmount at the start of the turn whose PlayerTurnCount equals targetTurn, then makes
 * itself unavailable until Join runs again.
 */
namespace Game;

/// <summary>Shield in one turn of the battle.</summary>
public sealed class TurnTimedShieldEffect : BaseRelicEffect, IPostTurnStartHandler
{
    private int currentTurn;

    public int targetTurn { get; init; }
    public int shieldAmount { get; init; }

    public override int DisplayCount => currentTurn;

    public bool OnPostTurnStart()
    {
        if (!IsAvailable) return true;
        currentTurn = player!.PlayerTurnCount;
        if (currentTurn == targetTurn)
        {
            PlayRelicIconEffect();
            player.AddShield(shieldAmount);
            SetAvailable(false);
            currentTurn = 0;
        }
        NotifyCountChanged();
        // True in the turn that gave the shield, as from the early return in later turns; false
        // while still waiting.
        return !IsAvailable;
    }

    protected override void Join(Player player) => SetAvailable(true);
}
