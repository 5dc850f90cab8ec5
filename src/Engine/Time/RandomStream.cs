namespace Engine;

/// <summary>One stream of random numbers.</summary>
public class RandomStream(int seed)
{
    private Random source = new(seed);

    /// <summary>A whole number from <paramref name="low"/> up to, but not including, <paramref name="high"/>.</summary>
    public int Range(int low, int high) => high <= low ? low : source.Next(low, high);

    /// <summary>A number between the two, both included.</summary>
    public float Range(float low, float high) => low + (high - low) * Value();

    /// <summary>A number from 0 to 1.</summary>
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

    /// <summary>Starts again from a number; all later draws follow from it.</summary>
    public void Reseed(int number) => source = new Random(number);
}
