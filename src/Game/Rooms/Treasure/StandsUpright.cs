namespace Game;

/// <summary>What lies in a thing stays upright, however the thing rolls.</summary>
public sealed class StandsUpright : Component
{
    protected override void OnLateUpdate()
    {
        foreach (var child in Object.Children) child.Rotation = 0;
    }
}
