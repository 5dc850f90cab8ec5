namespace Game;

/// <summary>Paints the way of a shot, dab by dab, with a star wherever it turns.</summary>
public sealed class PathPicture : Component
{
    private const float DabDistance = 0.34f;

    /// <summary>What is left of the dabs' size and cover at the end of the line.</summary>
    private const float Left = 0.6f;

    private readonly List<Sprite> dabs = [], stars = [], marks = [];

    /// <summary>The colours of a line that ends on an enemy, and of the circles on the walls.</summary>
    public Color enemyColor { get; init; } = Color.Hex("#ff8a6b");
    public Color markColor { get; init; } = new(1, 0, 0, 0.3f);

    /// <summary>The cover of a line that is only hinted at.</summary>
    public float faintAlpha { get; init; } = 0.3f;

    public void Show(IReadOnlyList<Vector2> points, PathLook look)
    {
        var color = look == PathLook.OnEnemy ? enemyColor : Color.White;
        var cover = look == PathLook.Faint ? faintAlpha : 1;
        var length = 0f;
        for (var i = 1; i < points.Count; i++) length += Vector2.Distance(points[i - 1], points[i]);

        var count = 0;
        var walked = 0f;
        for (var i = 1; i < points.Count; i++)
        {
            var (from, way) = (points[i - 1], points[i] - points[i - 1]);
            var end = walked + way.Length();
            for (var at = (count + 1) * DabDistance; at < end; at = (count + 1) * DabDistance)
            {
                var size = float.Lerp(1, Left, at / length);
                Put(dabs, count++, "fx-dab", from + Vector2.Normalize(way) * (at - walked), size, color.WithAlpha(cover * size)).Object.Rotation = Angle.Of(way);
            }
            walked = end;
        }
        HideFrom(dabs, count);

        for (var i = 1; i < points.Count; i++) Put(stars, i - 1, "fx-bounce", points[i], 1, color.WithAlpha(cover));
        HideFrom(stars, points.Count - 1);
    }

    /// <summary>Puts circles where the shot will strike a wall. None with a radius of 0.</summary>
    public void MarkWalls(IReadOnlyList<Vector2> places, float radius)
    {
        var count = radius > 0 ? Math.Min(places.Count, 3) : 0;
        for (var i = 0; i < count; i++) Put(marks, i, "fx-circle", places[i], radius, markColor);
        HideFrom(marks, count);
    }

    public void Hide()
    {
        HideFrom(dabs, 0);
        HideFrom(stars, 0);
        HideFrom(marks, 0);
    }

    private Sprite Put(List<Sprite> sprites, int index, string picture, Vector2 place, float size, Color color)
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
        return sprite;
    }

    private static void HideFrom(List<Sprite> sprites, int first)
    {
        for (var i = Math.Max(0, first); i < sprites.Count; i++) sprites[i].Object.Active = false;
    }
}

/// <summary>What the line says of the shot: faint for one too weak to fly straight.</summary>
public enum PathLook { Normal, OnEnemy, Faint }
