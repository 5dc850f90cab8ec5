/*
 * Works in two steps: the hit on the ward confirms the scroll against the bounce requirement, and
 * the later use picks its shield by whether it is confirmed.
 */
namespace Game;

/// <summary>More shield when the shot had bounced often enough before it took the ward.</summary>
public sealed class BounceConfirmShieldEffect : ShieldEffect, IOnProjectileHitScroll
{
    public int requiredBounceCount { get; init; }
    public int targetShieldAmount { get; set; }

    public override string? DeckDescKey => "Deck_BounceConfirmShield";
    public override string description => Describe(value, targetShieldAmount);

    /// <summary>
    /// Math.Max keeps a confirmed use from giving less than a plain one: value 8 with target 5
    /// still gives 8.
    /// </summary>
    public override int GetShieldAmount(WardUse use) => (use.IsConfirmed ? Math.Max(value, targetShieldAmount) : value) + use.GainedShield;

    public void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot) => scroll.Confirm(snapshot, requiredBounceCount);

    /// <summary>
    /// Both amounts rise together, so the gap between them stays the same.
    /// </summary>
    protected override void Gain(int damage, int shield)
    {
        value += shield;
        targetShieldAmount += shield;
    }
}
