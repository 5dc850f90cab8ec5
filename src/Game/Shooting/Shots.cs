namespace Game;

/// <summary>Everything that flies: the shots of the pupils, and those of their wards.</summary>
public static class Shots
{
    /// <summary>The solid body of a shot. What it takes wards with is larger.</summary>
    internal const float BodyRadius = 0.05f;

    public static SceneObject Arrow()
    {
        var (body, picture, collector, trail) = (new CircleCollider(BodyRadius), Picture("shot-arrow"), Collector(), Trail(0.1f));
        return Shot("Arrow", Seen(picture, -0.35f), collector, Reach(0.15f), trail, body, new ArrowProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            arrowSpriteRenderer = picture,
            trail = trail.GetInChildren<Trail>()!,
            detachChildParent = trail,
            reflectionPrefab = Flares.Bounce,
            explosionPrefab = Blows.Shot,
        });
    }

    public static SceneObject Slash()
    {
        // The slash grows, and a body of no size stays as it was when the line was drawn. What the blade touches is taken.
        var (body, picture, collector, trail) = (new CircleCollider(0), Picture("shot-slash"), Collector(), SlashTrail());
        return Shot("Slash", Seen(picture), collector, new BoxCollider(new(0.3f, 0.95f)) { IsTrigger = true }, trail, body, new SwordAuraProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            spriteRenderer = picture,
            detachChildParent = trail,
            reflectionPrefab = Flares.Bounce,
            explosionPrefab = Blows.Shot,
        });
    }

    /// <summary>The arrow of an enemy; it takes wards as well.</summary>
    public static SceneObject EnemyArrow()
    {
        var (body, picture, collector, trail) = (new CircleCollider(BodyRadius), Picture("shot-arrow"), Collector(), Trail(0.1f, Color.Hex("#c9a6ffb0"), Color.Hex("#8a5f9c00")));
        return Shot("Arrow of an enemy", Seen(picture, -0.35f), collector, Reach(0.15f), trail, body, new EnemyArrowProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            detachChildParent = trail,
            reflectionPrefab = Flares.Bounce,
        });
    }

    public static SceneObject WardArrow() => OfWard("Arrow", Seen(Picture("shot-arrow")), Trail(0.1f));
    public static SceneObject WardSlash() => OfWard("Slash", Seen(Picture("shot-slash")), SlashTrail());

    /// <summary>A feather of a shot that split.</summary>
    public static SceneObject Splinter()
    {
        var (body, picture, trail) = (new CircleCollider(BodyRadius), Picture("shot-arrow"), Trail(0.05f));
        var collector = new SplitCollectTrigger { CollectionType = eCollectionSource.SplitProjectileHit };
        return Shot("Splinter", Seen(picture), collector, Reach(0.15f), trail, body, new SplitProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            detachChildParent = trail,
            reflectionPrefab = Flares.Bounce,
        });
    }

    /// <summary>The shot of a ward, which flies straight to its target.</summary>
    /// <param name="landing">What is seen where it strikes; else the same as of a pupil's own shot.</param>
    internal static SceneObject OfWard(string name, SceneObject seen, SceneObject lasting, Template? landing = null) => new(name)
    {
        Layer = Layers.Projectile,
        Components =
        [
            new Body(),
            new CircleCollider(BodyRadius) { ExcludedLayers = Layers.Mask(Layers.Character) },
            new DeckProjectile { detachChildParent = lasting, explosionPrefab = landing ?? Blows.Shot, extraAttackFXPrefab = landing ?? Blows.Shot },
        ],
        Children = [lasting, seen],
    };

    /// <summary>A shot that takes the wards within its reach.</summary>
    internal static SceneObject Shot(string name, SceneObject seen, CollectTrigger collector, Collider reach, SceneObject lasting, params Component[] components) => new(name)
    {
        Layer = Layers.Projectile,
        Components = [new Body(), .. components],
        Children =
        [
            lasting,
            seen,
            new("Collector")
            {
                Tag = Tags.CollectTrigger,
                Layer = Layers.Projectile,
                Components = [collector, reach],
            },
        ],
    };

    internal static Collider Reach(float radius) => new CircleCollider(radius) { IsTrigger = true };

    internal static Sprite Picture(string name) => new(name) { SortingLayer = SortingLayers.DeckProjectile };

    internal static CollectTrigger Collector() => new() { CollectionType = eCollectionSource.DirectProjectileHit };

    /// <summary>The holder of what stays when the shot has gone.</summary>
    internal static SceneObject Trail(float width) => Trail(width, Color.Hex("#fff2c4b0"), Color.Hex("#ffd26e00"));

    internal static SceneObject Trail(float width, Color from, Color to) => new("Lasting")
    {
        Children = [new("Trail") { Components = [new Trail { SortingLayer = SortingLayers.DeckProjectile, StartWidth = width, Gradient = new(from, to) }] }],
    };

    private static SceneObject SlashTrail() => Trail(0.8f, Color.Hex("#f0705a90"), Color.Hex("#d4432f00"));

    private static SceneObject Seen(Sprite picture, float x = 0) => new("Picture") { LocalPosition = new(x, 0), Components = [picture] };
}
