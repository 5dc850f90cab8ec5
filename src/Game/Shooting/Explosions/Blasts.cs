namespace Game;

/// <summary>What explodes on the field.</summary>
public static class Blasts
{
    private const float Glow = 0.5f;

    /// <summary>Takes all wards in its reach. Its size comes with the explosion.</summary>
    public static SceneObject Circle()
    {
        var (reach, collector) = (new CircleCollider(0) { IsTrigger = true }, new CollectTrigger { CollectionType = eCollectionSource.Explosion });
        var picture = new SceneObject("Reach")
        {
            Children = [new("Light") { Components = [new Sprite("fx-circle") { SortingLayer = SortingLayers.DeckProjectile }, new Flare(1, 1, Glow)] }],
        };
        return new("Blast")
        {
            Tag = Tags.CollectTrigger,
            Layer = Layers.Explosion,
            Components = [reach, collector, new Explosion { circleCollider = reach, explosionFX = picture, collectTrigger = collector, destroyDelay = Glow }],
            Children = [picture],
        };
    }
}
