namespace Game;

public static class Extensions
{
    /// <summary>Shuffles in place, without touching the draws that decide the game.</summary>
    public static void Shuffle<T>(this IList<T> list) => Rng.Lists.Shuffle(list);
}
