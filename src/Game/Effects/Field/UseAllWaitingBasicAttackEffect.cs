/*
 * Gathers the matching cards, shows an orb for each, and then uses them one by one through the
 * user's UseWard. Orbs and wards are paired by position, so both lists must keep the same order
 * and length.
 */
namespace Game;

/// <summary>Uses every basic attack that is ready but not on the field, as if it had been taken. The wards wait on.</summary>
public sealed class UseAllWaitingBasicAttackEffect : BaseDeckEffect
{
    public override string? DeckDescKey => "Deck_UseAllWaitingBasicAttack";

    public override Steps Execute(WardUse use)
    {
        var user = use.User;
        var ready = user.BattleSystem!.ScrollSpawner.GetSpawnableList().FindAll(static card => card.deckData.SO is ScrollSO { Pool: ScrollPool.Basic, DeckType: eDeckType.Attack });
        if (ready.Count == 0)
        {
            ShowNothing(use);
            yield break;
        }
        var tray = user is Enemy { AbilityBase: BorrowerAbility lord } ? lord.Borrowed : user.ScrollCollector;
        // New DeckData at the effective level, so that a card's current level counts and the
        // waiting card itself is not what gets used.
        var wards = ready.ConvertAll(static card => new DeckData(card.deckData.SO, card.EffectiveUpgradeLevel));
        List<UIPlayerDeckItem?> orbs = [];
        foreach (var ward in wards)
        {
            // Without a tray this adds null, which keeps the list as long as the wards; Zip would
            // otherwise drop wards that have no orb.
            orbs.Add(tray?.Show((ScrollSO)ward.SO, ward.UpgradeLevel, orbs.Count));
            yield return Wait.Seconds(0.06f);
        }
        ShowGain(use);
        yield return Wait.Seconds(0.4f);
        foreach (var (ward, orb) in wards.Zip(orbs))
        {
            // Asked again before each ward, as the one before may have stopped the user. The loop
            // goes on so that the remaining orbs are still removed.
            if (user.IsStopped)
            {
                orb?.DeSpawn(0);
                continue;
            }
            orb?.UsePlayerDeck();
            yield return user.Start(user.UseWard((ScrollSO)ward.SO, ward.UpgradeLevel, ward, use.Share));
        }
    }
}
