using System.Numerics;

namespace Engine;

/// <summary>
/// Places the children of a rectangle. It does so the moment somebody asks where one of them is, so places are always
/// final and there is nothing to rebuild. Inactive children, and those whose <see cref="UIRect.IgnoresLayout"/> is set, are left out.
/// </summary>
public abstract class LayoutGroup : Component
{
    /// <summary>Left and right (X), top and bottom (Y) of the children, in canvas units.</summary>
    public Vector2 Padding { get; set; }

    /// <summary>Where the children stand together in the rectangle: one of <see cref="Anchors"/>.</summary>
    public Vector2 Align { get; set; } = Anchors.Middle;

    /// <summary>Makes the rectangle as wide or as high as its children need.</summary>
    public bool FitsWidth { get; set; }
    public bool FitsHeight { get; set; }

    internal void MarkDirty() { }
}
