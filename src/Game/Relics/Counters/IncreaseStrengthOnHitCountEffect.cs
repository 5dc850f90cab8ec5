namespace Game;

/// <summary>Every so many wards in one shot, power.</summary>
public sealed class IncreaseStrengthOnHitCountEffect : WardsInShotEffect
{
    public int strengthAmount { get; init; }

    protected override bool TryReward()
    {
        Log.Info($"유물 효과: 부적 {conditionCount}개 수집! 힘 {strengthAmount} 증가.");
        player!.AddPower(strengthAmount);
        return true;
    }
}
