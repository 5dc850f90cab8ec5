namespace Game;

/// <summary>Strikes more than once when something is the case. Shield and statuses meet each of the hits.</summary>
public abstract class RepeatedAttackEffect : AttackEffect
{
    /// <summary>The hits when it is the case.</summary>
    public int multiplier { get; init; } = 2;

    public sealed override int HitsOn(WardUse use, Entity target) => IsRepeated(use, target) ? multiplier : 1;

    protected abstract bool IsRepeated(WardUse use, Entity target);
}
