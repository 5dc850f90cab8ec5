namespace Game;

/// <summary>Lets a list fold out downwards when it is opened.</summary>
public sealed class Unfolding : Component
{
    protected override void OnEnable()
    {
        Object.LocalScale = new(1, 0);
        Object.ScaleYTo(1, 0.15f).OnRealTime();
    }
}
