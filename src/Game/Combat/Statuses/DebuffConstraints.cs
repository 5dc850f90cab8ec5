namespace Game;

/// <summary>Brings the player one ward fewer.</summary>
public sealed class DebuffConstraints : StatusBase;
