namespace Game;

/// <summary>The field: where items may lie, and the walls around it.</summary>
public sealed class SpawnZone : Component
{
    public enum WallSide { Left, Right, Top, Floor }

    public Sprite spawnZone { get; init; } = null!;
    public Fog? fog { get; init; }

    /// <summary>The walls along the field's sides, that throw shots back.</summary>
    public Dictionary<WallSide, BoxCollider> reflectiveColliders { get; init; } = [];

    /// <summary>The walls beyond the edges of the view, that end shots.</summary>
    public Dictionary<WallSide, BoxCollider> blockColliders { get; init; } = [];

    /// <summary>The free margin inside the field.</summary>
    public float padding { get; init; }

    public float minX { get; private set; }
    public float maxX { get; private set; }
    public float minY { get; private set; }
    public float maxY { get; private set; }

    public void SetStage() => throw new NotImplementedException();
    public Vector2 RandomPosition() => throw new NotImplementedException();

    /// <summary>A place in the lower part of the field.</summary>
    public Vector2 RandomPositionWater(float fill) => throw new NotImplementedException();
}
