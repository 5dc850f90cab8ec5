namespace Game;

/// <summary>Every so many wards that come, shield. It waits for the start of the player's turn, which would take it away.</summary>
public sealed class SpawnScrollCounterShieldEffect : WardsSpawnedEffect, IPostTurnStartHandler
{
    private int pendingShieldCount;

    public int shieldAmount { get; init; }

    public bool OnPostTurnStart()
    {
        if (pendingShieldCount == 0) return false;
        PlayRelicIconEffect();
        player!.AddShield(pendingShieldCount * shieldAmount);
        pendingShieldCount = 0;
        return false;
    }

    protected override void Reward() => pendingShieldCount++;
}
