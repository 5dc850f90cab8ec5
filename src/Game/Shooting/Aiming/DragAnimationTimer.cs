/*
 * Watches for input once a frame and shows a gesture hint after enough idle real time, so a slowed
 * or paused game does not delay it. StartTimer begins the watch and StopTimer ends it and hides
 * the hint; in between, any touch hides the hint and restarts the count. The hint object is made
 * when first needed and then reused.
 */
namespace Game;

/// <summary>Shows how to drag when nobody has touched anything for a while.</summary>
public sealed class DragAnimationTimer : Component
{
    private const float idleToShowSeconds = 15;

    private const float StickAtRest = 0.1f;

    private DragAnimation? dragAnimation;
    private Routine? timer;
    private bool isShown;

    public required Template dragAnimationPrefab { get; init; }

    /// <summary>The gesture that leads on now.</summary>
    public string TriggerName { get; set; } = "ToDeck";

    /// <summary>The aim goes against the hand, and the gesture with it.</summary>
    public bool IsTurned { get; set; }

    public void StartTimer(bool immediatelyActive)
    {
        // Ends an earlier watch, so two never run side by side, and clears isShown for the new
        // one.
        StopTimer();
        timer = Start(Watch(immediatelyActive ? 0 : idleToShowSeconds));
    }

    public void StopTimer()
    {
        timer?.Stop();
        ActiveDragAnimation(false);
    }

    /// <summary>Shows or hides the hint.</summary>
    public void ActiveDragAnimation(bool isActive)
    {
        isShown = isActive;
        if (!isActive)
        {
            dragAnimation.Alive()?.Hide();
            return;
        }
        // The position is read only when the hint is made; later showings reuse the object.
        if (!dragAnimation.Exists)
        {
            var hint = Scenes.Add(dragAnimationPrefab(), Object.Position);
            hint.LocalScale = new(1.3f);
            dragAnimation = hint.Get<DragAnimation>()!;
        }
        // Name and turn are read only here, so a change made while the hint is visible waits for
        // the next showing.
        dragAnimation.SetTrigger(TriggerName, IsTurned);
    }

    /// <summary>Whether the player does anything with the devices of the chosen control scheme.</summary>
    public static bool IsAnyPointerActive() => GameDataManager.instance.Controls.InForce switch
    {
        eSelectInputType.Controller => IsControllerActive(),
        eSelectInputType.Keyboard => Input.IsAnyKeyHeld,
        eSelectInputType.Mouse => Input.PointerHeld,
        _ => IsControllerActive() || Input.IsAnyKeyHeld || Input.PointerHeld,
    };

    private static bool IsControllerActive()
    {
        if (Input.Pad == PadKind.None) return false;
        if (Leans(Input.LeftStick) || Leans(Input.RightStick) || Math.Max(Input.LeftTrigger, Input.RightTrigger) > StickAtRest) return true;
        return Input.IsAnyPadButtonHeld;

        // The larger axis decides, not the length: a stick at (0.08, 0.08) counts as resting.
        static bool Leans(Vector2 stick) => Math.Max(Math.Abs(stick.X), Math.Abs(stick.Y)) > StickAtRest;
    }

    private Steps Watch(float wait)
    {
        for (var idle = 0f; ; idle += Time.RealDelta)
        {
            if (IsAnyPointerActive())
            {
                idle = 0;
                if (isShown)
                {
                    ActiveDragAnimation(false);
                    // A wait of 0 holds only until the hint has been seen and dismissed; from then
                    // on it takes 15 idle seconds. A touch before the first showing leaves the 0,
                    // so the hint comes as soon as the player lets go.
                    wait = idleToShowSeconds;
                }
            }
            else if (!isShown && idle >= wait)
            {
                ActiveDragAnimation(true);
            }
            yield return Wait.Frame;
        }
    }
}
