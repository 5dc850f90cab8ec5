namespace Game;

/// <summary>The fog over the field. It lights up when a shot strikes its walls.</summary>
public sealed class Fog : Component
{
    private const float FlashStrength = 0.22f, FlashTime = 0.5f;

    private Color flashTint = Color.Hex("#ffe29a");
    private Tween? flash;

    public Renderer? fog { get; init; }

    /// <summary>The tint, and the colour of the flash; one colour serves for both.</summary>
    public void SetColor(Color[] colors)
    {
        fog?.Color = colors[0];
        flashTint = colors[^1];
    }

    /// <summary>Some cloud comes loose, in the tint of the fog.</summary>
    public void Part(Template cloud, Vector2 place)
    {
        var puff = Pools.Take(cloud, place);
        puff.Get<Particles>()!.Color = Flares.Mist * (fog?.Color ?? Color.White);
        Pools.Return(puff, 1);
    }

    public void Flash()
    {
        flash?.Kill();
        flash = fog?.Flash(flashTint.WithAlpha(FlashStrength), FlashTime);
    }
}
