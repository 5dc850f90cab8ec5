namespace Game;

/// <summary>A kind of projectile. Nothing names one yet: weapons, wards and foes say themselves what flies.</summary>
public sealed class BaseProjectileSO : Definition;
