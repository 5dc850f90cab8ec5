namespace Game;

/// <summary>Splits the shot at the ward it hits, into as many as its value.</summary>
public sealed class BuffNextShotSplit : StatusBase;
