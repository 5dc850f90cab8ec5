using System.Numerics;

namespace Engine;

/// <summary>
/// Tells canvas elements and things in the world what the pointer does to them, and knows the selected object.
/// Overlay canvases come first, then the others, then colliders, each from front to back.
/// </summary>
public sealed class PointerDispatch
{
    internal PointerDispatch(Session session) { }

    /// <summary>Where keys and pad act, and what wears the focus mark. A press selects what it meets, or nothing.</summary>
    public SceneObject? Selected { get; set; }

    /// <summary>The pointer is over something on a canvas that listens to it or catches it.</summary>
    public bool IsOverUI => throw new NotImplementedException();

    /// <summary>Fills <paramref name="found"/> with the objects on canvases at a point of the window that listen to the pointer or catch it, front to back.</summary>
    public void FindUI(Vector2 pixels, List<SceneObject> found) => throw new NotImplementedException();

    /// <summary>Does to an object what the pointer would do, also when it is hidden or lies behind another.</summary>
    public void Raise(PointerAction action, SceneObject target) => throw new NotImplementedException();

    /// <summary>The same for one component alone.</summary>
    public void Raise(PointerAction action, Component receiver) => throw new NotImplementedException();

    internal void Dispatch() { }
}
