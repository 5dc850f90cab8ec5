namespace Game;

/// <summary>A kind of projectile.</summary>
public sealed class BaseProjectileSO : Definition;
