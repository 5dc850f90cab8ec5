namespace Engine;

/// <summary>Something that is drawn, in the world or on a canvas.</summary>
public abstract class Renderer : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>The drawing layer, back to front; see <see cref="View.SortingLayers"/>.</summary>
    public int SortingLayer { get; set; }

    /// <summary>The order within the layer; equals are drawn in the order of the tree.</summary>
    public int Order { get; set; }

    /// <summary>How the surface looks beyond its picture: flash, outline, dissolving, fog.</summary>
    public Look Look { get; set; } = Look.Plain;

    /// <summary>The upright box around the picture in the world; right before the first draw and while inactive.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Adds what is to be seen to the list of this frame.</summary>
    internal abstract void Draw(DrawList list);
}
