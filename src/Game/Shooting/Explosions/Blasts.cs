/*
 * Builds the scene objects that explosions are made of, all through Make, which differ only in
 * colour, sound and debris. A blast comes out with no reach and does nothing until its Explosion
 * component is told to explode with a radius, a shot and a damage.
 */
namespace Game;

/// <summary>What explodes on the field. Its size comes with the explosion.</summary>
public static class Blasts
{
    private const float Glow = 0.5f;

    private static readonly Color stone = Color.Hex("#d9d4ff");

    /// <summary>Takes all wards in its reach.</summary>
    public static SceneObject Circle() => Make(Color.White, null);

    /// <summary>The ball strikes a wall.</summary>
    public static SceneObject Impact() => Make(stone, new("ballHit"), Spray.Scatter("fx-crumb", Color.White, 8, 0.1f, 0.24f));

    /// <summary>The ball strikes the ground.</summary>
    public static SceneObject Landing() => Make(stone, new("ballLand"), Spray.Scatter("fx-crumb", Color.White, 18, 0.14f, 0.34f), Dust());

    /// <summary>
    /// Collider, collector and picture are each placed in the tree and also handed to Explosion, so
    /// what it grows is what is seen and touched. The collider starts at radius 0, so nothing is
    /// taken before the growth begins.
    /// </summary>
    private static SceneObject Make(Color color, AudioClip? sound, params ReadOnlySpan<SceneObject> debris)
    {
        var (reach, collector) = (new CircleCollider(0) { IsTrigger = true }, new CollectTrigger { CollectionType = eCollectionSource.Explosion });
        var picture = new SceneObject("Reach") { Children = [Flare.Of("fx-circle", color, 1, 1, Glow)] };
        // Passed as detach: picture and debris outlive the blast object, which is destroyed once
        // the circle is full.
        var lasting = new SceneObject("What stays") { Children = [picture, .. debris] };
        return new("Blast")
        {
            Tag = Tags.CollectTrigger,
            Layer = Layers.Explosion,
            Components = [reach, collector, new Explosion { circleCollider = reach, explosionFX = picture, collectTrigger = collector, detach = lasting, sound = sound }],
            Children = [lasting],
        };
    }

    private static SceneObject Dust() => Spray.Burst("fx-light", 12, new()
    {
        Color = stone.WithAlpha(0.5f), Area = new(1.6f, 0.2f), Speed = (0.4f, 1.6f), Drag = 3, Life = (0.3f, 0.5f), Size = (0.4f, 1), Growth = 1.8f,
    });
}
