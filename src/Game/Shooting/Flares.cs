namespace Game;

/// <summary>The short lights of shots and strikes.</summary>
public static class Flares
{
    public static SceneObject Bounce() => Make("fx-bounce", Color.White, 0.4f, 1.3f, 0.3f);
    public static SceneObject Hit() => Make("fx-bounce", Color.Hex("#ffb27a"), 0.8f, 2.4f, 0.35f);
    public static SceneObject Launch() => Make("fx-halo", Color.White, 0.1f, 0.5f, 0.3f);

    public static SceneObject Blast() => Make("fx-bounce", Color.Hex("#ffd26e"), 1.2f, 4.5f, 0.45f);
    public static SceneObject Venom() => Make("fx-bounce", Color.Hex("#86b03c"), 1, 3.2f, 0.45f);
    public static SceneObject Lightning() => Make("fx-bounce", Color.Hex("#a9d8ff"), 5, 1.5f, 0.3f);

    private static SceneObject Make(string picture, Color color, float from, float to, float time) => new(picture)
    {
        Components = [new Sprite(picture) { Color = color, SortingLayer = SortingLayers.DeckProjectile }, new Flare(from, to, time)],
    };
}
