namespace Engine;

/// <summary>Places the children of a rectangle.</summary>
public abstract class LayoutGroup : Component
{
    internal void MarkDirty() { }
}
