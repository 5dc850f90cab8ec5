namespace Game;

/// <summary>Enemies do not show what they intend; they ask for it.</summary>
public sealed class HideEnemyPatternEffect : BaseRelicEffect;
