/*
 * Assembles flasks and drops as scene objects, and maps each kind to its picture, colour, splash
 * and way of bursting. Thrown gives the player's flask a PotionProjectile with the factory from
 * Burst; OfWard makes only the look and the trail, and Spare makes a target for SupportPotion,
 * which asks Burst for a factory when it is set off. Colliders, sprites and trails are made first
 * and then used twice, in the object tree and as references of the component that steers them, so
 * both places must get the same instance.
 */
namespace Game;

/// <summary>Clover's flasks: those she throws, those that lie spare on the field, and what flies out of them.</summary>
public static class Flasks
{
    /// <summary>The size of a flask in the air, of that on the drawing.</summary>
    private const float ThrownSize = 0.8f;

    /// <summary>The neck of a flask points up on the drawing.</summary>
    private const float MouthAngle = 90;

    /// <summary>
    /// ColorOf ties these to the kinds: red for Cross, blue for Spread, gold for Circle. They
    /// colour trails, drops and rays, and PotionWeaponBehavior tints the flask in hand with them.
    /// </summary>
    public static readonly Color Red = Color.Hex("#ff8368"), Blue = Color.Hex("#7fb0ff"), Gold = Color.Hex("#ffd26e");

    public static SceneObject Cross() => Thrown(ePotionType.Cross);
    public static SceneObject Spread() => Thrown(ePotionType.Spread);
    public static SceneObject Circle() => Thrown(ePotionType.Circle);

    public static SceneObject WardCross() => OfWard(ePotionType.Cross);
    public static SceneObject WardSpread() => OfWard(ePotionType.Spread);
    public static SceneObject WardCircle() => OfWard(ePotionType.Circle);

    /// <summary>
    /// Burst hands over this method itself, not a finished drop, so it must take no arguments and
    /// the colour is fixed here. There is no gold drop, because the circle bursts through
    /// Blasts.Circle and throws no projectile.
    /// </summary>
    public static SceneObject RedDrop() => Drop(Red);
    public static SceneObject BlueDrop() => Drop(Blue);

    /// <summary>A flask on the field. Its kind is chosen when it lies there.</summary>
    public static SceneObject Spare()
    {
        // Starts without a picture; SupportPotion.SetPotionType fills it in once the kind is
        // known.
        var picture = new Sprite();
        var seen = new SceneObject("Picture") { Components = [picture] };
        // Its rotation is handed to the explosion as the direction. A spare flask that lies
        // unturned therefore bursts upwards.
        var mouth = new SceneObject("Mouth") { LocalRotation = MouthAngle };
        var (edge, animator, tooltip) = (new CircleCollider(SupportPotion.Radius) { IsTrigger = true }, new Animator(), new DescriptionHandler());
        return new("Spare flask")
        {
            Layer = Layers.Spawnable,
            Components =
            [
                new Body { Kind = BodyKind.Kinematic },
                edge,
                animator,
                new SupportPotion { picture = seen, spawnSpriteRenderer = picture, collider2d = edge, animator = animator, DescHandler = tooltip, potionMouth = mouth },
            ],
            Children = [seen, mouth, Wards.FieldTooltip(tooltip)],
        };
    }

    /// <summary>
    /// The name follows the enum member, so Cross gives "item-flask-cross". Renaming a member or
    /// adding one needs a picture to match.
    /// </summary>
    public static Picture PictureOf(ePotionType type) => Assets.Picture("item-flask-" + type.ToString().ToLowerInvariant());

    /// <summary>
    /// Circle has no arm of its own here, nor in SplashOf and Burst. A new kind would silently look
    /// and burst like the circle until all three get an arm for it.
    /// </summary>
    public static Color ColorOf(ePotionType type) => type switch
    {
        ePotionType.Cross => Red,
        ePotionType.Spread => Blue,
        _ => Gold,
    };

    public static Template SplashOf(ePotionType type) => type switch
    {
        ePotionType.Cross => Flares.RedSplash,
        ePotionType.Spread => Flares.BlueSplash,
        _ => Flares.GoldSplash,
    };

    /// <param name="indicator">Shows beforehand where the brew will go.</param>
    public static ExplosionFactory Burst(ePotionType type, params Sprite[] indicator) => type switch
    {
        ePotionType.Cross => new CrossExplosion { projectile = RedDrop, hasIndicator = true, indicatorSprites = indicator },
        ePotionType.Spread => new SpreadExplosion { projectile = BlueDrop, hasIndicator = true, indicatorSprites = indicator },
        _ => new CircleExplosion { circleExplosion = Blasts.Circle, radius = 2.2f, hasIndicator = true, indicatorSprites = indicator },
    };

