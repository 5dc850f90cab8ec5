namespace Game;

/// <summary>Chooses by chance, but never the same three times in a row.</summary>
public sealed class VariedChoice
{
    private readonly List<int> last = [];

    /// <summary>One of <paramref name="count"/> numbers, from <paramref name="first"/> on.</summary>
    public int Draw(int first, int count)
    {
        var choice = Rng.Range(first, first + count);
        if (last is [var one, var other])
        {
            while (count > 1 && one == other && choice == one) choice = Rng.Range(first, first + count);
            last.RemoveAt(0);
        }
        last.Add(choice);
        return choice;
    }
}
