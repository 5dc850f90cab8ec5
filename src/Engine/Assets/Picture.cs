using System.Numerics;

namespace Engine;

/// <summary>A drawing, or one moving part of it, as it lies in an atlas. The same name always gives the same object.</summary>
public sealed class Picture
{
    internal Picture(string name, Vector2 size, Vector2 pivot) => (Name, Size, Pivot) = (name, size, pivot);

    /// <summary>All of a texture that was painted while the game runs; one of its pixels is one at 1080 lines.</summary>
    public Picture(Texture texture, Vector2 pivot) : this("", new Vector2(texture.Width, texture.Height), pivot)
    {
        Texture = texture;
        Cut = new Bounds(Vector2.Zero, Vector2.One);
        Area = new Bounds(-pivot * Size, (Vector2.One - pivot) * Size);
    }

    public string Name { get; }

    /// <summary>The size of the whole drawing in pixels at 1080 lines, with the air around it; 100 are one unit of the world.</summary>
    public Vector2 Size { get; }

    /// <summary>The point that stands on the object's place, from 0,0 (lower left) to 1,1.</summary>
    public Vector2 Pivot { get; }

    /// <summary>
    /// This picture laid on the spot that another one keeps for it: a sign on its ward or orb, a relic on its die. The result has the
    /// rectangle of <paramref name="ground"/>, so both are drawn at the same place.
    /// </summary>
    public Picture On(Picture ground) => throw new NotImplementedException();

    /// <summary>Where the pixels are; none until they have been read, and nothing is drawn so long.</summary>
    internal Texture? Texture { get; set; }

    /// <summary>What of the texture lies at the lower left corner (Min) and at the upper right one (Max) of the area.</summary>
    internal Bounds Cut { get; set; }

    /// <summary>The part of the drawing that is not empty air, measured like <see cref="Size"/> from the pivot.</summary>
    internal Bounds Area { get; set; }

    /// <summary>
    /// Draws the picture over a place of any size, both in pixels at 1080 lines. Panels and bars keep their ends and repeat what lies
    /// between them, all others are stretched. Only what lies in <paramref name="shown"/> is drawn.
    /// </summary>
    internal void DrawOver(DrawList list, Bounds place, Bounds shown) => throw new NotImplementedException();
}
