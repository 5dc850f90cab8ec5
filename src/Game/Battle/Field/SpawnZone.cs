namespace Game;

/// <summary>The field: where items may lie, and the walls around it. All walls stand at the world's origin; their offsets are places.</summary>
public sealed class SpawnZone : Component
{
    /// <summary>The free margin inside the field, and the one that the largest ward needs to turn round.</summary>
    private const float padding = 0.6f, turningRoom = 0.8f;

    public enum WallSide { Left, Right, Top, Floor }

    /// <summary>The fog's. Its lower edge lies at the height 0.</summary>
    public Vector2 Size { get; init; } = new(14, 5);

    /// <summary>The walls along the field's sides, that throw shots back. The floor is the lower edge of the fog and stays as it is.</summary>
    public Dictionary<WallSide, BoxCollider> reflectiveColliders { get; init; } = [];

    /// <summary>The walls beyond the edges of the view, that end shots.</summary>
    public Dictionary<WallSide, BoxCollider> blockColliders { get; init; } = [];

    /// <summary>Items lie with their middle in here.</summary>
    public Bounds Places => Inner(padding);

    /// <summary>Any ward that is in here with its middle lies within the fog, however it turns.</summary>
    public Bounds TurningPlaces => Inner(turningRoom);

    private Bounds Area => Bounds.Around(Object.Position, Size);

    /// <summary>Fits the walls to the field and to the view.</summary>
    public void SetStage()
    {
        var view = Screen.Visible.Size;
        foreach (var (side, wall) in reflectiveColliders)
            if (side != WallSide.Floor) (wall.Size, wall.Offset) = Reflective(side, view);
        foreach (var (side, wall) in blockColliders) (wall.Size, wall.Offset) = Block(side, view);
    }

    public Vector2 RandomPosition() => RandomPositionWater(1);

    /// <summary>A place in the lower part of the field.</summary>
    public Vector2 RandomPositionWater(float fill)
    {
        var (low, high) = (Places.Min, Places.Max);
        var x = Rng.Range(low.X, high.X);
        return new(x, Rng.Range(low.Y, high.Y * fill));
    }

    private Bounds Inner(float margin) => new(Area.Min + new Vector2(margin), Area.Max - new Vector2(margin));

    private (Vector2 Size, Vector2 Offset) Reflective(WallSide side, Vector2 view) => side switch
    {
        WallSide.Top => (new(Size.X + 2, 1), new(Object.Position.X, Area.Max.Y + 0.5f)),
        WallSide.Left => (new(1, view.Y), new(-Size.X / 2 - 0.5f, 0)),
        _ => (new(1, view.Y), new(Size.X / 2 + 0.5f, 0)),
    };

    private static (Vector2 Size, Vector2 Offset) Block(WallSide side, Vector2 view) => side switch
    {
        WallSide.Left => (new(1, view.Y + 2), new(-view.X / 2 - 0.6f, 0)),
        WallSide.Right => (new(1, view.Y + 2), new(view.X / 2 + 0.6f, 0)),
        WallSide.Top => (new(view.X + 2.2f, 1), new(0, view.Y * 0.55f + 0.1f)),
        _ => (new(view.X + 32, 1), new(0, Stage.Ground - 0.5f)),
    };
}
