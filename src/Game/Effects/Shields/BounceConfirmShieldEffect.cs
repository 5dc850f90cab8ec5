namespace Game;

/// <summary>More shield when the shot had bounced often enough before it took the ward.</summary>
public sealed class BounceConfirmShieldEffect : ShieldEffect, IOnProjectileHitScroll
{
    public int requiredBounceCount { get; init; }
    public int targetShieldAmount { get; init; }

    public override string? DeckDescKey => "Deck_BounceConfirmShield";
    public override string description => Describe(value, targetShieldAmount);

    public void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot)
    {
        if (snapshot.CurrentCollisionCount < requiredBounceCount) return;
        scroll.ForceAddAmplifyShield(Math.Max(0, targetShieldAmount - value));
        Pools.Show(WardSigns.Confirmed, scroll.Object.Position, 1);
    }
}
