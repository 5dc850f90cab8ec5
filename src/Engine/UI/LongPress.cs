namespace Engine;

/// <summary>
/// Tells when its object has been held for half a second without letting go or moving off, and when that ends. If the first call answers that
/// something came of it, no click follows.
/// </summary>
public sealed class LongPress(Func<bool> held, Action letGo) : Component
{
    private Routine? hold;

    public float Seconds { get; init; } = 0.5f;

    protected override void OnPointerDown(PointerEvent e)
    {
        hold?.Stop();
        hold = Start(Hold());
    }

    protected override void OnPointerUp(PointerEvent e) => hold?.Stop();
    protected override void OnPointerExit(PointerEvent e) => hold?.Stop();

    private IEnumerator<Wait> Hold()
    {
        yield return Wait.RealSeconds(Seconds); // a hand is no quicker when the game is
        if (!held()) yield break;
        Running.Pointer.DropClick();
        try
        {
            yield return Wait.Until(static () => false);
        }
        finally
        {
            letGo();
        }
    }
}
