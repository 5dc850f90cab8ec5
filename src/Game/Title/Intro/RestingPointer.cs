/*
 * Keeps a deadline that moves on whenever the pointer's place differs from the last frame or a
 * button is held, and shows the cursor only until then.
 */
namespace Game;

/// <summary>Hides the mouse pointer while nobody moves it.</summary>
public sealed class RestingPointer : Component
{
    private const float Patience = 1.5f;

    private Vector2 place;
    private float shownUntil;

    private static bool IsMouseInHand => GameDataManager.instance.Controls.Device is eInputDevice.Mouse or eInputDevice.Null;

    /// <summary>
    /// Starting from the present place keeps the first update from taking it for a move.
    /// </summary>
    protected override void OnEnable() => place = Input.Pointer;

    protected override void OnUpdate()
    {
        if (Input.Pointer != place || Input.PointerHeld) shownUntil = Time.RealNow + Patience;
        place = Input.Pointer;
        if (IsMouseInHand) Input.Cursor = Time.RealNow < shownUntil ? CursorMode.Visible : CursorMode.Hidden;
    }

    protected override void OnDisable()
    {
        if (IsMouseInHand) Input.Cursor = CursorMode.Visible;
    }
}
