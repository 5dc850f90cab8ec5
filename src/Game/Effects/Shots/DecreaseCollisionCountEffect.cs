namespace Game;

/// <summary>Weighs down the shot that takes its ward: it bounces less often.</summary>
public sealed class DecreaseCollisionCountEffect : BaseDeckEffect, IOnProjectileHitScroll
{
    public override string? DeckDescKey => "Deck_ReduceBounce";

    public void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot)
    {
        snapshot.DragProjectile.Alive()?.DecreaseMaxCollisionCount(value);
        Pools.Show(WardSigns.FewerBounces, scroll.Object.Position, 1);
    }
}
