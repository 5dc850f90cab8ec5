using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A set of objects that come and go together.</summary>
public sealed class Scene
{
    private readonly List<SceneObject> roots = [];

    internal Scene(string name)
    {
        Name = name;
        Index = new ObjectIndex(() => roots);
    }

    public string Name { get; }
    public ReadOnlySpan<SceneObject> Roots => CollectionsMarshal.AsSpan(roots);

    /// <summary>False while the scene is being put together: its objects can be found, but nothing has run yet.</summary>
    internal bool IsAwake { get; private set; }

    internal ObjectIndex Index { get; }

    /// <summary>Brings an object into the scene. Its creation and enable steps have run when this call returns.</summary>
    public SceneObject Add(SceneObject root)
    {
        AddRoot(root);
        root.EnterAsRoot(this);
        root.RefreshActivity();
        return root;
    }

    internal void Adopt(SceneObject root)
    {
        if (root.Scene == this) return;
        root.Scene?.RemoveRoot(root);
        AddRoot(root);
        root.EnterAsRoot(this);
    }

    internal void Awaken()
    {
        IsAwake = true;
        foreach (var root in roots.ToArray()) root.RefreshActivity();
    }

    internal void End()
    {
        foreach (var root in roots.ToArray()) root.EndNow();
    }

    internal void AddRoot(SceneObject root) => roots.Add(root);
    internal void RemoveRoot(SceneObject root) => roots.Remove(root);
}
