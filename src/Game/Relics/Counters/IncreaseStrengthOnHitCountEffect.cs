namespace Game;

/// <summary>Every so many wards in one shot, power.</summary>
public sealed class IncreaseStrengthOnHitCountEffect : WardsInShotEffect
{
    public int strengthAmount { get; init; }

    protected override bool TryReward()
    {
        Log.Info($"[Relic] {conditionCount} wards collected: {strengthAmount} strength more.");
        player!.AddPower(strengthAmount);
        return true;
    }
}
