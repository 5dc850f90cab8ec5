using System.Numerics;

namespace Engine;

/// <summary>
/// The rectangle of something that listens to the pointer, or lets it through. There are hundreds and nearly all stand still, so what decides whether the pointer
/// is over it is kept until its place changes.
/// </summary>
internal sealed class PointerArea(Component listener)
{
    private int version = -1;
    private Matrix3x2 toLocal;
    private Bounds area;
    private bool isFlat, isOnOverlay;

    public Component Listener => listener;
    public SceneObject Object => listener.Object;

    /// <summary>On an overlay canvas places are pixels, on all others they are those of the world.</summary>
    public bool Covers(Vector2 pixels, Vector2 world)
    {
        if (version != Object.PlaceVersion) Measure();
        return !isFlat && area.Contains(Vector2.Transform(isOnOverlay ? pixels : world, toLocal));
    }

    private void Measure()
    {
        version = Object.PlaceVersion;
        isFlat = !Matrix3x2.Invert(Object.World, out toLocal);
        area = Object.Rect!.Area;
        isOnOverlay = Canvas.Of(Object) is { Kind: CanvasKind.Overlay };
    }
}
