namespace Game;

/// <summary>The template of a relic that is there to be seen, and tells what it does.</summary>
public static class DrawnRelic
{
    public static SceneObject Make(RelicSO relic, float size)
    {
        var handler = new DescriptionHandler();
        handler.Explain(() => [relic.Explanation]);
        return new(relic.CodeName)
        {
            Rect = new() { SizeBeyondAnchors = new(size) },
            Components = [new Image(relic.SpawnSprite) { KeepsShape = true }, handler, new FocusableDescription(), new UIButtonAnimation()],
        };
    }
}
