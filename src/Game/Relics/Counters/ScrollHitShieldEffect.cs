namespace Game;

/// <summary>Every so many collected wards, shield.</summary>
public sealed class ScrollHitShieldEffect : WardsInBattleEffect
{
    public int shieldAmount { get; init; } = 6;

    protected override void Reward()
    {
        PlayRelicIconEffect();
        player!.AddShield(shieldAmount);
    }
}
