namespace Game;

/// <summary>Lets the bearer's shield outlast its turn start.</summary>
public sealed class BuffExtendShield : StatusBase;
