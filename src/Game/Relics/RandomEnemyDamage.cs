namespace Game;

/// <summary>Damage that relics and lanterns deal in the player's name.</summary>
public static class RandomEnemyDamage
{
    public static void DealEffectDamage(Player player, Entity? target, int damage, Template? hitEffect) => throw new NotImplementedException();

    /// <summary>Strikes some times, each time whoever comes up.</summary>
    public static void DealRandomEnemyDamage(Player player, int damage, Template? hitEffect, int targetCount) => throw new NotImplementedException();

    public static void DealDamageToAllEnemies(Player player, int damage, Template? hitEffect) => throw new NotImplementedException();
}
