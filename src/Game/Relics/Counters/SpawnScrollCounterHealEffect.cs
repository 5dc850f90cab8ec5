namespace Game;

/// <summary>Every so many wards that come, some HP.</summary>
public sealed class SpawnScrollCounterHealEffect : WardsSpawnedEffect
{
    public int healAmount { get; init; }

    protected override void Reward()
    {
        PlayRelicIconEffect();
        player!.Heal(player, healAmount);
    }
}
