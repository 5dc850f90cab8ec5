namespace Engine;

/// <summary>Calls back when its object has been held for half a second of game time without letting go or moving off.</summary>
public sealed class LongPress(Action held) : Component
{
    public float Seconds { get; init; } = 0.5f;
    public Action Held { get; } = held;
}