    private static SceneObject Thrown(ePotionType type)
    {
        // The trail is also passed as detachChildParent, so that it is left behind to fade when
        // the flask is destroyed.
        var (body, collector, lasting) = (new CircleCollider(Shots.BodyRadius), Shots.Collector(), Trace(type));
        var picture = new Sprite(PictureOf(type)) { SortingLayer = SortingLayers.DeckProjectile };
        // Indicator is lazy, so it is run once into an array. Going through it a second time would
        // build new objects, and the sprites given to the factory would not be those under the
        // mouth.
        SceneObject[] indicator = [.. Indicator(type)];
        var mouth = new SceneObject("Mouth") { LocalRotation = MouthAngle, Children = indicator };
        var seen = Spinning(picture);
        // The mouth hangs under the object that carries Spin, so the burst goes where the neck
        // points at that moment: with that object turned by 30 degrees, the mouth stands at 120.
        seen.Add(mouth);
        return Shots.Shot("Flask", seen, collector, Shots.Reach(0.15f), lasting, body, new ProjectileTouchHandler(), new PotionProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            spriteRenderer = picture,
            potionMouth = mouth,
            potionFactory = Burst(type, [.. indicator.Select(static part => part.Get<Sprite>()!)]),
            detachChildParent = lasting,
            reflectionPrefab = Flares.Bounce,
            explosionPrefab = SplashOf(type),
        });
    }

    private static SceneObject OfWard(ePotionType type) =>
        Shots.OfWard("Flask", Spinning(new(PictureOf(type)) { SortingLayer = SortingLayers.DeckProjectile }), Trace(type));

    /// <summary>
    /// Only the inner picture is scaled. A mouth added to the outer object, with its indicators,
    /// keeps its full size.
    /// </summary>
    private static SceneObject Spinning(Sprite picture) => new("Spinning")
    {
        Components = [new Spin()],
        Children = [new("Picture") { LocalScale = new(ThrownSize), Components = [picture] }],
    };

    /// <summary>
    /// The collector counts as an explosion's, not as a thrown shot's. SupportPotionTrigger.AddTo
    /// looks for this CollectTrigger and hangs itself on its object, which lets a drop set off
    /// spare flasks of its kind.
    /// </summary>
    private static SceneObject Drop(Color color)
    {
        var (body, collector) = (new CircleCollider(Shots.BodyRadius), new CollectTrigger { CollectionType = eCollectionSource.Explosion });
        var lasting = Shots.Trail(0.16f, color.WithAlpha(0.8f), color.WithAlpha(0));
        var seen = new SceneObject("Picture") { Components = [new Sprite("shot-drop") { Color = color, SortingLayer = SortingLayers.DeckProjectile }] };
        return Shots.Shot("Drop", seen, collector, Shots.Reach(0.15f), lasting, body, new ChildProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            detachChildParent = lasting,
            reflectionPrefab = Flares.Bounce,
            explosionPrefab = Blows.Shot,
        });
    }

    private static IEnumerable<SceneObject> Indicator(ePotionType type)
    {
        // Angles are relative to the mouth. With the mouth at 90 degrees, the rays of Spread stand
        // at 75, 90 and 105.
        var (picture, angles) = type switch
        {
            ePotionType.Cross => ("fx-ray", new[] { 0, 90, 180, 270 }),
            ePotionType.Spread => ("fx-ray", [-15, 0, 15]),
            _ => ("fx-circle", [0]),
        };
        // Inactive at first, as the indicator is asked for only when the player touches the flask.
        // Order -1 keeps it behind the flask.
        return angles.Select(angle => new SceneObject("Indicator")
        {
            Active = false,
            LocalRotation = angle,
            Components = [new Sprite(picture) { Color = type == ePotionType.Circle ? Color.White : ColorOf(type), SortingLayer = SortingLayers.DeckProjectile, Order = -1 }],
        });
    }

    /// <summary>What the flask spills on its way.</summary>
    private static SceneObject Trace(ePotionType type)
    {
        var lasting = Shots.Trail(0.1f, ColorOf(type).WithAlpha(0.5f), ColorOf(type).WithAlpha(0));
        // The drops hang on the trail's object, so they are left behind with it instead of
        // vanishing with the flask. At 16 a second and at most 0.6 seconds of life, about ten are
        // seen at once at the most.
        lasting.Add(new SceneObject("Drops")
        {
            Components =
            [
                new Particles
                {
                    Pictures = [Assets.Picture("fx-drop")],
                    Color = ColorOf(type),
                    SortingLayer = SortingLayers.DeckProjectile,
                    Loops = true,
                    Rate = 16,
                    StaysBehind = true,
                    Area = new(0.15f),
                    Speed = (0, 0.4f),
                    Pull = new(0, -3),
                    Life = (0.3f, 0.6f),
                    Size = (0.06f, 0.14f),
                    Growth = 0.4f,
                },
            ],
        });
        return lasting;
    }
}
