/*
 * Assembles the scene objects of the ball: the player's shot, the ward's version and the distance
 * label. Ball hands the same component instances both to the object tree and to ShotputProjectile,
 * which drives them in flight and in the fall. It passes DistanceLabel as a template, so each
 * Initialise of the projectile builds a label of its own.
 */
namespace Game;

/// <summary>Pebble's ball, in his hands and in those of a ward, and what it does where it strikes.</summary>
public static class Balls
{
    /// <summary>
    /// The first is for blows to reflective walls, the second for the strike on the ground, the one
    /// set to attack enemies.
    /// </summary>
    private const float ImpactRadius = 0.9f, LandingRadius = 1.6f;

    public static SceneObject Ball()
    {
        var body = new CircleCollider(Shots.BodyRadius);
        var picture = Shots.Picture("shot-ball");
        var collector = Shots.Collector();
        var lasting = Shots.Trail(0.35f, Color.Hex("#d6d2e080"), Color.Hex("#d6d2e000"));
        // The particles wait until the fall starts them. At 50 a second, each living 0.16 seconds,
        // about 8 are seen at once.
        var (spin, tumbling) = (new Spin(), Tumbling());
        // Spin turns the parent, while the flash of a bounce shakes the scale of the Picture child
        // alone.
        var seen = new SceneObject("Spinning")
        {
            Components = [spin],
            Children = [new("Picture") { Components = [picture] }, new("Tumbling") { Components = [tumbling] }],
        };
        return Shots.Shot("Ball", seen, collector, Shots.Reach(0.25f), lasting, body, new ProjectileTouchHandler(), new ShotputProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            startShotputSprite = picture,
            spin = spin,
            shotputSpinEff = tumbling,
            shotputSpinSnd = new("ballFall"),
            distanceLabel = DistanceLabel,
            explosionFactory = new CircleExplosion { circleExplosion = Blasts.Impact, radius = ImpactRadius, hasIndicator = true },
            attackEnemyExplosionFactory = new CircleExplosion { circleExplosion = Blasts.Landing, radius = LandingRadius, canAttackEnemy = true },
            detachChildParent = lasting,
            reflectionPrefab = Flares.Bounce,
            explosionPrefab = Blows.Shot,
        });
    }

    /// <summary>
    /// Has no ShotputProjectile to change its spin, so it keeps the default of one turn per second.
    /// </summary>
    public static SceneObject WardBall() => Shots.OfWard("Ball", new("Spinning")
    {
        Components = [new Spin()],
        Children = [new("Picture") { Components = [Shots.Picture("shot-ball")] }],
    }, Shots.Trail(0.3f, Color.Hex("#d6d2e080"), Color.Hex("#d6d2e000")));

    public static SceneObject DistanceLabel()
    {
        var text = new Label { Style = TextStyles.Distance, Wraps = false, FitsText = true };
        // ShotputDistanceUI adds the point at the ball first, so the line narrows from there
        // towards the label.
        var line = new Line
        {
            Picture = Assets.Picture("fx-dash"),
            IsInWorld = true,
            StartWidth = 0.04f,
            EndWidth = 0.025f,
            Color = Color.White.WithAlpha(0.9f),
            SortingLayer = SortingLayers.DeckProjectile,
            Order = -1,
        };
        // The Rect is required: ShotputDistanceUI reads its bounds to keep the label clear of the
        // ball.
        return new("Distance")
        {
            Rect = new(),
            Components = [new Canvas(CanvasKind.World) { SortingLayer = SortingLayers.UI }, text, new ShotputDistanceUI { distanceText = text, connectorLine = line }],
            Children = [new("Line") { Components = [line] }],
        };
    }

    /// <summary>The ball turns too fast to be seen: a blur of stone.</summary>
    private static Particles Tumbling() => new()
    {
        PlaysAtOnce = false,
        Pictures = [Assets.Picture("shot-ball")],
        SortingLayer = SortingLayers.DeckProjectile,
        Loops = true,
        Rate = 50,
        StaysBehind = true,
        Life = 0.16f,
        Size = 0.5f,
        Growth = 0.7f,
        Angle = (0, 360),
        Gradient = new(Color.White, Color.Clear),
    };
}
