namespace Game;

/// <summary>Picks the one in front.</summary>
public static class FirstAliveSelector
{
    public static Entity? SelectTarget(IReadOnlyList<Entity> alive) => alive.FirstOrDefault();
}

/// <summary>Picks the one at the back.</summary>
public static class LastAliveSelector
{
    public static Entity? SelectTarget(IReadOnlyList<Entity> alive) => alive.LastOrDefault();
}

/// <summary>Picks anyone.</summary>
public static class RandomSelector
{
    public static Entity? SelectTarget(IReadOnlyList<Entity> alive) => alive.Count == 0 ? null : Rng.Pick(alive);
}

/// <summary>Picks the one with the fewest HP; of equals the one in front.</summary>
public static class LowestHpSelector
{
    public static Entity? SelectTarget(IReadOnlyList<Entity> alive) => alive.MinBy(static one => one.CurrentHp);
}
