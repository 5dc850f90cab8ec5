namespace Game;

/// <summary>How many more enemies a projectile may hit after its target.</summary>
public interface IPassThroughPattern
{
    int PassThroughCount { get; set; }
    int GetPassThroughCount(Entity entity);
}

/// <summary>The projectile ends in its target.</summary>
public sealed class NoPassThrough : IPassThroughPattern
{
    public int PassThroughCount { get; set; }
    public int GetPassThroughCount(Entity entity) => PassThroughCount;
}

/// <summary>The projectile goes on through some enemies, if there are so many when it is made ready.</summary>
public sealed class FixedCountPassThrough : IPassThroughPattern
{
    private readonly int requestCount;

    public FixedCountPassThrough(Entity owner, int requestCount)
    {
        this.requestCount = requestCount;
        PassThroughCount = GetPassThroughCount(owner);
    }

    public int PassThroughCount { get; set; }

    public int GetPassThroughCount(Entity entity)
    {
        var alive = entity.BaseStageManager?.AliveEnemies.Count ?? 0;
        return alive == 1 ? 0 : Math.Min(alive, requestCount);
    }
}
