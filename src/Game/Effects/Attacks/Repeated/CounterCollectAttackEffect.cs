namespace Game;

/// <summary>Strikes once for every Counter ward in the tray, and does nothing without one.</summary>
public sealed class CounterCollectAttackEffect : AttackEffect
{
    public override string? DeckDescKey => "Deck_CounterCollectAttack";

    public override Steps Execute(WardUse use)
    {
        if (CounterWardsOf(use) > 0) yield return use.User.Start(base.Execute(use));
    }

    public override int HitsOn(WardUse use, Entity target) => CounterWardsOf(use);

    private static int CounterWardsOf(WardUse use) =>
        use.Taken.Count(static entry => entry.scrollSO.DeckType is eDeckType.Counter or eDeckType.AttackCounter or eDeckType.ShieldCounter);
}
