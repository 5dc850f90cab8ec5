namespace Game;

/// <summary>More damage of basic attacks, which ask for it.</summary>
public sealed class BasicDamageUpEffect : BaseRelicEffect
{
    public int bonusDamage { get; init; } = 3;
}
