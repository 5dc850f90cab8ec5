namespace Engine;

/// <summary>Colours along a way from 0 to 1, each as far from the next.</summary>
public sealed class Gradient(params Color[] colors)
{
    public Color At(float place)
    {
        var along = Math.Clamp(place, 0, 1) * (colors.Length - 1);
        var before = (int)along;
        return Color.Between(colors[before], colors[Math.Min(before + 1, colors.Length - 1)], along - before);
    }
}
