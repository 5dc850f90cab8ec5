namespace Game.Tests;

/// <summary>What a ward's definition says at one level. The index counts its effects, those inside of others in their place.</summary>
internal sealed class WardNumbers(ScrollSO ward, int level)
{
    private readonly List<BaseDeckEffect> effects = [.. ward.GetEffectsByLevel(level)];

    public int this[int effect] => effects.SelectMany(Open).ElementAt(effect).value;

    public T The<T>() where T : BaseDeckEffect => effects.Concat(effects.SelectMany(Open)).OfType<T>().First();

    private static IEnumerable<BaseDeckEffect> Open(BaseDeckEffect effect) => effect is WrapperEffect outer ? outer.nestedEffects.SelectMany(Open) : [effect];
}
