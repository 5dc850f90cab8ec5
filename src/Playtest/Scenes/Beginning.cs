namespace Playtest;

/// <summary>Does something when its scene starts.</summary>
public sealed class Beginning(Action action) : Component
{
    protected override void OnStart() => action();
}
