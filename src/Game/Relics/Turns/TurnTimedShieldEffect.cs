namespace Game;

/// <summary>Shield in one turn of the battle.</summary>
public sealed class TurnTimedShieldEffect : BaseRelicEffect, IPostTurnStartHandler
{
    private int currentTurn;
    private bool isTriggered;

    public int targetTurn { get; init; }
    public int shieldAmount { get; init; }

    public override int DisplayCount => currentTurn;

    public override void Setup(Player? player, Picture? sprite, UIRelicEffectVisualUtil? visualUtil)
    {
        base.Setup(player, sprite, visualUtil);
        isTriggered = false;
    }

    public bool OnPostTurnStart()
    {
        if (isTriggered) return false;
        currentTurn = player!.PlayerTurnCount;
        isTriggered = currentTurn == targetTurn;
        if (isTriggered)
        {
            PlayRelicIconEffect();
            player.AddShield(shieldAmount);
            SetAvailable(false);
            currentTurn = 0;
        }
        NotifyCountChanged();
        return isTriggered;
    }
}
