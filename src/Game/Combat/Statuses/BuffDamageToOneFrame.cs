namespace Game;

/// <summary>Endurance: any hit does 1.</summary>
public sealed class BuffDamageToOneFrame : StatusBase;
