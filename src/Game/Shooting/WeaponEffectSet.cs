namespace Game;

/// <summary>The effect sets of a weapon, one for each thing it can shoot.</summary>
public abstract class WeaponEffectSet
{
    public abstract EffectSet? GetEffectSet(int select);
}

/// <summary>One effect set, whatever is selected.</summary>
public sealed class SingleEffectSet : WeaponEffectSet
{
    public EffectSet SingleEffects { get; init; } = new();

    public override EffectSet GetEffectSet(int select) => SingleEffects;
}
