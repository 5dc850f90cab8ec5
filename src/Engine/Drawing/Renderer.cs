using System.Numerics;

namespace Engine;

/// <summary>Something that is drawn, in the world or on a canvas.</summary>
public abstract class Renderer : Component
{
    private PlaceHistory history;

    public Color Color { get; set; } = Color.White;

    /// <summary>The number of the drawing layer; higher ones lie in front.</summary>
    public int SortingLayer { get; set; }

    /// <summary>The order within the layer; equals are drawn in the order of the tree.</summary>
    public int Order { get; set; }

    /// <summary>How the surface looks beyond its picture: flash, outline, dissolving, fog.</summary>
    public Look Look { get; set; } = Look.Plain;

    /// <summary>Adds its light to what lies behind, instead of covering it.</summary>
    public bool Glows { get; set; }

    /// <summary>The upright box around the picture in the world; right before the first draw and while inactive.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Adds what is to be seen to the list of this frame.</summary>
    internal abstract void Draw(DrawList list);

    /// <summary>From the thing's own coordinates to the world's, at a moment between the last two updates.</summary>
    internal virtual Matrix3x2 PlaceAt(int frame, float share, float unit = 1) =>
        share >= 1 ? Object.World : history.Between(Object.World, frame, share, unit);
}
