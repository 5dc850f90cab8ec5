namespace Game;

/// <summary>Keeps one kind of debuff away from the player.</summary>
public sealed class SpecificDebuffImmunityEffect : BaseRelicEffect
{
    public eDebuffType debuffToBlock { get; init; }
}
