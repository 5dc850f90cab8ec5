namespace Game;

/// <summary>Picks the front enemy.</summary>
public static class FirstAliveSelector
{
    public static Entity? SelectTarget(List<Enemy> aliveEnemies) => aliveEnemies.FirstOrDefault();
}

/// <summary>Picks the enemy at the back.</summary>
public static class LastAliveSelector
{
    public static Entity? SelectTarget(List<Enemy> aliveEnemies) => aliveEnemies.LastOrDefault();
}

/// <summary>Picks any enemy.</summary>
public static class RandomSelector
{
    public static Entity? SelectTarget(List<Enemy> aliveEnemies) => aliveEnemies.Count == 0 ? null : Rng.Pick(aliveEnemies);
}

/// <summary>Picks the enemy with the fewest HP; of equals the one in front.</summary>
public static class LowestHpSelector
{
    public static Entity? SelectTarget(List<Enemy> aliveEnemies) => aliveEnemies.MinBy(e => e.CurrentHp);
}
