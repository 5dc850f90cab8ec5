/*
 * Builds the scene objects of the obstacles. Hard and Soft both go through Make, which creates the
 * parts, passes them to the obstruction's constructor in an ObstacleBody and assembles the object
 * around them. They differ in the wall: Hard gives one to the body and hangs it on a child, Soft
 * passes null. Obstruction reads that difference to decide what may strike it. InkBlot skips Make
 * and has neither edge nor tooltip.
 */
namespace Game;

/// <summary>Things in the fog that stand in the way of shots, or are better left alone.</summary>
public static class Obstacles
{
    public static SceneObject PaperGhost() => Hard("Paper Ghost", static body => new Ghost(body));
    public static SceneObject OldUmbrella() => Hard("Old Umbrella", static body => new Ghost(body));
    public static SceneObject Eddy() => Hard("Eddy", static body => new SwirlObstruction(body));
    public static SceneObject Boulder() => Hard("Boulder", static body => new RockObstruction(body));
    public static SceneObject SorryHeart() => Soft("Sorry Heart", static body => new DiseasedHeartObstruction(body));
    public static SceneObject WeepingMask() => Soft("Weeping Mask", static body => new SorrowAndJoyObstruction(body));

    /// <summary>It has no edge, so nothing ever meets it.</summary>
    public static SceneObject InkBlot()
    {
        var (sprite, animator) = (new Sprite(), new Animator());
        var seen = new SceneObject("Picture") { Components = [sprite] };
        return new("Ink Blot") { Components = [animator, new DarknessObstruction(new(seen, sprite, animator))], Children = [seen] };
    }

    public static SceneObject WeddingLight()
    {
        // The light has to be built first, because the tracking component needs a reference to it.
        // The circle of reach sits on a child, apart from the edge that is struck.
        var light = Hard("Wedding Light", static body => new FoxFireObstruction(body));
        var reach = new CircleCollider(FoxFireTracking.Reach) { IsTrigger = true };
        light.Add(new SceneObject("Reach") { Components = [reach, new FoxFireTracking { Light = light.Get<FoxFireObstruction>()! }] });
        return light;
    }

    /// <summary>Shots bounce off it.</summary>
    private static SceneObject Hard(string name, Func<ObstacleBody, Obstruction> make)
    {
        // The same collider goes into the body and onto the child below, so that the obstruction
        // can resize it with its edge and switch it off when it dissolves.
        var wall = new CircleCollider(1);
        var obstacle = Make(name, wall, make);
        // A child of its own, since the layer belongs to the object: the obstacle is on Spawnable,
        // its wall on Reflective.
        obstacle.Add(new SceneObject("Wall") { Layer = Layers.Reflective, Components = [wall] });
        return obstacle;
    }

    /// <summary>Shots fly through it.</summary>
    private static SceneObject Soft(string name, Func<ObstacleBody, Obstruction> make) => Make(name, null, make);

    private static SceneObject Make(string name, CircleCollider? wall, Func<ObstacleBody, Obstruction> make)
    {
        // Made ahead of the object, because the obstruction's constructor takes them from the body
        // at once.
        var (edge, sprite, animator, tooltip) = (new CircleCollider(1) { IsTrigger = true }, new Sprite(), new Animator(), new DescriptionHandler());
        var seen = new SceneObject("Picture") { Components = [sprite] };
        return new(name)
        {
            Layer = Layers.Spawnable,
            Components = [new Body { Kind = BodyKind.Kinematic }, edge, animator, make(new(seen, sprite, animator) { Edge = edge, Wall = wall, Tooltip = tooltip })],
            Children = [seen, Wards.FieldTooltip(tooltip)],
        };
    }
}

/// <summary>What the template has made for an obstacle.</summary>
public sealed record ObstacleBody(SceneObject Picture, Sprite Sprite, Animator Animator)
{
    /// <summary>What is struck, and what keeps other things away.</summary>
    public CircleCollider? Edge { get; init; }

    /// <summary>From which shots bounce.</summary>
    public CircleCollider? Wall { get; init; }
    public DescriptionHandler? Tooltip { get; init; }
}
