/*
 * Holds the distance and the duration of a button's sway, and takes the pointer's events for it.
 */
namespace Game;

/// <summary>Lets a button sway under the pointer.</summary>
public sealed class ButtonHoverAnimation : IPointerHandler
{
    public float moveDistance { get; init; } = 20;
    public float duration { get; init; } = 0.5f;

    /// <summary>
    /// A click leaves the sway alone; only entering and leaving concern it.
    /// </summary>
    public override void OnPointerClick(PointerEvent e) { }
    public override void OnPointerEnter(PointerEvent e) => throw new NotImplementedException();
    public override void OnPointerExit(PointerEvent e) => throw new NotImplementedException();
}
