namespace Engine;

/// <summary>Shows one picture, in the world or on a canvas.</summary>
public abstract class PictureRenderer : Renderer
{
    public Picture? Picture { get; set; }

    /// <summary>Shows the picture as in a mirror.</summary>
    public bool FlipX { get; set; }
}
