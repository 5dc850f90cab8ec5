namespace Engine;

/// <summary>Draws a picture in a rectangle.</summary>
public sealed class Image : Renderer
{
    public Picture? Picture { get; set; }

    /// <summary>The share that is shown, 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    public override Bounds Bounds => throw new NotImplementedException();
    internal override void Draw(DrawList list) => throw new NotImplementedException();
}
