namespace Game;

/// <summary>Shows where the shot will go: mirrored at every wall, up to the weapon's bounces, or to the first thing that stops it.</summary>
public sealed class ExpectedPathLine : Component
{
    private const int MostRays = 30;

    /// <summary>The length of every ray.</summary>
    private const float RayLength = 30;

    private static readonly int blockMask = Layers.Mask(Layers.Block, Layers.Character);
    private static readonly int layerMask = blockMask | Layers.Mask(Layers.Neutral, Layers.Reflective, Layers.ReflectiveFog, Layers.ReflectiveWall, Layers.Vine);

    private readonly List<RayHit> hits = [];
    private readonly List<Vector2> points = [];
    private readonly List<Vector2> wallHits = [];
    private readonly List<Collider> spent = [];
    private float projectileRadius;
    private float indicatorRadius;

    /// <summary>Turns with the reticle; the shot leaves here, against its right side.</summary>
    public required SceneObject startDir { get; init; }
    public required PathPicture picture { get; init; }

    /// <summary>The line drawn last ended on an enemy.</summary>
    public bool IsTargetingEnemy { get; private set; }

    /// <summary>The start of the line, its turns and its end.</summary>
    public IReadOnlyList<Vector2> Points => points;

    /// <summary>At how many of the points after the first the shot touches something.</summary>
    public int Contacts { get; private set; }

    /// <summary>Takes the size of the projectile: it turns where its edge meets something.</summary>
    public void Init(float projectileRadius) => this.projectileRadius = Math.Max(0, projectileRadius);

    /// <param name="reach">How far the shot flies before it is gone by itself.</param>
    public void Draw(int maxbounce, bool IsTransparent, float reach = float.PositiveInfinity)
    {
        IsTargetingEnemy = false;
        wallHits.Clear();
        points.Clear();
        points.Add(startDir.Position);
        Contacts = Trace(startDir.Position, -startDir.Right, maxbounce, reach);
        picture.Show(points, Contacts, IsTransparent ? PathLook.Faint : IsTargetingEnemy ? PathLook.OnEnemy : PathLook.Normal);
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

    /// <summary>Adds the places where the shot touches something, and answers how many they are. One that is gone before ends in the air.</summary>
    private int Trace(Vector2 from, Vector2 direction, int bounces, float reach)
    {
        Collider? enteredFog = null;
        var (hasEnteredFog, isNextFree) = (false, false);
        spent.Clear();
        for (var ray = 0; ray < MostRays && bounces > 0; ray++)
        {
            Physics.CircleCastAll(from, projectileRadius, direction, Math.Min(reach, RayLength), layerMask, hits);
            if (NextStop() is not { } hit)
            {
                if (reach < RayLength) points.Add(from + direction * reach);
                return ray;
            }
            reach -= hit.Distance;
            points.Add(from = hit.Point);
            var layer = hit.Collider.Object.Layer;
            if ((blockMask >> layer & 1) != 0)
            {
                IsTargetingEnemy = hit.Collider.Object.Tag == Tags.Enemy;
                break;
            }
            if (layer == Layers.ReflectiveWall && !isNextFree) wallHits.Add(from);
            if (layer is Layers.Reflective or Layers.Vine) spent.Add(hit.Collider);
            direction = Vector2.Reflect(direction, hit.Normal);
            if (!isNextFree) bounces--;
            isNextFree = false;
        }
        return points.Count - 1;

        // The edge of the fog lets the shot pass until it is inside. From then on it is a wall like the others.
        RayHit? NextStop()
        {
            foreach (var hit in hits)
            {
                if (enteredFog.Exists && hit.Point.Y > enteredFog.Bounds.Max.Y + FogEntrance.Depth + projectileRadius) enteredFog = null;
                if (hit.Collider == enteredFog || IsSpent(hit.Collider)) continue;
                if (hit.Collider.Object.Layer == Layers.Neutral)
                {
                    if (hit.Collider.Object.Get<ReflectMat>() is not { } mat || !mat.IsCrossedBy(direction)) continue;
                    spent.Add(hit.Collider);
                    isNextFree = true;
                    continue;
                }
                if (hasEnteredFog || hit.Collider.Object.Tag != Tags.Fog) return hit;
                hasEnteredFog = true;
                enteredFog = hit.Collider;
            }
            return null;
        }

        // What hangs in the fog throws a shot back once, unless it can bear more.
        bool IsSpent(Collider collider)
        {
            if (collider.Object.Get<LineDebuffObject>() is { } vine && vine.IsFreedBy(spent)) return true;
            var bounces = 0;
            foreach (var met in spent)
                if (met == collider) bounces++;
            return bounces > 0 && bounces >= (collider.Object.GetInParents<Obstruction>()?.BouncesLeft ?? 1);
        }
    }
}
