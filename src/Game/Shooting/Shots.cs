namespace Game;

/// <summary>Everything that flies: the shots of the pupils, and those of their wards.</summary>
public static class Shots
{
    /// <summary>The way of a shot is traced for a point, so its solid body is hardly more.</summary>
    private const float BodyRadius = 0.05f;

    public static SceneObject Arrow()
    {
        var (body, picture, collector, trail) = (new CircleCollider(BodyRadius), Picture("shot-arrow"), Collector(), Trail(0.1f));
        return Shot("Arrow", picture, -0.35f, collector, 0.15f, trail, body, new ArrowProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            arrowSpriteRenderer = picture,
            detachChildParent = trail,
            reflectionPrefab = Flares.Bounce,
            explosionPrefab = Flares.Hit,
        });
    }

    public static SceneObject Slash()
    {
        var (body, picture, collector, trail) = (new CircleCollider(BodyRadius), Picture("shot-slash"), Collector(), Trail(0.3f));
        return Shot("Slash", picture, 0, collector, 0.3f, trail, body, new SwordAuraProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            spriteRenderer = picture,
            detachChildParent = trail,
            reflectionPrefab = Flares.Bounce,
            explosionPrefab = Flares.Hit,
        });
    }

    public static SceneObject WardArrow() => OfWard("shot-arrow");
    public static SceneObject WardSlash() => OfWard("shot-slash");

    /// <summary>A feather of a shot that split.</summary>
    public static SceneObject Splinter()
    {
        var (body, picture, trail) = (new CircleCollider(BodyRadius), Picture("shot-arrow"), Trail(0.05f));
        var collector = new SplitCollectTrigger { CollectionType = eCollectionSource.SplitProjectileHit };
        return Shot("Splinter", picture, 0, collector, 0.15f, trail, body, new SplitProjectile
        {
            collisionCol = body,
            collectTrigger = collector,
            detachChildParent = trail,
            reflectionPrefab = Flares.Bounce,
        });
    }

    private static SceneObject OfWard(string picture)
    {
        var trail = Trail(0.1f);
        return new(picture)
        {
            Layer = Layers.Projectile,
            Components =
            [
                new Body(),
                new CircleCollider(BodyRadius) { ExcludedLayers = Layers.Mask(Layers.Character) },
                new DeckProjectile { detachChildParent = trail, explosionPrefab = Flares.Hit, extraAttackFXPrefab = Flares.Hit },
            ],
            Children = [new("Picture") { Components = [Picture(picture)] }, trail],
        };
    }

    private static SceneObject Shot(string name, Sprite picture, float pictureX, CollectTrigger collector, float reach, SceneObject trail, params Component[] components) => new(name)
    {
        Layer = Layers.Projectile,
        Components = [new Body(), .. components],
        Children =
        [
            trail,
            new("Picture") { LocalPosition = new(pictureX, 0), Components = [picture] },
            new("Collector")
            {
                Tag = Tags.CollectTrigger,
                Layer = Layers.Projectile,
                Components = [collector, new CircleCollider(reach) { IsTrigger = true }],
            },
        ],
    };

    private static Sprite Picture(string name) => new(name) { SortingLayer = SortingLayers.DeckProjectile };

    private static CollectTrigger Collector() => new() { CollectionType = eCollectionSource.DirectProjectileHit };

    /// <summary>The holder of what stays when the shot has gone.</summary>
    private static SceneObject Trail(float width) => new("Lasting")
    {
        Children =
        [
            new("Trail")
            {
                Components = [new Trail { SortingLayer = SortingLayers.DeckProjectile, StartWidth = width, Gradient = new(Color.Hex("#fff2c4b0"), Color.Hex("#ffd26e00")) }],
            },
        ],
    };
}
