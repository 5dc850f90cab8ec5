namespace Game;

/// <summary>A ghost on the field: shots bounce off it, and it is gone after the first.</summary>
public sealed class Ghost : SpawnableItem
{
    /// <summary>The body from which shots bounce.</summary>
    public required Collider reflectiveCollider { get; init; }

    /// <summary>One of them is shown, never the last.</summary>
    public required Picture[] ghostSprites { get; init; }
    public AudioClip? ghostDissolveSnd { get; init; }
}
