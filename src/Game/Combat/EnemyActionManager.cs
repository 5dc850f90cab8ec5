namespace Game;

/// <summary>Makes the icons that show what enemies intend.</summary>
public sealed class EnemyActionManager : Component
{
    public required Template actionItem { get; init; }
}
