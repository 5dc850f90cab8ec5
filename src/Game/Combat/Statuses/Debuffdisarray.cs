namespace Game;

/// <summary>Aims the bearer's shots at random.</summary>
public sealed class Debuffdisarray : StatusBase;
