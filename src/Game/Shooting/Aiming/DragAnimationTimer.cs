namespace Game;

/// <summary>Shows how to drag when nobody has touched anything for a while.</summary>
public sealed class DragAnimationTimer : Component
{
    public required Template dragAnimationPrefab { get; init; }
    public float idleToShowSeconds { get; init; } = 15;
    public bool pauseWhenTimeScaleZero { get; init; } = true;

    public void StartTimer(bool immediatelyActive) => throw new NotImplementedException();

    public void StopTimer() => throw new NotImplementedException();

    /// <summary>Shows or hides the hint.</summary>
    public void ActiveDragAnimation(bool isActive) => throw new NotImplementedException();

    /// <summary>Whether the player does anything with the devices of the chosen control scheme.</summary>
    public bool IsAnyPointerActive() => throw new NotImplementedException();

    public bool IsMouseOrTouchActive() => throw new NotImplementedException();
    public bool IsKeyboardActive() => throw new NotImplementedException();
    public bool IsControllerActive() => throw new NotImplementedException();
}
