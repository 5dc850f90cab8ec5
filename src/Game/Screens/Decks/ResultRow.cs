namespace Game;

/// <summary>Things side by side in the middle of the screen, as large as their number allows.</summary>
public sealed class ResultRow : Component
{
    private static readonly Vector2 cell = new(388, 500);

    private readonly GridLayout grid = new(cell);

    public static SceneObject Make(UIRect place)
    {
        var row = new ResultRow();
        return new("Row") { Rect = place, Components = [row, row.grid] };
    }

    /// <summary>Gives something a place. In it the thing can move and grow as it likes, and fades with the place.</summary>
    public SceneObject Add(SceneObject thing)
    {
        Object.Add(new SceneObject("Place") { Rect = new() { SizeBeyondAnchors = cell }, Components = [new CanvasGroup()], Children = [thing] });
        Arrange();
        return thing;
    }

    public void Remove(SceneObject thing)
    {
        thing.Parent!.Active = false;
        thing.Parent.Destroy();
        Arrange();
    }

    public void Clear()
    {
        foreach (var place in Object.Children) place.Active = false;
        foreach (var place in Object.Children) place.Destroy();
    }

    private void Arrange()
    {
        var count = 0;
        foreach (var place in Object.Children)
            if (place.Active) count++;
        var (scale, columns) = count switch
        {
            <= 3 => (1.16f, 3),
            <= 5 => (0.92f, 5),
            <= 12 => (0.74f, (count + 1) / 2),
            <= 27 => (0.5f, 9),
            _ => (0.4f, 11),
        };
        Object.LocalScale = new(scale);
        grid.Columns = columns;
    }
}
