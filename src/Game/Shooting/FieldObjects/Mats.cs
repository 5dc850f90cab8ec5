/*
 * Builds the scene object of a mat, whose collider and sprite are both components of the object
 * and references in its ReflectMat, which resizes the one and repaints the other in SetDesign.
 */
namespace Game;

/// <summary>The mats that make a bounce free.</summary>
public static class Mats
{
    public static SceneObject Mat()
    {
        // A trigger, so that a shot crosses the mat instead of bouncing off it.
        var (collider, picture) = (new BoxCollider(Vector2.One) { IsTrigger = true }, new Sprite { SortingLayer = SortingLayers.Deck });
        return new("Mat")
        {
            Components =
            [
                picture,
                collider,
                new ReflectMat
                {
                    col = collider,
                    spriteRenderer = picture,
                    longSprite = Assets.Picture("item-mat-long"),
                    shortSprite = Assets.Picture("item-mat-short"),
                    hitSnd = new("matHit"),
                    hitParticlePrefab = Flares.Bounce,
                },
            ],
        };
    }
}
