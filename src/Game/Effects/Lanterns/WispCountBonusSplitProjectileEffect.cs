namespace Game;

/// <summary>Splits the shot that takes its ward, the more the more lanterns hang there, whosever they are.</summary>
public sealed class WispCountBonusSplitProjectileEffect : BaseDeckEffect, IOnProjectileHitScroll
{
    public int bonusSplitPerWisp { get; init; } = 1;

    public override string? DeckDescKey => "Deck_WispCountBonusSplit";
    public override string description => Describe(value, bonusSplitPerWisp);

    public void OnProjectileHitScroll(Scroll scroll, DragProjSnapshot snapshot)
    {
        if (snapshot.Owner?.BattleSystem?.Player.DeckEffectManager is { } field)
            field.OnProjectileHitScroll(scroll, snapshot, value + bonusSplitPerWisp * field.ActiveSummons.Count);
    }
}
