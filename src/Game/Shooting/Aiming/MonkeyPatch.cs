namespace Game;

/// <summary>The pointer as the reticle sees it: it can be put somewhere else than the real one.</summary>
public static class MonkeyPatch
{
    public static bool IsOverrideActive => Session.Current.State<Pointer>().Override is not null;

    /// <summary>Puts the pointer at a place in pixels of the window.</summary>
    public static void OverrideMousePosition(Vector2 screenPos) => Session.Current.State<Pointer>().Override = screenPos;

    public static void ResetOverride() => Session.Current.State<Pointer>().Override = null;

    public static Vector2 GetMousePosition() => Session.Current.State<Pointer>().Override ?? Input.Pointer;

    private sealed class Pointer
    {
        public Vector2? Override { get; set; }
    }
}
