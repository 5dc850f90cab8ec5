namespace Game;

/// <summary>The player can only shoot at a few angles, drawn anew in every turn; the reticle asks for it.</summary>
public sealed class FixedAngleShotEffect : BaseRelicEffect;
