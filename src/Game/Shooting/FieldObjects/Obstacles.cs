namespace Game;

/// <summary>Things in the fog that stand in the way of shots, or are better left alone.</summary>
public static class Obstacles
{
    public static SceneObject PaperGhost() => Hard("Paper Ghost", static body => new Ghost(body));
    public static SceneObject OldUmbrella() => Hard("Old Umbrella", static body => new Ghost(body));
    public static SceneObject Eddy() => Hard("Eddy", static body => new SwirlObstruction(body));
    public static SceneObject Boulder() => Hard("Boulder", static body => new RockObstruction(body));
    public static SceneObject SorryHeart() => Soft("Sorry Heart", static body => new DiseasedHeartObstruction(body));

    /// <summary>Shots bounce off it.</summary>
    private static SceneObject Hard(string name, Func<ObstacleBody, Obstruction> make)
    {
        var wall = new CircleCollider(1);
        var obstacle = Make(name, new CircleCollider(1) { LetsPass = true }, wall, make);
        obstacle.Add(new SceneObject("Wall") { Layer = Layers.Reflective, Components = [wall] });
        return obstacle;
    }

    /// <summary>Shots fly through it.</summary>
    private static SceneObject Soft(string name, Func<ObstacleBody, Obstruction> make) =>
        Make(name, new CircleCollider(1) { IsTrigger = true, LetsPass = true }, null, make);

    private static SceneObject Make(string name, CircleCollider edge, CircleCollider? wall, Func<ObstacleBody, Obstruction> make)
    {
        var (sprite, animator, tooltip) = (new Sprite(), new Animator(), new DescriptionHandler());
        var seen = new SceneObject("Picture") { Components = [sprite] };
        return new(name)
        {
            Layer = Layers.Spawnable,
            Components = [new Body { Kind = BodyKind.Kinematic }, edge, animator, make(new(seen, sprite, animator, edge, wall, tooltip))],
            Children = [seen, Wards.FieldTooltip(tooltip)],
        };
    }
}

/// <summary>What the template has made for an obstacle.</summary>
/// <param name="Edge">What is struck, and what keeps other things away.</param>
/// <param name="Wall">From which shots bounce; soft ones have none.</param>
public sealed record ObstacleBody(SceneObject Picture, Sprite Sprite, Animator Animator, CircleCollider Edge, CircleCollider? Wall, DescriptionHandler Tooltip);
