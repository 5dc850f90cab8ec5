namespace Game;

/// <summary>Lets the next shots bounce more often.</summary>
public sealed class BuffReflect : StatusBase;
