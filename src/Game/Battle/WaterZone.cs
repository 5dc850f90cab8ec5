namespace Game;

/// <summary>The water on the field: it weakens the wards that lie in it.</summary>
public sealed class WaterZone : Component
{
    public int weakensValue { get; init; } = 1;
}
