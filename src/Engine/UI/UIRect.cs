using System.Numerics;

namespace Engine;

/// <summary>The rectangle of an object on a canvas: where its anchors lie in the parent, and how far it is from them.</summary>
public sealed class UIRect
{
    private Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), anchored, sizeBeyondAnchors = new(100);

    public SceneObject Object { get; internal set; } = null!;

    /// <summary>Two corners in the parent, from 0,0 (lower left) to 1,1. Apart, the rectangle grows with the parent.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Change(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Change(ref anchorMax, value); }

    /// <summary>Both anchors at one point.</summary>
    public Vector2 Anchor { init => anchorMin = anchorMax = value; }

    /// <summary>The point of the rectangle that is placed, scaled and turned about.</summary>
    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    /// <summary>From the anchors to the pivot, in canvas units, upwards and to the right.</summary>
    public Vector2 AnchoredPosition { get => anchored; set => Change(ref anchored, value); }

    /// <summary>How much larger the rectangle is than the space between its anchors.</summary>
    public Vector2 SizeBeyondAnchors { get => sizeBeyondAnchors; set => Change(ref sizeBeyondAnchors, value); }

    /// <summary>The size in canvas units.</summary>
    public Vector2 Size
    {
        get => (anchorMax - anchorMin) * ParentSize + sizeBeyondAnchors;
        set => SizeBeyondAnchors = value - (anchorMax - anchorMin) * ParentSize;
    }

    /// <summary>A layout above leaves this rectangle where it is.</summary>
    public bool IgnoresLayout { get; set; }

    /// <summary>The rectangle in its object's own coordinates, which start at the pivot.</summary>
    public Bounds Area => Bounds.Around((new Vector2(0.5f) - pivot) * Size, Size);

    /// <summary>The upright box around the rectangle in the world; on an overlay canvas, in pixels of the window.</summary>
    public Bounds WorldBounds => throw new NotImplementedException();

    /// <summary>
    /// A box as a drawing of the screen gives it: the distance of its upper left corner from the left and the top of a page of
    /// 1920 x 1080, then its size. When the parent is larger, the box keeps its distance to the anchor.
    /// </summary>
    public static UIRect Box(float left, float top, float width, float height, Vector2? anchor = null) =>
        Box(new Vector2(1920, 1080), left, top, width, height, anchor);

    /// <summary>The same on a page of another size, such as a card or a panel.</summary>
    public static UIRect Box(Vector2 page, float left, float top, float width, float height, Vector2? anchor = null)
    {
        var hold = anchor ?? Anchors.Middle;
        return new()
        {
            Anchor = hold,
            SizeBeyondAnchors = new(width, height),
            AnchoredPosition = new Vector2(left + width / 2, page.Y - top - height / 2) - hold * page,
        };
    }

    /// <summary>Fills the parent, less a margin on each side.</summary>
    public static UIRect Inset(float left, float top, float right, float bottom) => new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = Vector2.One,
        SizeBeyondAnchors = new(-left - right, -top - bottom),
        AnchoredPosition = new((left - right) / 2, (bottom - top) / 2),
    };

    /// <summary>From pixels of the window to the object's own coordinates.</summary>
    public Vector2 ToLocal(Vector2 pixels) => throw new NotImplementedException();

    /// <summary>The point of the rectangle that is nearest to a place in the world; the place itself when inside.</summary>
    public Vector2 ClosestPoint(Vector2 place) => throw new NotImplementedException();

    /// <summary>Fills the parent, less the same margin on every side.</summary>
    public static UIRect Fill(float margin = 0) => new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, SizeBeyondAnchors = new(-2 * margin) };

    internal Vector2 LocalPosition
    {
        get => AnchorPoint + anchored;
        set => AnchoredPosition = value - AnchorPoint;
    }

    private Vector2 ParentSize => Object?.Parent?.Rect?.Size ?? Vector2.Zero;

    private Vector2 AnchorPoint => (anchorMin + (anchorMax - anchorMin) * pivot - (Object?.Parent?.Rect?.Pivot ?? Vector2.Zero)) * ParentSize;

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Object?.PlaceChanged();
    }
}
