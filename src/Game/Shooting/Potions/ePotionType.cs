namespace Game;

/// <summary>The shapes in which flasks burst.</summary>
public enum ePotionType { Cross, Spread, Circle }
