using System.Numerics;

namespace Engine;

/// <summary>A drawing, or one moving part of it, as it lies in an atlas. The same name always gives the same object.</summary>
public sealed partial class Picture
{
    private readonly AssetLibrary? library;
    private readonly AtlasPage? page;
    private readonly PictureEntry? entry;
    private readonly Texture? painted;
    private readonly Vector3 spot;

    /// <summary>The ends that stay as they are over a larger place, and the directions in which the rest repeats.</summary>
    private readonly Bounds ends;
    private readonly bool repeatsX, repeatsY;

    internal Picture(string name, Vector2 size, Vector2 pivot) => (Name, Size, Pivot) = (name, size, pivot);

    internal Picture(PictureEntry entry, AtlasPage page, AssetLibrary library) : this(entry.Name, entry.Size, entry.Pivot)
    {
        (this.page, this.library, this.entry, spot) = (page, library, entry, entry.Spot);
        (ends, repeatsX, repeatsY) = (entry.Ends, entry.RepeatsX, entry.RepeatsY);
        Area = entry.Area;
        Cut = page.CutOf(entry);
    }

    /// <summary>All of a texture that was painted while the game runs; one of its pixels is one at 1080 lines.</summary>
    public Picture(Texture texture, Vector2 pivot) : this("", new Vector2(texture.Width, texture.Height), pivot)
    {
        painted = texture;
        Cut = new Bounds(Vector2.Zero, Vector2.One);
        Area = new Bounds(-pivot * Size, (Vector2.One - pivot) * Size);
    }

    /// <summary>The same pixels in another place.</summary>
    private Picture(Picture other, string name, Vector2 size, Vector2 pivot) : this(name, size, pivot) =>
        (library, page, painted, Cut) = (other.library, other.page, other.painted, other.Cut);

    public string Name { get; }

    /// <summary>The size of the whole drawing in pixels at 1080 lines, with the air around it; 100 are one unit of the world.</summary>
    public Vector2 Size { get; }

    /// <summary>The point that stands on the object's place, from 0,0 (lower left) to 1,1.</summary>
    public Vector2 Pivot { get; }

    /// <summary>Where the pixels are; none until they have been read, and nothing is drawn so long. Asking has them read.</summary>
    internal Texture? Texture => page is null ? painted : library!.TextureOf(page);

    /// <summary>What of the texture lies at the lower left corner (Min) and at the upper right one (Max) of the area.</summary>
    internal Bounds Cut { get; }

    /// <summary>The part of the drawing that is not empty air, measured like <see cref="Size"/> from the pivot.</summary>
    public Bounds Area { get; private init; }

    /// <summary>
    /// This picture laid on the spot that another one keeps for it: a sign on its ward or orb, a relic on its die. The result has the
    /// rectangle of <paramref name="ground"/>, so both are drawn at the same place.
    /// </summary>
    public Picture On(Picture ground)
    {
        var place = new Vector2(ground.spot.X, ground.spot.Y);
        var scale = ground.spot.Z > 0 ? ground.spot.Z / Size.X : 1;
        var middle = (new Vector2(0.5f) - Pivot) * Size;
        return new Picture(this, $"{Name} on {ground.Name}", ground.Size, ground.Pivot)
        {
            Area = new Bounds((Area.Min - middle) * scale + place, (Area.Max - middle) * scale + place),
        };
    }
}
