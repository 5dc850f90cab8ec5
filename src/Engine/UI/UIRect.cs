using System.Numerics;

namespace Engine;

/// <summary>The rectangle of an object on a canvas: where its anchors lie in the parent, and how far it is from them.</summary>
public sealed class UIRect
{
    private Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), anchored, sizeBeyondAnchors = new(100);
    private bool areComponentsKnown;

    public SceneObject Object { get; internal set; } = null!;

    /// <summary>Two corners in the parent, from 0,0 (lower left) to 1,1. Apart, the rectangle grows with the parent.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Change(ref anchorMin, value, concernsLayout: true); }
    public Vector2 AnchorMax { get => anchorMax; set => Change(ref anchorMax, value, concernsLayout: true); }

    /// <summary>Both anchors at one point, such as <see cref="Anchors.TopLeft"/>.</summary>
    public Vector2 Anchor { init => anchorMin = anchorMax = value; }

    /// <summary>The point of the rectangle that is placed, scaled and turned about, from 0,0 (lower left) to 1,1.</summary>
    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value, concernsLayout: true); }

    /// <summary>From the anchors to the pivot, in canvas units, upwards and to the right.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            Object?.Parent?.Rect?.Content?.Settle();
            return anchored;
        }
        set => Change(ref anchored, value);
    }

    /// <summary>How much larger the rectangle is than the space between its anchors.</summary>
    public Vector2 SizeBeyondAnchors
    {
        get
        {
            Content?.Settle();
            return sizeBeyondAnchors;
        }
        set => Change(ref sizeBeyondAnchors, value, concernsLayout: true);
    }

    /// <summary>The size in canvas units.</summary>
    public Vector2 Size
    {
        get
        {
            Content?.Settle();
            return KnownSize;
        }
        set => SizeBeyondAnchors = value - SpaceBetweenAnchors;
    }

    /// <summary>The rectangle in its object's own coordinates, which start at the pivot.</summary>
    public Bounds Area
    {
        get
        {
            var size = Size;
            return new Bounds(-pivot * size, (Vector2.One - pivot) * size);
        }
    }

    /// <summary>The upright box around the rectangle in the world; on an overlay canvas, in pixels of the window.</summary>
    public Bounds WorldBounds => Area.Through(Object.World);

    /// <summary>The upright box around the rectangle in pixels of the window.</summary>
    public Bounds PixelBounds
    {
        get
        {
            var box = WorldBounds;
            if (Canvas.Of(Object) is { Kind: CanvasKind.Overlay }) return box;
            return new Bounds(Running.Screen.ToPixels(box.Min), Running.Screen.ToPixels(box.Max));
        }
    }

    /// <summary>A layout above leaves this rectangle where it is.</summary>
    public bool IgnoresLayout
    {
        get;
        set
        {
            field = value;
            Object?.Parent?.Rect?.ChildrenChanged();
        }
    }

    /// <summary>The component of the same object that decides its size or places its children, or none.</summary>
    internal IRectContent? Content
    {
        get
        {
            KnowComponents();
            return field;
        }
        private set;
    }

    /// <summary>The group that the same object is, or none. Quicker than to look for it.</summary>
    public CanvasGroup? Group
    {
        get
        {
            KnowComponents();
            return field;
        }
        private set;
    }

    /// <summary>It comes in, or a panel that it lies on: nobody can mean to press it yet.</summary>
    public bool IsComingIn
    {
        get
        {
            for (var at = Object; at?.Rect is { } rect; at = at.Parent)
                if (rect.Group is { Entrance.IsActive: true }) return true;
            return false;
        }
    }

    /// <summary>The canvas that the same object is, or none.</summary>
    internal Canvas? Canvas
    {
        get
        {
            KnowComponents();
            return field;
        }
        private set;
    }

    /// <summary>The size, for the content that is about to decide it.</summary>
    internal Vector2 KnownSize => sizeBeyondAnchors + SpaceBetweenAnchors;

    internal bool GrowsSideways => anchorMin.X != anchorMax.X;
    internal bool GrowsUp => anchorMin.Y != anchorMax.Y;

    internal Vector2 LocalPosition
    {
        get => AnchorPoint + AnchoredPosition;
        set => AnchoredPosition = value - AnchorPoint;
    }

    /// <summary>Asks the parent only where it has a say: a layout there would ask back, before the new size is known.</summary>
    private Vector2 SpaceBetweenAnchors => anchorMax == anchorMin ? Vector2.Zero : (anchorMax - anchorMin) * ParentSize;

    private Vector2 ParentSize => Object?.Parent?.Rect?.Size ?? Vector2.Zero;

    private Vector2 AnchorPoint => Object?.Parent?.Rect is not { } parent ? Vector2.Zero
        : (anchorMin + (anchorMax - anchorMin) * pivot - parent.pivot) * parent.Size;

    /// <summary>Fills the parent, less the same margin on every side.</summary>
    public static UIRect Fill(float margin = 0) => Fill(margin, margin, margin, margin);

    /// <summary>Fills the parent, less a margin on each side.</summary>
    public static UIRect Fill(float left, float top, float right, float bottom) => new()
    {
        anchorMin = Vector2.Zero,
        anchorMax = Vector2.One,
        sizeBeyondAnchors = new(-left - right, -top - bottom),
        anchored = new((left - right) / 2, (bottom - top) / 2),
    };

    /// <summary>A box of this size whose middle lies so far from that of the parent, to the right and upwards.</summary>
    public static UIRect At(float x, float y, float width, float height) => new() { anchored = new(x, y), sizeBeyondAnchors = new(width, height) };

    /// <summary>
    /// A box as a drawing of the screen gives it: how far its upper left corner lies from the left and the top of a page of
    /// 1920 x 1080, then its size. Where the parent is larger, the box keeps its distance to the anchor.
    /// </summary>
    public static UIRect Box(float left, float top, float width, float height, Vector2? anchor = null) =>
        Box(Canvas.Page, left, top, width, height, anchor);

    /// <summary>The same on a page of another size, such as a card or a panel.</summary>
    public static UIRect Box(Vector2 page, float left, float top, float width, float height, Vector2? anchor = null)
    {
        var hold = anchor ?? Anchors.Middle;
        return new()
        {
            Anchor = hold,
            sizeBeyondAnchors = new(width, height),
            anchored = new Vector2(left + width / 2, page.Y - top - height / 2) - hold * page,
        };
    }

    /// <summary>From pixels of the window to the object's own coordinates.</summary>
    public Vector2 ToLocal(Vector2 pixels) =>
        Object.ToLocal(Canvas.Of(Object) is { Kind: CanvasKind.Overlay } ? pixels : Running.Screen.ToWorld(pixels));

    /// <summary>From the object's own coordinates to pixels of the window.</summary>
    public Vector2 ToPixels(Vector2 local)
    {
        var place = Object.ToWorld(local);
        return Canvas.Of(Object) is { Kind: CanvasKind.Overlay } ? place : Running.Screen.ToPixels(place);
    }

    /// <summary>The point of the rectangle that is nearest to a place in the world; the place itself when inside.</summary>
    public Vector2 ClosestPoint(Vector2 place)
    {
        var area = Area;
        return Object.ToWorld(Vector2.Clamp(Object.ToLocal(place), area.Min, area.Max));
    }

    /// <summary>A child has come, gone, or changed its size or order.</summary>
    internal void ChildrenChanged() => (Content as LayoutGroup)?.MarkDirty();

    internal void ComponentsChanged()
    {
        areComponentsKnown = false;
        Object.PlaceChanged();
    }

    /// <summary>The size has changed, or will when it is next asked for.</summary>
    internal void SizeChanged()
    {
        Object?.PlaceChanged();
        Object?.Parent?.Rect?.ChildrenChanged();
    }

    /// <summary>For a layout or a text that is just being asked: everything that depends on the value knows already.</summary>
    internal void SettleSize(Vector2 size) => sizeBeyondAnchors = size - SpaceBetweenAnchors;

    /// <summary>Puts the pivot somewhere in the parent, in the coordinates of the parent's pivot.</summary>
    internal void SettlePlace(float x, float y, bool keepX = false, bool keepY = false)
    {
        var now = new Vector2(x, y) - AnchorPoint;
        if (keepX) now.X = anchored.X;
        if (keepY) now.Y = anchored.Y;
        if (now == anchored) return;
        anchored = now;
        Object.PlaceChanged();
    }

    private void KnowComponents()
    {
        if (areComponentsKnown || Object is null) return;
        areComponentsKnown = true;
        (Content, Group, Canvas) = (Object.Get<IRectContent>(), Object.Get<CanvasGroup>(), Object.Get<Canvas>());
    }

    private void Change(ref Vector2 field, Vector2 value, bool concernsLayout = false)
    {
        if (field == value) return;
        field = value;
        if (concernsLayout) SizeChanged();
        else Object?.PlaceChanged();
    }
}

/// <summary>Decides the size of a rectangle or the places in it, at the moment when somebody asks for them.</summary>
internal interface IRectContent
{
    void Settle();
}
