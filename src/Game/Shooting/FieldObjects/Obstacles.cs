namespace Game;

/// <summary>Things in the fog from which shots bounce once.</summary>
public static class Obstacles
{
    public static SceneObject PaperGhost() => Make("item-ghost");
    public static SceneObject OldUmbrella() => Make("item-umbrella");

    private static SceneObject Make(string drawing)
    {
        var sprite = new Sprite(drawing);
        var seen = new SceneObject("Picture") { Components = [sprite] };
        var tooltip = new DescriptionHandler();
        var edge = new CircleCollider(1) { LetsPass = true };
        var wall = new CircleCollider(1);
        var animator = new Animator();
        return new(drawing)
        {
            Layer = Layers.Spawnable,
            Components =
            [
                new Body { Kind = BodyKind.Kinematic },
                edge,
                animator,
                new Ghost
                {
                    picture = seen,
                    spawnSpriteRenderer = sprite,
                    ghostSprites = [sprite.Picture!],
                    collider2d = edge,
                    reflectiveCollider = wall,
                    minStrength = 0, // it stands still, or the line of an aim would be wrong by the time the shot is there
                    maxStrength = 0,
                    animator = animator,
                    DescHandler = tooltip,
                    ghostDissolveSnd = new("ghostOut"),
                },
            ],
            Children = [seen, new("Wall") { Layer = Layers.Reflective, Components = [wall] }, Wards.FieldTooltip(tooltip)],
        };
    }
}
