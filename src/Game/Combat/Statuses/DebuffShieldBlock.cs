namespace Game;

/// <summary>Keeps the bearer from gaining shield.</summary>
public sealed class DebuffShieldBlock : StatusBase;
