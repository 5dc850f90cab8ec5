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
