namespace Game;

/// <summary>A vulnerable player suffers less from it; the status asks for it.</summary>
public sealed class WeakenVulnerableEffect : BaseRelicEffect;
