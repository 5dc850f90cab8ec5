using System.Numerics;

namespace Engine;

public sealed partial class SceneObject
{
    private Vector2 localPosition;
    private float localRotation;
    private Vector2 localScale = Vector2.One;
    private Matrix3x2 world = Matrix3x2.Identity;
    private bool isWorldStale = true;

    /// <summary>The rectangle of an object on a canvas; it then decides where the object stands. None for things in the world.</summary>
    public UIRect? Rect
    {
        get;
        init
        {
            field = value;
            value?.Object = this;
        }
    }

    /// <summary>The place relative to the parent; on a canvas, relative to the parent's pivot.</summary>
    public Vector2 LocalPosition
    {
        get => Rect is null ? localPosition : Rect.LocalPosition;
        set
        {
            if (Rect is not null)
            {
                Rect.LocalPosition = value;
                return;
            }
            if (localPosition == value) return;
            localPosition = value;
            PlaceChanged();
        }
    }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value) return;
            localRotation = value;
            PlaceChanged();
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            PlaceChanged();
        }
    }

    /// <summary>The place in the world.</summary>
    public Vector2 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent is null ? value : Vector2.Transform(value, Inverse(Parent.World));
    }

    /// <summary>Degrees in the world, counter-clockwise.</summary>
    public float Rotation
    {
        get => Parent is null ? localRotation : Parent.Rotation + localRotation;
        set => LocalRotation = Parent is null ? value : value - Parent.Rotation;
    }

    /// <summary>The scale in the world, as the product of all scales above.</summary>
    public Vector2 Scale => Parent is null ? localScale : Parent.Scale * localScale;

    /// <summary>The direction of the object's own x axis in the world.</summary>
    public Vector2 Right => Angle.Direction(Rotation);

    /// <summary>From the object's own coordinates to the world's.</summary>
    public Matrix3x2 World
    {
        get
        {
            if (!isWorldStale) return world;
            var (sin, cos) = localRotation == 0 ? (0, 1) : MathF.SinCos(localRotation * (MathF.PI / 180));
            var place = LocalPosition;
            world = new Matrix3x2(
                cos * localScale.X, sin * localScale.X,
                -sin * localScale.Y, cos * localScale.Y,
                place.X, place.Y);
            if (Parent is not null) world *= Parent.World;
            isWorldStale = false;
            return world;
        }
    }

    /// <summary>Counts up with every change of place, for those who keep something derived from it.</summary>
    public int PlaceVersion { get; private set; }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, World);
    public Vector2 ToLocal(Vector2 place) => Vector2.Transform(place, Inverse(World));

    internal void PlaceChanged()
    {
        if (isWorldStale) return;
        isWorldStale = true;
        PlaceVersion++;
        foreach (var child in children) child.PlaceChanged();
    }

    /// <summary>A thing scaled to nothing has no inverse; its inside is then a single point.</summary>
    private static Matrix3x2 Inverse(Matrix3x2 matrix) => Matrix3x2.Invert(matrix, out var inverse) ? inverse : default;
}
