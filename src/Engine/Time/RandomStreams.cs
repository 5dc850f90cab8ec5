namespace Engine;

/// <summary>
/// All chance in the game, from one seed. Three streams, so that what only looks random never changes what happens:
/// the game's draws (this object's own operations), list shuffles, and looks.
/// </summary>
public sealed class RandomStreams(int seed)
{
    private Random game = new(seed);

    public RandomStream Lists { get; } = new(new Random(seed ^ 0x5bd1e995));
    public RandomStream Looks { get; } = new(new Random(seed ^ 0x1b873593));

    /// <summary>Starts the game's stream again from a number; all later draws follow from it.</summary>
    public void Reseed(int number) => game = new Random(number);

    /// <summary>A whole number from <paramref name="low"/> up to, but not including, <paramref name="high"/>.</summary>
    public int Range(int low, int high) => high <= low ? low : game.Next(low, high);

    /// <summary>A number between the two, both included.</summary>
    public float Range(float low, float high) => low + (high - low) * Value();

    /// <summary>A number from 0 to 1.</summary>
    public float Value() => (float)game.NextDouble();

    public T Pick<T>(IReadOnlyList<T> from) => from[Range(0, from.Count)];

    /// <summary>The same elements in a random order: one draw each, then sorted by it.</summary>
    public List<T> InRandomOrder<T>(IEnumerable<T> elements) => [.. elements.Select(e => (Key: Value(), e)).OrderBy(p => p.Key).Select(p => p.e)];
}

/// <summary>One stream of random numbers beside the game's own.</summary>
public sealed class RandomStream(Random source)
{
    /// <summary>A whole number from <paramref name="low"/> up to, but not including, <paramref name="high"/>.</summary>
    public int Range(int low, int high) => high <= low ? low : source.Next(low, high);

    public float Range(float low, float high) => low + (high - low) * Value();
    public float Value() => (float)source.NextDouble();

    /// <summary>Shuffles in place with one draw fewer than there are elements.</summary>
    public void Shuffle<T>(IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var other = source.Next(i + 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }
}
