namespace Game;

/// <summary>The fog over the field. It lights up when a shot strikes its walls.</summary>
public sealed class Fog : Component
{
    private const float FlashStrength = 0.22f, FlashTime = 0.5f;

    private Color flashTint;
    private Tween? flash;

    public Renderer? fog { get; init; }

    /// <summary>The tint, and the colour of the flash; one colour serves for both.</summary>
    public void SetColor(Color[] colors)
    {
        fog?.Color = colors[0];
        flashTint = colors[^1];
    }

    public void Flash()
    {
        flash?.Kill();
        flash = fog?.Flash(flashTint.WithAlpha(FlashStrength), FlashTime);
    }
}
