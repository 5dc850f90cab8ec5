using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A thing in a scene: a place, children, and the components that make it what it is. Built as a plain expression, it is
/// only data; it comes to life when it is added to a scene or to a living object.
/// </summary>
public sealed partial class SceneObject(string name = "")
{
    private readonly List<Component> components = [];
    private readonly List<SceneObject> children = [];
    private bool active = true;
    private bool isCreating, isStillborn;

    public string Name { get; set; } = name;
    public string Tag { get; set; } = "";

    /// <summary>The number of the physics layer on which the object's colliders lie.</summary>
    public int Layer { get; set; }

    public ReadOnlySpan<Component> Components
    {
        get => CollectionsMarshal.AsSpan(components);
        init
        {
            foreach (var component in value) Add(component);
        }
    }

    /// <summary>The children in their order, which is also the order in which equals are drawn.</summary>
    public ReadOnlySpan<SceneObject> Children
    {
        get => CollectionsMarshal.AsSpan(children);
        init
        {
            foreach (var child in value) Add(child);
        }
    }

    public SceneObject? Parent { get; private set; }

    /// <summary>The scene the object lives in; none while it is only a template's expression.</summary>
    public Scene? Scene { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>The object's own switch. Switching it on runs the creation and enable steps of everything that appears.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Parent?.Rect?.ChildrenChanged();
            RefreshActivity();
        }
    }

    /// <summary>True when the object and all its ancestors are active in a loaded scene.</summary>
    public bool ActiveInTree { get; private set; }

    /// <summary>The names from the root down to this object, for the log.</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>Adds a component. On a living object its creation step runs before this call returns.</summary>
    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        components.Add(component);
        Rect?.ComponentsChanged();
        Scene?.Index.Add(component);
        if (ActiveInTree)
        {
            component.Create();
            component.Enable();
        }
        return component;
    }

    /// <summary>Adds a child. Under a living object its creation and enable steps have run when this call returns.</summary>
    public SceneObject Add(SceneObject child)
    {
        child.SetParent(this, keepPlace: false);
        return child;
    }

    /// <summary>Moves the object under another one, or to the root of its scene; either its place on the screen stays, or its local values do.</summary>
    public void SetParent(SceneObject? parent, bool keepPlace)
    {
        if (parent == Parent) return;
        var (position, rotation) = keepPlace ? (Position, Rotation) : default;
        var scene = parent is null ? Scene : parent.Scene;
        Leave();
        Parent = parent;
        if (parent is null) scene?.AddRoot(this);
        else parent.children.Add(this);
        parent?.Rect?.ChildrenChanged();
        if (scene is not null) Session.Current.Physics.TreeChanged();
        PlaceChanged();
        if (keepPlace) (Position, Rotation) = (position, rotation);
        if (scene != Scene) Enter(scene);
        RefreshActivity();
    }

    public int SiblingIndex
    {
        get => Parent is null ? 0 : Parent.children.IndexOf(this);
        set
        {
            if (Parent is null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.Rect?.ChildrenChanged();
        }
    }

    /// <summary>The first component of this kind on the object, or none. Works for classes and interfaces.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed) return found;
        return null;
    }

    /// <summary>The first such component on the object or its nearest ancestor that has one.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Whether this is the other object or lies somewhere below it.</summary>
    public bool IsWithin(SceneObject other)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at == other) return true;
        return false;
    }

    /// <summary>Whether this is drawn later than the other object, and so covers it where both are.</summary>
    public bool IsInFrontOf(SceneObject other) => DrawingOrder.Compare(this, other) > 0;

    /// <summary>The first such component on the object or below it, in tree order.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if ((includeInactive || child.active) && child.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    /// <summary>All such components on the object and below it, in tree order.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        List<T> found = [];
        Collect(this);
        return found;

        void Collect(SceneObject at)
        {
            foreach (var component in at.components)
                if (component is T match && !component.IsDestroyed) found.Add(match);
            foreach (var child in at.children)
                if (includeInactive || child.active) Collect(child);
        }
    }

    /// <summary>The first object of this name below this one, also when inactive.</summary>
    public SceneObject? FindChild(string name)
    {
        foreach (var child in children)
        {
            if (child.Name == name) return child;
            if (child.FindChild(name) is { } found) return found;
        }
        return null;
    }

    /// <summary>Ends the object at the end of the frame, or after some seconds of game time. Until then it acts as before.</summary>
    public void Destroy(float after = 0)
    {
        if (isCreating && after <= 0) isStillborn = true;
        Session.Current.Scenes.Destroy(this, after);
    }

    /// <summary>Keeps the object, with all below it, alive when scenes are replaced.</summary>
    public void SurviveSceneLoads()
    {
        var root = this;
        while (root.Parent is not null) root = root.Parent;
        Session.Current.Scenes.Survivors.Adopt(root);
    }

    public override string ToString() => Path;

    internal void EnterAsRoot(Scene scene) => Enter(scene);

    /// <summary>Brings the object and what is below it to life, or puts it to rest, as its switches say.</summary>
    internal void RefreshActivity()
    {
        var now = active && !IsDestroyed && Scene is { IsAwake: true } && (Parent is null || Parent.ActiveInTree);
        if (now == ActiveInTree) return;
        if (now)
        {
            MarkActive();
            CreateTree();
            EnableTree();
        }
        else
        {
            DisableTree();
        }
    }

    internal void EndNow()
    {
        if (IsDestroyed) return;
        DisableTree();
        EndTree();
        Leave();
    }

    private void Enter(Scene? scene)
    {
        foreach (var component in components)
        {
            Scene?.Index.Remove(component);
            scene?.Index.Add(component);
        }
        Scene = scene;
        foreach (var child in children) child.Enter(scene);
    }

    private void MarkActive()
    {
        ActiveInTree = true;
        for (var i = 0; i < children.Count; i++)
            if (children[i].active) children[i].MarkActive();
    }

    // The loops below go by index: hooks add, remove and switch objects while they run.

    private void CreateTree()
    {
        isCreating = true;
        for (var i = 0; i < components.Count && ActiveInTree; i++) components[i].Create();
        isCreating = false;
        for (var i = 0; i < children.Count && ActiveInTree; i++)
            if (children[i].ActiveInTree) children[i].CreateTree();
    }

    private void EnableTree()
    {
        if (isStillborn) return;
        for (var i = 0; i < components.Count && ActiveInTree; i++) components[i].Enable();
        for (var i = 0; i < children.Count && ActiveInTree; i++)
            if (children[i].ActiveInTree) children[i].EnableTree();
    }

    private void DisableTree()
    {
        if (!ActiveInTree) return;
        ActiveInTree = false;
        for (var i = 0; i < components.Count; i++)
        {
            components[i].Disable();
            Session.Current.Routines.StopAllOf(components[i]);
        }
        for (var i = 0; i < children.Count; i++) children[i].DisableTree();
    }

    private void EndTree()
    {
        for (var i = 0; i < children.Count; i++) children[i].EndTree();
        for (var i = 0; i < components.Count; i++)
        {
            components[i].End();
            Scene?.Index.Remove(components[i]);
        }
        IsDestroyed = true;
    }

    internal void RemoveNow(Component component)
    {
        component.End();
        Scene?.Index.Remove(component);
        components.Remove(component);
        Rect?.ComponentsChanged();
    }

    private void Leave()
    {
        if (Parent is null)
        {
            Scene?.RemoveRoot(this);
            return;
        }
        Parent.children.Remove(this);
        Parent.Rect?.ChildrenChanged();
    }
}
