namespace Game;

/// <summary>A growing circle that takes the wards it covers.</summary>
public sealed class CircleExplosion : ExplosionFactory
{
    public Template? circleExplosion { get; init; }
    public float radius { get; set; }

    public override bool TryGetIndicatorRadius(out float radius)
    {
        radius = this.radius;
        return radius > 0;
    }

    public void ApplyRadius(float newRadius) => radius = newRadius;
}
