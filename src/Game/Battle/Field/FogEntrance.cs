namespace Game;

/// <summary>The gap through which a shot enters the fog, to bounce off its inner walls from then on.</summary>
public sealed class FogEntrance : Component
{
    /// <summary>How far above the lower edge of the fog a shot is inside.</summary>
    public const float Depth = 0.2f;

    public Fog? Fog { get; init; }

    /// <summary>The clouds that part there.</summary>
    public Template? hitFX { get; init; }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Get<DragProjectile>() is not { FogEntryState: not eFogEntryState.Inside } projectile) return;
        if (hitFX is not null) Fog?.Part(hitFX, other.Object.Position);
        if (projectile.Object.Position.Y > Object.Position.Y) Start(LetIn(projectile)); // and not thrown back on the threshold

        static Steps LetIn(DragProjectile projectile)
        {
            yield return Wait.PhysicsStep;
            projectile.Alive()?.SetProjectileInsideFog();
        }
    }
}
