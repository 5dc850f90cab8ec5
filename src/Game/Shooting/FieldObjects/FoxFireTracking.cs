namespace Game;

/// <summary>The circle in which a wedding light notices shots.</summary>
public sealed class FoxFireTracking : Component
{
    public const float Reach = 2.2f;

    public required FoxFireObstruction Light { get; init; }

    protected override void OnTriggerStay(Collider other)
    {
        if (other.Object.Layer == Layers.Projectile) Light.Chase(other.Object.Position);
    }
}
