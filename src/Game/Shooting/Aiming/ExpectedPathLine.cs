namespace Game;

/// <summary>Shows where the shot will go: mirrored at every wall, up to the weapon's bounces, or to the first thing that stops it.</summary>
public sealed class ExpectedPathLine : Component
{
    private const int MostRays = 30;

    /// <summary>The length of every ray.</summary>
    private const float RayLength = 30;

    /// <summary>Even a point keeps this distance from the walls, or the next ray would begin inside them.</summary>
    private const float SmallestRadius = 0.01f;

    private static readonly int blockMask = Layers.Mask(Layers.Block, Layers.Character);
    private static readonly int layerMask = blockMask | Layers.Mask(Layers.Reflective, Layers.ReflectiveFog, Layers.ReflectiveWall);

    private readonly List<RayHit> hits = [];
    private readonly List<Vector2> points = [];
    private readonly List<Vector2> wallHits = [];
    private float projectileRadius = SmallestRadius;
    private float indicatorRadius;

    /// <summary>Turns with the reticle; the shot leaves here, against its right side.</summary>
    public required SceneObject startDir { get; init; }
    public required PathPicture picture { get; init; }

    /// <summary>The line drawn last ended on an enemy.</summary>
    public bool IsTargetingEnemy { get; private set; }

    /// <summary>The start of the line, its turns and its end.</summary>
    public IReadOnlyList<Vector2> Points => points;

    /// <summary>Takes the size of the projectile: it turns where its edge meets a wall.</summary>
    public void Init(float projectileRadius) => this.projectileRadius = Math.Max(SmallestRadius, projectileRadius);

    public void Draw(int maxbounce, bool IsTransparent)
    {
        IsTargetingEnemy = false;
        wallHits.Clear();
        points.Clear();
        points.Add(startDir.Position);
        Trace(startDir.Position, -startDir.Right, maxbounce);
        picture.Show(points, IsTransparent ? PathLook.Faint : IsTargetingEnemy ? PathLook.OnEnemy : PathLook.Normal);
        picture.MarkWalls(IsTransparent ? [] : wallHits, indicatorRadius);
    }

    /// <summary>The angle at which the shot leaves, in degrees.</summary>
    public float GetShootAngle() => points.Count < 2 ? 0 : Angle.Of(points[1] - points[0]);

    public void Inactive()
    {
        points.Clear();
        picture.Hide();
    }

    /// <summary>Marks with circles of this radius where the shot touches reflective walls.</summary>
    public void SetReflectiveWallIndicators(bool isOn, float radius) => indicatorRadius = isOn ? radius : 0;

    private void Trace(Vector2 from, Vector2 direction, int bounces)
    {
        Collider? enteredFog = null;
        var hasEnteredFog = false;
        for (var ray = 0; ray < MostRays && bounces > 0; ray++)
        {
            Physics.RayCastAll(from, direction, RayLength, layerMask, hits);
            if (NextStop() is not { } hit) return;
            if ((blockMask >> hit.Collider.Object.Layer & 1) != 0)
            {
                IsTargetingEnemy = hit.Collider.Object.Tag == Tags.Enemy;
                points.Add(hit.Point);
                return;
            }
            from += direction * Math.Max(0, hit.Distance + projectileRadius / Vector2.Dot(direction, hit.Normal));
            points.Add(from);
            if (hit.Collider.Object.Layer == Layers.ReflectiveWall) wallHits.Add(from);
            direction = Vector2.Reflect(direction, hit.Normal);
            bounces--;
        }

        // The edge of the fog lets the shot in once. From the first thing above it on, it is a wall like the others.
        RayHit? NextStop()
        {
            foreach (var hit in hits)
            {
                if (enteredFog is not null && hit.Point.Y > enteredFog.Bounds.Max.Y) enteredFog = null;
                if (hit.Collider == enteredFog) continue;
                if (hasEnteredFog || hit.Collider.Object.Tag != Tags.Fog) return hit;
                hasEnteredFog = true;
                enteredFog = hit.Collider;
            }
            return null;
        }
    }
}
