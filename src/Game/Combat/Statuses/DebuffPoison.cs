namespace Game;

/// <summary>Costs the bearer its value in HP at each turn start, and fades.</summary>
public sealed class DebuffPoison : StatusBase;
