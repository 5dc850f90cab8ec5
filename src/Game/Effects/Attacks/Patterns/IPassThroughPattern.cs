namespace Game;

/// <summary>How many more enemies a projectile may hit after its target.</summary>
public interface IPassThroughPattern
{
    int PassThroughCount { get; }
}

/// <summary>The projectile ends in its target.</summary>
public sealed class NoPassThrough : IPassThroughPattern
{
    public int PassThroughCount => 0;
}

/// <summary>The projectile goes on through some enemies, if there are so many when it is made ready.</summary>
public sealed class FixedCountPassThrough : IPassThroughPattern
{
    public FixedCountPassThrough(Entity owner, int requestCount)
    {
        var alive = owner.BaseStageManager?.AliveEnemies.Count ?? 0;
        PassThroughCount = alive == 1 ? 0 : Math.Min(alive, requestCount);
    }

    public int PassThroughCount { get; }
}
