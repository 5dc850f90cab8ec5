namespace Game;

/// <summary>Every so many wards that come, damage to some enemy.</summary>
public sealed class SpawnScrollCounterAttackEffect : WardsSpawnedEffect
{
    private const float Delay = 0.2f;

    public int damage { get; init; }
    public Template? hitEffect { get; init; }
    public AudioClip? hitSound { get; init; }

    protected override void Reward()
    {
        PlayRelicIconEffect();
        player!.Act(Strike());
    }

    /// <summary>The wards lie on the field before this can end the battle.</summary>
    private Steps Strike()
    {
        using var action = player!.BeginAction();
        yield return Wait.Seconds(Delay);
        RandomEnemyDamage.DealRandomEnemyDamage(player, damage, hitEffect, hitSound);
    }
}
