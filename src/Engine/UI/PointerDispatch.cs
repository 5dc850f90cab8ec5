using System.Numerics;

namespace Engine;

/// <summary>What the pointer did, and where: in pixels of the window and in the world.</summary>
public sealed record PointerEvent(Vector2 Pixels, Vector2 World);

/// <summary>Tells canvas elements and things in the world what the pointer does to them.</summary>
public sealed class PointerDispatch
{
    internal PointerDispatch(Session session) { }

    internal void Dispatch() { }
}
