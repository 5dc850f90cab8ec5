namespace Game;

/// <summary>Strikes once for every Counter ward in the tray, and does nothing without one.</summary>
public sealed class CounterCollectAttackEffect : AttackEffect
{
    public override string? DeckDescKey => "Deck_CounterCollectAttack";

    public override int HitsOn(WardUse use, Entity target) => CounterWardsOf(use);

    protected override bool CanStrike(WardUse use) => CounterWardsOf(use) > 0;

    private static int CounterWardsOf(WardUse use) =>
        use.Taken.Count(static entry => entry.scrollSO.DeckType is eDeckType.Counter or eDeckType.AttackCounter or eDeckType.ShieldCounter);
}
