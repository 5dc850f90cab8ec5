namespace Game;

/// <summary>Costs the bearer a little HP at each turn start.</summary>
public sealed class DebuffBleeding : StatusBase;
