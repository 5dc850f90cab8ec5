namespace Game;

/// <summary>The fog over the field. It lights up when a shot strikes its walls.</summary>
public sealed class Fog : Component
{
    private const float FlashStrength = 0.22f, RiseTime = 0.1f, FadeTime = 0.5f;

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
        if (!fog.Exists) return;
        flash?.Kill();
        flash = new Sequence(fog).Append(LightTo(FlashStrength, RiseTime)).Append(LightTo(0, FadeTime));

        Tween LightTo(float strength, float time) =>
            TweenKinds.Number(fog, time, () => fog.Look.Flash.A, light => fog.Look = fog.Look with { Flash = flashTint.WithAlpha(light) }, strength);
    }
}
