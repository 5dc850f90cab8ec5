/*
 * Keeps one list of matching components per type asked for: Of fills it by walking the trees once,
 * then Add and Remove keep it in step.
 */
namespace Engine;

/// <summary>Answers "which components of this kind live here" from a list kept since the first question.</summary>
internal sealed class ObjectIndex(Func<IEnumerable<SceneObject>> roots)
{
    private readonly Dictionary<Type, List<Component>> kinds = [];

    public void Add(Component component)
    {
        foreach (var (kind, list) in kinds)
            if (kind.IsInstanceOfType(component)) list.Add(component);
    }

    public void Remove(Component component)
    {
        foreach (var (kind, list) in kinds)
            if (kind.IsInstanceOfType(component)) list.Remove(component);
    }

    public List<Component> Of(Type kind)
    {
        // The kept list itself, not a copy: an Add or Remove during a caller's foreach invalidates
        // the loop.
        if (kinds.TryGetValue(kind, out var known)) return known;
        List<Component> list = [];
        foreach (var root in roots())
            foreach (var component in root.GetAllInChildren<Component>(includeInactive: true))
                if (kind.IsInstanceOfType(component)) list.Add(component);
        // Kept even when empty, so that a kind without components is not searched for again.
        return kinds[kind] = list;
    }
}
