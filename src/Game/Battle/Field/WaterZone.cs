namespace Game;

/// <summary>The water on the field: it weakens the wards that lie in it.</summary>
public sealed class WaterZone : Component
{
    private readonly HashSet<Scroll> detectedScrolls = [];

    public int weakensValue { get; init; } = 1;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Get<Scroll>() is { } scroll && detectedScrolls.Add(scroll)) scroll.FallWater(weakensValue, weakensValue);
    }

    /// <summary>A ward that wanders out of the water stays wet; only one that has gone is forgotten.</summary>
    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Get<Scroll>() is not { } scroll || scroll is { Exists: true, Object.ActiveInTree: true } || !detectedScrolls.Remove(scroll)) return;
        if (scroll.Exists) scroll.RiseWater(weakensValue, weakensValue);
    }
}
