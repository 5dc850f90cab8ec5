namespace Game;

/// <summary>Makes the bearer miss its turn.</summary>
public sealed class DebuffFainting : StatusBase;
