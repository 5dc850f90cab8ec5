namespace Game;

/// <summary>A component that makes its object reachable by keys and pad. With the focus it looks as it does under the pointer, and explains itself.</summary>
public abstract class FocusableBase : Component, IFocusable
{
    private Vector2 initScale;

    public bool IsDefaultFocus { get; private set; }

    /// <summary>False while it, or the page that it lies on, is faded out.</summary>
    public virtual bool HasAppeared
    {
        get
        {
            for (var at = GetRectTransform()?.Object; at.Exists; at = at.Parent)
                if (at.Rect?.Group is { Alpha: < 0.5f }) return false;
            return true;
        }
    }

    /// <summary>The control whose neighbours come first.</summary>
    protected virtual Selectable? selectableItem => null;

    /// <summary>What opens the tooltip.</summary>
    protected virtual DescriptionHandler? Tooltip => Object.Get<DescriptionHandler>();

    public virtual void SetDefaultFocus(bool isOn) => IsDefaultFocus = isOn;

    public virtual void OnFocusEnter()
    {
        Pointer.Raise(PointerAction.Enter, Object);
        Tooltip?.Open();
    }

    public virtual void OnFocusExit()
    {
        LetGo(Object);
        GameDataManager.instance.DescManager.DestroyCheck(Tooltip);
    }

    public virtual void OnClick() { }

    /// <summary>The neighbour that the control itself names.</summary>
    public virtual IFocusable? OnSelectableFind(Vector2 dir) =>
        selectableItem is { Navigation: not Navigation.Automatic } control ? control.Neighbour(dir)?.Object.GetInParents<FocusableBase>() : null;

    public virtual UIRect? GetRectTransform() => Object.Rect ?? FirstBelow(Object);

    protected override void OnEnable() => initScale = Object.LocalScale;

    /// <summary>The focus has gone. Where the mouse has come to the same thing, it goes on to look as it does under the pointer.</summary>
    protected static void LetGo(SceneObject thing)
    {
        if (Pointer.Hovered?.IsWithin(thing) != true) Pointer.Raise(PointerAction.Exit, thing);
    }

    /// <summary>Whatever an animation has done to the size ends here.</summary>
    protected override void OnDisable()
    {
        Session.Current.Tweens.KillAllOf(Object);
        Object.LocalScale = initScale;
    }

    private static UIRect? FirstBelow(SceneObject at)
    {
        foreach (var child in at.Children)
            if ((child.Rect ?? FirstBelow(child)) is { } found) return found;
        return null;
    }
}
