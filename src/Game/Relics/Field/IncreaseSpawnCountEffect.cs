namespace Game;

/// <summary>More wards come in every turn.</summary>
public sealed class IncreaseSpawnCountEffect : BaseRelicEffect
{
    public int bonusAmount { get; init; }
}
