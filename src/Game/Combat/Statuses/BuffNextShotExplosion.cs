/*
 * Answers a shot's hit on a ward with an explosion at that ward's position, then reports its use
 * through OnEffectActive; only a player's status acts.
 */
namespace Game;

/// <summary>Lets the first ward that a shot hits explode.</summary>
public sealed class BuffNextShotExplosion : StatusBase, IOnProjectileHitScroll
{
    public ExplosionFactory? explosionFactory { get; set; }

    public void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot)
    {
        if (!Owner.IsPlayer) return;
        if (Owner.PlayerStateManager is { } state)
        {
            // The shared state remembers the explosion, so a second ward hit by the same shot sets
            // off none.
            if (state.HasTriggeredExplosionThisShot) return;
            state.HasTriggeredExplosionThisShot = true;
        }
        if (explosionFactory is null)
        {
            Log.Error("explosionFactory가 할당되지 않았습니다!");
            return;
        }
        explosionFactory.Explode(snapshot, scroll.Object.Position, 0, null);
        Owner.StatusMgr.OnEffectActive(BuffType);
    }
}
