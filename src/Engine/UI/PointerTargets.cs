/*
 * Keeps listening components in two lists, split by whether their object has a rectangle, and
 * answers what lies under a point. PointerDispatch asks FindUI first and turns to FindInWorld only
 * when that finds nothing. Both rank by DrawingOrder, where the greater one lies in front.
 */
using System.Numerics;

namespace Engine;

/// <summary>Everything that listens to the pointer, and what of it lies at a point, front to back.</summary>
internal sealed class PointerTargets(Session session)
{
    private readonly List<PointerArea> onCanvases = [];
    private readonly List<Component> inWorld = [];
    private readonly List<Collider> touched = [];

    /// <summary>True when one of these hooks hears of the pointer.</summary>
    public static bool Heard(Hooks hooks) =>
        (hooks & (Hooks.PointerEnter | Hooks.PointerExit | Hooks.PointerDown | Hooks.PointerUp | Hooks.PointerClick | Hooks.PointerDrag)) != 0;

    public void Add(Component listener)
    {
        if (listener.Object.Rect is null) inWorld.Add(listener);
        else onCanvases.Add(new PointerArea(listener));
    }

    public void Remove(Component listener)
    {
        // The rectangle picks the list here as in Add, so an object must not gain or lose it in
        // between; a listener missing from the canvas list makes RemoveAt throw on -1.
        if (listener.Object.Rect is null) inWorld.Remove(listener);
        else onCanvases.RemoveAt(onCanvases.FindIndex(area => area.Listener == listener));
    }

    public void FindUI(Vector2 pixels, List<SceneObject> found)
    {
        found.Clear();
        if (onCanvases.Count == 0) return;
        var world = session.Screen.ToWorld(pixels);
        // An object with several listeners has an area for each but is found once. The kept
        // rectangle is tested before the longer walk up the parents.
        foreach (var area in onCanvases)
            if (area.Covers(pixels, world) && !found.Contains(area.Object) && IsReachable(area.Object, pixels, world)) found.Add(area.Object);
        // The swapped arguments sort downwards, so the foremost object is found[0].
        if (found.Count > 1) found.Sort(static (a, b) => DrawingOrder.Compare(b, a));
    }

    /// <summary>The foremost object with a collider at this point that listens, or has a listener above it.</summary>
    public SceneObject? FindInWorld(Vector2 pixels)
    {
        if (inWorld.Count == 0) return null;
        session.Physics.OverlapCircle(session.Screen.ToWorld(pixels), 0.001f, ~0, touched);
        SceneObject? first = null;
        foreach (var collider in touched)
        {
            var target = collider.Object;
            // The listener may sit on a parent, yet the collider's own object is returned; the
            // dispatcher climbs from there.
            if (HasListener(target) && (first is null || DrawingOrder.Compare(target, first) > 0)) first = target;
        }
        return first;
    }

    private bool HasListener(SceneObject? target)
    {
        for (; target is not null; target = target.Parent)
            foreach (var listener in inWorld)
                if (listener.Object == target) return true;
        return false;
    }

    private static bool IsReachable(SceneObject target, Vector2 pixels, Vector2 world)
    {
        // Starts at the target itself and ends at the first ancestor without a rectangle. A single
        // running mask that misses the point, or group that catches nothing, blocks it.
        for (var at = target; at is { Rect: not null }; at = at.Parent)
            foreach (var component in at.Components)
                if (component is CanvasGroup { IsRunning: true, CatchesPointer: false } || component is Mask { IsRunning: true } mask && !mask.Opening.Covers(pixels, world)) return false;
        return true;
    }
}
