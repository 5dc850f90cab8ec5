using System.Numerics;

namespace Engine;

/// <summary>
/// Places the children of a rectangle. It does so the moment somebody asks where one of them is, so places are always
/// final and there is nothing to rebuild. Inactive children, and those whose <see cref="UIRect.IgnoresLayout"/> is set, are left out.
/// </summary>
public abstract class LayoutGroup : Component, IRectContent
{
    private readonly List<UIRect> placed = [];
    private bool isDirty = true, isArranging;
    private (Vector2 Size, Vector2 Pivot) arrangedFor;

    /// <summary>Left and right (X), above and below (Y) the children, in canvas units.</summary>
    public Vector2 Padding { get; set => Change(ref field, value); }

    /// <summary>Where the children stand together in the rectangle: one of <see cref="Anchors"/>.</summary>
    public Vector2 Align { get; set => Change(ref field, value); } = Anchors.Middle;

    /// <summary>Makes the rectangle as wide as its children need.</summary>
    public bool FitsWidth { get; set => Change(ref field, value); }

    /// <summary>Makes the rectangle as high as its children need.</summary>
    public bool FitsHeight { get; set => Change(ref field, value); }

    void IRectContent.Settle()
    {
        var rect = Object.Rect!;
        var size = rect.KnownSize;
        if (isArranging || !isDirty && arrangedFor == (size, rect.Pivot)) return;
        isArranging = true;
        isDirty = false;
        placed.Clear();
        foreach (var child in Object.Children)
            if (child is { Active: true, Rect: { IgnoresLayout: false } inside }) placed.Add(inside);

        var content = Measure(placed, size - 2 * Padding);
        if (FitsWidth) size.X = content.X + 2 * Padding.X;
        if (FitsHeight) size.Y = content.Y + 2 * Padding.Y;
        if (FitsWidth || FitsHeight) rect.SettleSize(size);

        arrangedFor = (size, rect.Pivot);
        var inner = new Bounds(Padding - rect.Pivot * size, size - Padding - rect.Pivot * size);
        Place(placed, content, inner);
        isArranging = false;
    }

    internal void MarkDirty()
    {
        if (isDirty || isArranging) return;
        isDirty = true;
        foreach (var child in Object.Children) child.PlaceChanged();
        if (FitsWidth || FitsHeight) Object.Rect!.SizeChanged();
    }

    /// <summary>The size that the children need together.</summary>
    private protected abstract Vector2 Measure(List<UIRect> children, Vector2 space);

    /// <summary>Gives every child its place in <paramref name="space"/>, in the coordinates of this object.</summary>
    private protected abstract void Place(List<UIRect> children, Vector2 content, Bounds space);

    private protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkDirty();
    }

    /// <summary>
    /// Where a pivot lies when something of this length is aligned in a space. Neighbours of different length get exactly the
    /// same number when their pivots match the alignment.
    /// </summary>
    private protected static float AcrossPlace(float from, float space, float length, float align, float pivot) =>
        from + space * align + length * (pivot - align);
}
