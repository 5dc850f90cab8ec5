namespace Game;

/// <summary>A component that makes its object reachable by keys and pad.</summary>
public abstract class FocusableBase : Component, IFocusable
{
    public bool IsDefaultFocus { get; private set; }

    /// <summary>The control whose neighbours come first.</summary>
    protected virtual Selectable? selectableItem => null;

    public virtual void SetDefaultFocus(bool isOn) => IsDefaultFocus = isOn;

    public virtual void OnFocusEnter() { }
    public virtual void OnFocusExit() { }
    public virtual void OnClick() { }
    public virtual IFocusable? OnSelectableFind(Vector2 dir) => throw new NotImplementedException();

    public UIRect? GetRectTransform() => Object.Rect ?? FirstBelow(Object);

    private static UIRect? FirstBelow(SceneObject at)
    {
        foreach (var child in at.Children)
            if ((child.Rect ?? FirstBelow(child)) is { } found) return found;
        return null;
    }
}
