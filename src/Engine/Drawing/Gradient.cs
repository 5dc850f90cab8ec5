namespace Engine;

/// <summary>Colours along a way from 0 to 1. Never changes: whoever wants another one makes it from this one.</summary>
/// <param name="colors">Each with its place; before the first and after the last nothing changes any more.</param>
/// <param name="alphas">The cover, which has places of its own.</param>
public sealed class Gradient((Color Color, float At)[] colors, (float Alpha, float At)[] alphas)
{
    private readonly float[] colorPlaces = [.. colors.Select(c => c.At)];
    private readonly float[] alphaPlaces = [.. alphas.Select(a => a.At)];

    /// <summary>The same distance from each colour to the next.</summary>
    public Gradient(params Color[] colors)
        : this([.. colors.Select((c, i) => (c, Place(i, colors.Length)))], [.. colors.Select((c, i) => (c.A, Place(i, colors.Length)))]) { }

    public IReadOnlyList<(Color Color, float At)> Colors => colors;
    public IReadOnlyList<(float Alpha, float At)> Alphas => alphas;

    public Color At(float place)
    {
        var (from, to, share) = Find(colorPlaces, place);
        var color = Color.Between(colors[from].Color, colors[to].Color, share);
        (from, to, share) = Find(alphaPlaces, place);
        return color.WithAlpha(float.Lerp(alphas[from].Alpha, alphas[to].Alpha, share));
    }

    /// <summary>Goes from one gradient to another, key by key; keys that only one of them has are left out.</summary>
    public static Gradient Between(Gradient from, Gradient to, float share)
    {
        share = Math.Clamp(share, 0, 1);
        return new Gradient(
            [.. from.Colors.Zip(to.Colors, (a, b) => (Color.Between(a.Color, b.Color, share), a.At))],
            [.. from.Alphas.Zip(to.Alphas, (a, b) => (float.Lerp(a.Alpha, b.Alpha, share), a.At))]);
    }

    /// <summary>The two keys around a place, and how far it lies between them.</summary>
    private static (int From, int To, float Share) Find(float[] places, float place)
    {
        var next = 0;
        while (next < places.Length && places[next] <= place) next++;
        if (next == 0) return (0, 0, 0);
        if (next == places.Length) return (next - 1, next - 1, 0);
        return (next - 1, next, (place - places[next - 1]) / (places[next] - places[next - 1]));
    }

    private static float Place(int number, int count) => count < 2 ? 0 : number / (count - 1f);
}
