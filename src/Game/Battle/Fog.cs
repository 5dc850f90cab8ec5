namespace Game;

/// <summary>The fog over the field. It lights up where a shot strikes its walls.</summary>
public sealed class Fog : Component
{
    private Color originTint, flashTint;
    private Sequence? flash;

    public Renderer? fog { get; init; }

    /// <summary>The tint, and that of the flash; one colour serves for both.</summary>
    public void SetColor(Color[] colors)
    {
        (originTint, flashTint) = (colors[0], colors[^1]);
        fog?.Color = originTint;
    }

    public void Flash()
    {
        if (fog is null) return;
        flash?.Kill();
        flash = new Sequence(fog).Append(fog.ColorTo(flashTint, 0.1f)).Append(fog.ColorTo(originTint, 0.5f));
    }
}
