using System.Numerics;

namespace Engine;

/// <summary>
/// Tells canvas elements and things in the world what the pointer does to them, and knows the selected object.
/// Overlay canvases come first, then the others, then colliders, each from front to back; only the first thing met gets the event.
/// </summary>
public sealed class PointerDispatch
{
    /// <summary>A press that has moved this far, in canvas units, is meant for whatever is dragged around the pressed thing, and passes over to it.</summary>
    private const float DragDistance = 12;

    /// <summary>Seconds in which a second click at the same place belongs to the first one.</summary>
    private const float DoubleClickTime = 0.4f;

    private readonly Session session;
    private readonly PointerTargets targets;
    private readonly List<SceneObject> hits = [], entered = [], left = [];
    private SceneObject? pressed, clickable, dragged, clicked;
    private bool isDragging;
    private Vector2 pressedAt, clickedAt, last;
    private float clickedUntil;

    internal PointerDispatch(Session session)
    {
        this.session = session;
        targets = new PointerTargets(session);
    }

    /// <summary>Where keys and pad act, and what wears the focus mark. A press selects the <see cref="Selectable"/> it meets, or nothing.</summary>
    public SceneObject? Selected { get => field.Alive(); set; }

    /// <summary>What the pointer is over, if it listens. Nothing before the player takes up the mouse.</summary>
    public SceneObject? Hovered { get => field.Alive(); private set; }

    /// <summary>The pointer is over something on a canvas that listens to it or catches it.</summary>
    public bool IsOverUI { get; private set; }

    /// <summary>What a press at this place of the window would meet: nothing where a panel is still coming in.</summary>
    public SceneObject? At(Vector2 pixels) => At(pixels, out _);

    /// <summary>Does to an object what the pointer would do, also when it is hidden or lies behind another.</summary>
    public void Raise(PointerAction action, SceneObject target)
    {
        var e = EventAt(target);
        for (var i = 0; i < target.Components.Length; i++) Send(action, target.Components[i], e);
    }

    /// <summary>The same for one component alone.</summary>
    public void Raise(PointerAction action, Component receiver) => Send(action, receiver, EventAt(receiver.Object));

    /// <summary>Whatever is being pressed will not be clicked when it is let go.</summary>
    public void DropClick() => clickable = null;

    internal void Add(Component listener) => targets.Add(listener);
    internal void Remove(Component listener) => targets.Remove(listener);

    internal void Dispatch()
    {
        var input = session.Input;
        var pixels = input.Pointer;
        var met = At(pixels, out var isOverUI);
        IsOverUI = isOverUI;
        Hovered = input.LastDevice == InputDevice.Mouse ? met : null; // where it was left, it means nothing
        Hover(Hovered, pixels);
        if (input.PointerDown) Press(met, pixels);
        if (pixels != last) Drag(pixels);
        if (input.PointerUp) Release(met, pixels);
        last = pixels;
    }

    private SceneObject? At(Vector2 pixels, out bool isOverUI)
    {
        targets.FindUI(pixels, hits);
        isOverUI = hits.Count > 0;
        return !isOverUI ? targets.FindInWorld(pixels) : hits[0].Rect!.IsComingIn ? null : hits[0];
    }

    private void Hover(SceneObject? met, Vector2 pixels)
    {
        left.Clear();
        left.AddRange(entered);
        entered.Clear();
        for (var at = met; at is not null; at = at.Parent)
            if (Hears(at, Hooks.PointerEnter | Hooks.PointerExit)) entered.Add(at);
        foreach (var old in left)
            if (!entered.Contains(old)) Send(PointerAction.Exit, old, pixels);
        for (var i = 0; i < entered.Count; i++)
            if (!left.Contains(entered[i])) Send(PointerAction.Enter, entered[i], pixels);
    }

    private void Press(SceneObject? met, Vector2 pixels)
    {
        var selectable = met?.GetInParents<Selectable>();
        Selected = selectable is { CanInteract: true } ? selectable.Object : null;
        dragged = Nearest(met, Hooks.PointerDrag);
        if (IsSecondOfTwo(met, pixels)) met = null; // only a pull reaches that
        clickable = Nearest(met, Hooks.PointerClick);
        pressed = Nearest(met, Hooks.PointerDown) ?? clickable;
        pressedAt = last = pixels;
        isDragging = dragged is not null && met is not null && (pressed is null || pressed == dragged);
        if (pressed is not null) Send(PointerAction.Down, pressed, pixels);
    }

    private void Drag(Vector2 pixels)
    {
        if (dragged is null) return;
        if (!isDragging)
        {
            if (Vector2.Distance(pixels, pressedAt) < DragDistance * Canvas.PixelsPerUnit) return;
            isDragging = true;
            if (pressed is not null) Send(PointerAction.Up, pressed, pixels);
            (pressed, clickable) = (dragged, null);
            Send(PointerAction.Down, dragged, pressedAt);
        }
        Send(PointerAction.Drag, dragged, pixels);
    }

    private void Release(SceneObject? met, Vector2 pixels)
    {
        var (from, target) = (pressed, clickable);
        pressed = clickable = dragged = null;
        if (from is not null) Send(PointerAction.Up, from, pixels);
        if (target is null || session.Input.IsCancelled || target != Nearest(met, Hooks.PointerClick)) return;
        (clicked, clickedAt, clickedUntil) = (target, pixels, session.Time.RealNow + DoubleClickTime);
        Send(PointerAction.Click, target, pixels);
    }

    /// <summary>The first click of a double click has closed something. The second one was meant for that too, not for what has come to light there.</summary>
    private bool IsSecondOfTwo(SceneObject? met, Vector2 pixels) =>
        session.Time.RealNow < clickedUntil && Vector2.Distance(pixels, clickedAt) < DragDistance * Canvas.PixelsPerUnit && Nearest(met, Hooks.PointerClick) != clicked;

    private static SceneObject? Nearest(SceneObject? from, Hooks hook)
    {
        while (from is not null && !Hears(from, hook)) from = from.Parent;
        return from;
    }

    private static bool Hears(SceneObject target, Hooks hook)
    {
        foreach (var component in target.Components)
            if (component.IsRunning && (component.Hooks & hook) != 0) return true;
        return false;
    }

    private void Send(PointerAction action, SceneObject target, Vector2 pixels)
    {
        var e = new PointerEvent(pixels, session.Screen.ToWorld(pixels));
        for (var i = 0; i < target.Components.Length; i++)
            if (target.Components[i].IsRunning) Send(action, target.Components[i], e);
    }

    private void Send(PointerAction action, Component receiver, PointerEvent e)
    {
        try
        {
            switch (action)
            {
                case PointerAction.Enter: receiver.PointerEnter(e); break;
                case PointerAction.Exit: receiver.PointerExit(e); break;
                case PointerAction.Down: receiver.PointerDown(e); break;
                case PointerAction.Up: receiver.PointerUp(e); break;
                case PointerAction.Click: receiver.PointerClick(e); break;
                case PointerAction.Drag: receiver.PointerDrag(e); break;
            }
        }
        catch (Exception fault)
        {
            session.Log.Exception(fault, receiver);
        }
    }

    private PointerEvent EventAt(SceneObject target)
    {
        var pixels = target.Rect?.ToPixels(Vector2.Zero) ?? session.Screen.ToPixels(target.Position);
        return new PointerEvent(pixels, session.Screen.ToWorld(pixels));
    }
}
