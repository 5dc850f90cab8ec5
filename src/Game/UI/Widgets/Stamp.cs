namespace Game;

/// <summary>Falls on whatever it lies on, as soon as it appears.</summary>
public sealed class Stamp : Component
{
    protected override void OnEnable()
    {
        Object.LocalScale = new(2);
        Object.ScaleTo(1, 0.15f).OnRealTime();
    }
}
