namespace Game;

/// <summary>Paints the way of a shot, dab by dab, with a star wherever it turns.</summary>
public sealed class PathPicture : Component
{
    private const float DabDistance = 0.34f;

    /// <summary>The line begins at the tip of the drawn arrow.</summary>
    private const float ArrowLength = 1.2f;

    /// <summary>What is left of the dabs' size and cover at the end of the line.</summary>
    private const float Rest = 0.6f;
    private const float FaintAlpha = 0.3f;
    private const int MostMarks = 3;

    private static readonly Color enemyColor = Color.Hex("#ff8a6b"), markColor = new(1, 0, 0, 0.3f);

    private readonly Line line = new()
    {
        Picture = Assets.Picture("fx-dab"),
        SortingLayer = SortingLayers.DeckProjectile,
        IsInWorld = true,
        StartWidth = DabDistance,
        EndWidth = DabDistance * Rest,
        Gradient = new(Color.White, Color.White.WithAlpha(Rest)),
    };
    private readonly List<Sprite> stars = [], marks = [];

    /// <param name="contacts">With how many of the points after the first the shot touches something.</param>
    public void Show(IReadOnlyList<Vector2> points, int contacts, PathLook look)
    {
        line.Color = (look == PathLook.OnEnemy ? enemyColor : Color.White).WithAlpha(look == PathLook.Faint ? FaintAlpha : 1);
        line.Points.Clear();
        line.Points.AddRange(points);
        if (points.Count > 1) line.Points[0] += Vector2.Normalize(points[1] - points[0]) * Math.Min(ArrowLength, Vector2.Distance(points[0], points[1]));
        for (var i = 0; i < contacts; i++) Put(stars, i, "fx-bounce", points[i + 1], 1, line.Color);
        HideFrom(stars, contacts);
    }

    /// <summary>Puts circles where the shot will strike a wall. None with a radius of 0.</summary>
    public void MarkWalls(IReadOnlyList<Vector2> places, float radius)
    {
        var count = radius > 0 ? Math.Min(places.Count, MostMarks) : 0;
        for (var i = 0; i < count; i++) Put(marks, i, "fx-circle", places[i], radius, markColor);
        HideFrom(marks, count);
    }

    public void Hide()
    {
        line.Points.Clear();
        HideFrom(stars, 0);
        HideFrom(marks, 0);
    }

    protected override void OnCreate() => Object.Add(line);

    private void Put(List<Sprite> sprites, int index, string picture, Vector2 place, float size, Color color)
    {
        if (index == sprites.Count)
        {
            sprites.Add(new Sprite(picture) { SortingLayer = SortingLayers.DeckProjectile });
            Object.Add(new SceneObject(picture) { Components = [sprites[index]] });
        }
        var sprite = sprites[index];
        sprite.Color = color;
        sprite.Object.Position = place;
        sprite.Object.LocalScale = new(size);
        sprite.Object.Active = true;
    }

    private static void HideFrom(List<Sprite> sprites, int first)
    {
        for (var i = first; i < sprites.Count; i++) sprites[i].Object.Active = false;
    }
}

/// <summary>What the line says of the shot: faint for one too weak to fly straight.</summary>
public enum PathLook { Normal, OnEnemy, Faint }
