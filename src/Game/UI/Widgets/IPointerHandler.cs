namespace Game;

/// <summary>Shows what the pointer does to a control. Keys and pad reach it through <see cref="PointerDispatch.Raise(PointerAction, Component)"/>.</summary>
public abstract class IPointerHandler : Component
{
    protected abstract override void OnPointerClick(PointerEvent e);
    protected abstract override void OnPointerEnter(PointerEvent e);
    protected abstract override void OnPointerExit(PointerEvent e);
}
