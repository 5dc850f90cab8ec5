namespace Engine;

/// <summary>Calls back when its object has been held for half a second of game time without letting go or moving off; it is then not clicked.</summary>
public sealed class LongPress(Action held) : Component
{
    private Routine? waiting;

    public float Seconds { get; init; } = 0.5f;

    protected override void OnPointerDown(PointerEvent e)
    {
        waiting?.Stop();
        waiting = After(Seconds, () =>
        {
            Running.Pointer.DropClick();
            held();
        });
    }

    protected override void OnPointerUp(PointerEvent e) => waiting?.Stop();
    protected override void OnPointerExit(PointerEvent e) => waiting?.Stop();
}
