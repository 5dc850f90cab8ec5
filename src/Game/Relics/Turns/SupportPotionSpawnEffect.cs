namespace Game;

/// <summary>A spare flask on the field in every turn, for whoever throws flasks.</summary>
public sealed class SupportPotionSpawnEffect : BaseRelicEffect;
