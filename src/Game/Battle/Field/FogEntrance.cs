namespace Game;

/// <summary>The gap through which a shot enters the fog, to bounce off its inner walls from then on.</summary>
public sealed class FogEntrance : Component
{
    /// <summary>Where the fog parts.</summary>
    public Template? hitFX { get; init; }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Get<DragProjectile>() is not { FogEntryState: not eFogEntryState.Inside } projectile) return;
        if (hitFX is not null) Pools.Show(hitFX, other.Object.Position, 1);
        Start(LetIn(projectile));

        static Steps LetIn(DragProjectile projectile)
        {
            yield return Wait.PhysicsStep;
            projectile.Alive()?.SetProjectileInsideFog();
        }
    }
}
