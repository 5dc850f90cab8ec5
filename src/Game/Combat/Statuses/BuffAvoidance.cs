namespace Game;

/// <summary>Lets the bearer dodge what comes through its shield, one charge a hit.</summary>
public sealed class BuffAvoidance : StatusBase;
