using System.Numerics;

namespace Engine;

/// <summary>Draws a picture in the world, where its object stands.</summary>
public sealed class Sprite : Renderer
{
    public Sprite() { }
    public Sprite(string picture) => Picture = Running.Assets.Picture(picture);
    public Sprite(Picture? picture) => Picture = picture;

    public Picture? Picture { get; set; }
    public bool FlipX { get; set; }

    /// <summary>Repeats the picture to this size in units, in place of its own size.</summary>
    public Vector2? TiledSize { get; set; }

    public override Bounds Bounds => throw new NotImplementedException();
    internal override void Draw(DrawList list) => throw new NotImplementedException();
}
