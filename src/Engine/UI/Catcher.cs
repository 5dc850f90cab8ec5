namespace Engine;

/// <summary>
/// Keeps the pointer from everything behind its rectangle, as a panel does. Whatever has a pointer hook catches it anyway;
/// a picture or a text alone does not.
/// </summary>
public sealed class Catcher : Component
{
    /// <summary>Nothing to do: listening is enough to be met.</summary>
    protected override void OnPointerEnter(PointerEvent e) { }
}
