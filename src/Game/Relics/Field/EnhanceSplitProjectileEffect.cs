namespace Game;

/// <summary>Split shots fly on after they have taken a ward; their collector asks for it.</summary>
public sealed class EnhanceSplitProjectileEffect : BaseRelicEffect;
