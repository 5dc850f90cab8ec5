namespace Game;

/// <summary>Says something without being asked. No tooltip lies over it as long as there is room elsewhere.</summary>
public sealed class Legible : Component;
