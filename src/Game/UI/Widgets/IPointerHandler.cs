namespace Game;

/// <summary>Shows what the pointer does to a control; keys and pad reach it the same way.</summary>
public abstract class IPointerHandler : Component
{
    public abstract new void OnPointerClick(PointerEvent e);
    public abstract new void OnPointerEnter(PointerEvent e);
    public abstract new void OnPointerExit(PointerEvent e);
}
