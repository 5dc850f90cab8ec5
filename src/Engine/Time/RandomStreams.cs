namespace Engine;

/// <summary>
/// All chance in the game, from one seed. Three streams, so that what only looks random never changes what happens:
/// the game's draws (this object's own operations), list shuffles, and looks.
/// </summary>
public sealed class RandomStreams(int seed) : RandomStream(seed)
{
    public RandomStream Lists { get; } = new(seed ^ 0x5bd1e995);
    public RandomStream Looks { get; } = new(seed ^ 0x1b873593);

    public T Pick<T>(IReadOnlyList<T> from) => from[Range(0, from.Count)];

    /// <summary>The same elements in a random order: one draw each, then sorted by it.</summary>
    public List<T> InRandomOrder<T>(IEnumerable<T> elements) => [.. elements.Select(e => (Key: Value(), e)).OrderBy(p => p.Key).Select(p => p.e)];
}
