namespace Game;

/// <summary>Lets the shot that takes its ward bounce more often.</summary>
public sealed class AccelerationBounceEffect : BaseDeckEffect, IOnProjectileHitScroll
{
    public override string? DeckDescKey => "Deck_AccelerationBounce";

    public void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot)
    {
        snapshot.DragProjectile.Alive()?.AddMaxCollisionCount(value);
        Pools.Show(WardSigns.MoreBounces, scroll.Object.Position, 1);
    }
}
