namespace Engine.Tests;

/// <summary>A game whose pictures can be looked at: what was drawn, in which order, and where.</summary>
internal sealed class Stage : IDisposable
{
    public Session Session { get; } = TestSession.New();

    /// <summary>One unit wide and high.</summary>
    public Picture Square { get; } = new(new Texture(100, 100), new Vector2(0.5f));

    /// <summary>A sprite that is known by the amount of red in its colour.</summary>
    public Sprite Sprite(int name, int layer = 0, int order = 0) =>
        new(Square) { Color = new Color(name / 255f, 0, 0), SortingLayer = layer, Order = order };

    public SceneObject Add(Vector2 place, params Component[] components) => Session.Scenes.Add(new SceneObject { Components = components }, place);

    /// <summary>The names of the sprites, back to front.</summary>
    public int[] Drawn()
    {
        var corners = Session.Screen.Compose().Vertices;
        var names = new int[corners.Length / 4];
        for (var i = 0; i < names.Length; i++) names[i] = (int)(corners[i * 4].Color & 255);
        return names;
    }

    /// <summary>The middles of all quads, in the world.</summary>
    public Vector2[] Places(float share = 1)
    {
        var corners = Session.Screen.Compose(share).Vertices;
        var places = new Vector2[corners.Length / 4];
        for (var i = 0; i < places.Length; i++) places[i] = Session.Screen.ToWorld((corners[i * 4].Place + corners[i * 4 + 2].Place) / 2);
        return places;
    }

    public void Dispose() => Session.Dispose();
}
