/*
 * Draws a picture as one quad, or as a grid of tiles when a tiled size is set, in units around the
 * pivot of the object. Both ways end in the same private method, which mirrors the quad and adds
 * it to the list. The bounds are worked out apart from the drawing, so a change to size, pivot or
 * flipping must be made in both.
 */
using System.Numerics;

namespace Engine;

/// <summary>Draws a picture in the world, where its object stands.</summary>
public sealed class Sprite : PictureRenderer
{
    private const float UnitsInPixel = 0.01f;

    public Sprite() { }
    public Sprite(string picture) => Picture = Running.Assets.Picture(picture);
    public Sprite(Picture? picture) => Picture = picture;

    /// <summary>Repeats the picture to this size in units, in place of its own size.</summary>
    public Vector2? TiledSize { get; set; }

    public override Bounds Bounds
    {
        get
        {
            // Without a picture the box shrinks to the point where the object stands.
            if (Picture is null) return new Bounds(Object.Position, Object.Position);
            var size = TiledSize ?? Picture.Size * UnitsInPixel;
            var corner = -Picture.Pivot * size;
            return Flipped(new Bounds(corner, corner + size)).Through(Object.World);
        }
    }

    internal override void Draw(DrawList list)
    {
        if (Picture is not { Texture: { } texture } picture) return;
        if (TiledSize is { } size) DrawTiles(list, texture, picture, size);
        else Draw(list, texture, new Bounds(picture.Area.Min * UnitsInPixel, picture.Area.Max * UnitsInPixel), picture.Cut);
    }

    /// <summary>Tiles from the lower left corner; the last ones are cut where the size ends.</summary>
    private void DrawTiles(DrawList list, Texture texture, Picture picture, Vector2 size)
    {
        var tile = picture.Size * UnitsInPixel;
        // A step of zero would keep the loops below from ever ending.
        if (tile.X <= 0 || tile.Y <= 0) return;
        var corner = -picture.Pivot * size;
        // The area counts from the pivot; adding the pivot's share of the tile makes it count from
        // the tile's lower left corner.
        var drawn = new Bounds(picture.Area.Min * UnitsInPixel + picture.Pivot * tile, picture.Area.Max * UnitsInPixel + picture.Pivot * tile);
        for (var y = 0f; y < size.Y; y += tile.Y)
        {
            for (var x = 0f; x < size.X; x += tile.X)
            {
                var start = new Vector2(x, y);
                var end = Vector2.Min(drawn.Max, size - start);
                // The size ends before the drawn part of this tile begins, so nothing of it is
                // left.
                if (end.X <= drawn.Min.X || end.Y <= drawn.Min.Y) continue;
                // With tiles 1 wide and a size of 2.5, the third starts at 2 and ends at 0.5: if
                // drawn from 0 to 1, it shows half its cut.
                var shown = (end - drawn.Min) / drawn.Size;
                Draw(list, texture, new Bounds(corner + start + drawn.Min, corner + start + end),
                    picture.Cut with { Max = picture.Cut.Min + picture.Cut.Size * shown });
            }
        }
    }

    private void Draw(DrawList list, Texture texture, Bounds area, Bounds cut)
    {
        // Mirrors around the pivot: -0.2 to 0.8 becomes -0.8 to 0.2. The cut swaps its left and
        // right, so the pixels run backwards.
        if (FlipX) (area, cut) = (Flipped(area), new Bounds(new Vector2(cut.Max.X, cut.Min.Y), new Vector2(cut.Min.X, cut.Max.Y)));
        list.Quad(texture, area, cut);
    }

    private Bounds Flipped(Bounds box) => FlipX ? new Bounds(new Vector2(-box.Max.X, box.Min.Y), new Vector2(-box.Min.X, box.Max.Y)) : box;
}
