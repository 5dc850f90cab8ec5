namespace Game;

/// <summary>The fog over the field.</summary>
public sealed class Fog : Component
{
    public Renderer? fog { get; init; }

    /// <summary>The tint, and that of the flash.</summary>
    public void SetColor(Color[] colors) => throw new NotImplementedException();
    public void Flash() => throw new NotImplementedException();
}
