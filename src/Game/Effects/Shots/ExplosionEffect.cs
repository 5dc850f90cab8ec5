namespace Game;

/// <summary>The ward bursts where it is hit, and takes others along.</summary>
public sealed class ExplosionEffect : BaseDeckEffect, IOnProjectileHitScroll
{
    public ExplosionFactory explosionFactory { get; init; } = new CircleExplosion();
    public eUpgradeStatus upgradeStatus { get; init; }

    public override string DeckDescKey => upgradeStatus == eUpgradeStatus.Upgrade ? "Deck_Fire_Attack_Upgrade" : "Deck_Fire_Attack";

    public void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot) => explosionFactory.Explode(snapshot, scroll.Object.Position, 0, null);
}

/// <summary>Effects with a bolder second form.</summary>
public enum eUpgradeStatus { None, Upgrade }
